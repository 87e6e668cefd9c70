import { AppPage } from './AppPage'

/** Videos of homes, one to a screen. */
export class VideoFeed extends AppPage {
  /** Opens the home of a video. The first video has the place 0. */
  homeButton(place: number) {
    return this.control(`video-open-${place}`)
  }

  /** The files of the videos that play. */
  playing() {
    return this.page.evaluate(() =>
      [...document.querySelectorAll('video')].filter(video => !video.paused).map(({ src }) => src.split('/').pop()),
    )
  }

  /** Turns to the next or the previous video. */
  async turn(step: 1 | -1) {
    const { width = 0, height = 0 } = this.page.viewportSize() ?? {}
    await this.page.mouse.move(width / 2, height / 3)
    await this.page.mouse.wheel(0, step * height)
  }
}
