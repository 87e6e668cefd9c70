import { AppPage } from './AppPage'

/** Reviews and questions about a home, and the reports about them. */
export class GuestWords extends AppPage {
  readonly reviewsButton = this.control('rating-chip')
  readonly questionsButton = this.control('questions-button')

  readonly askButton = this.control('ask-question-button')
  readonly question = this.control('question-input')
  readonly submitQuestion = this.control('submit-question-button')

  readonly reportButton = this.control('report-button')
  readonly submitReport = this.control('submit-report-button')

  /** The menu of a guest's review or question. */
  menuOf(name: string) {
    return this.page.getByRole('button', { name: `More: ${name}` }).filter({ visible: true })
  }

  reason(text: string) {
    return this.page.getByRole('radio', { name: text }).filter({ visible: true })
  }
}
