import { AppPage } from './AppPage'

/** The photos and videos of a home. */
export class GalleryPage extends AppPage {
  readonly photos = this.control('cover-photos')
  readonly closeButton = this.control('back-button')
  readonly show360Button = this.control('show-360-button')
  /** The opened photo or video, which covers the app. */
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

  /** Moves two fingers apart on the opened photo. */
  async spreadFingers() {
    const steps = [[-20], ...[20, 25, 40, 60].map(distance => [-distance, distance])]
    await this.moveFingers(steps.map(distances => distances.map(apart => ({ x: 200 + apart, y: 400 + apart }))))
  }

  /** Scrolls to the first video, below the photos. */
  async findVideo() {
    const video = this.page.getByRole('button', { name: 'Play the video' }).filter({ visible: true }).last()
    const heading = this.page.getByRole('heading', { name: 'Photos/Videos shared by Guests' })
    await this.page.mouse.move(200, 400)
    while (!(await heading.isVisible())) await this.page.mouse.wheel(0, 500)
    return video
  }
}
