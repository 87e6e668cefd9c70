import { AppPage } from './AppPage'

/** The intro, which is shown instead of the tabs when the app starts for the first time. */
export class IntroPage extends AppPage {
  readonly skipButton = this.control('skip-button')

  async open() {
    await this.page.goto('/')
  }

  slide(title: string) {
    return this.page.getByRole('heading', { name: title })
  }

  /** The dot that leads to a slide of the intro. */
  dot(number: number) {
    return this.control(`intro-${number}`)
  }

  async swipe() {
    await this.page.mouse.move(200, 400)
    await this.page.mouse.wheel(390, 0)
  }
}
