import { AppPage } from './AppPage'

/** The videos of homes, each of which fills the screen. */
export class VideoFeed extends AppPage {
  /** Opens the home in a video. The first video has the index 0. */
  homeButton(index: number) {
    return this.control(`video-open-${index}`)
  }

  /** The file names of the videos that are playing. */
  playing() {
    return this.page.evaluate(() =>
      [...document.querySelectorAll('video')].filter(video => !video.paused).map(({ src }) => src.split('/').pop()),
    )
  }

  /** Scrolls to the next or the previous video. */
  async turn(step: 1 | -1) {
    const { width = 0, height = 0 } = this.page.viewportSize() ?? {}
    await this.page.mouse.move(width / 2, height / 3)
    await this.page.mouse.wheel(0, step * height)
  }
}
