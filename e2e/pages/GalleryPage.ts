import { AppPage } from './AppPage'

export class GalleryPage extends AppPage {
  readonly photos = this.control('cover-photos')
  readonly show360Button = this.control('show-360-button')
  /** The photo or video that is open in full screen. */
  readonly viewer = this.page.getByRole('dialog')
  readonly largePhoto = this.viewer.locator('img').first()
  readonly nextPhoto = this.viewer.getByTestId('photo-forward')
  readonly video = this.viewer.getByTestId('video-player')

  photo(number: number) {
    return this.page
      .getByRole('button', { name: 'Enlarge the photo' })
      .filter({ visible: true })
      .nth(number - 1)
  }

  /** Zooms into the open photo with two fingers. */
  async spreadFingers() {
    const steps = [[-20], ...[20, 25, 40, 60].map(distance => [-distance, distance])]
    await this.moveFingers(steps.map(distances => distances.map(apart => ({ x: 200 + apart, y: 400 + apart }))))
  }

  /** Scrolls down to the videos from guests, and returns the last one. */
  async findVideo() {
    await this.scrollTo(this.page.getByRole('heading', { name: 'Photos/Videos shared by Guests' }))
    return this.page.getByRole('button', { name: 'Play the video' }).filter({ visible: true }).last()
  }
}
