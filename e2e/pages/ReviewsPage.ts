import { AppPage } from './AppPage'

/** The reviews of a home and the questions about it. */
export class ReviewsPage extends AppPage {
  readonly reviewsButton = this.control('rating-chip')
  readonly questionsButton = this.control('questions-button')

  readonly askButton = this.control('ask-question-button')
  readonly question = this.control('question-input')
  readonly submitQuestion = this.control('submit-question-button')

  readonly reportButton = this.control('report-button')
  readonly submitReport = this.control('submit-report-button')

  /** The menu button of this guest's review or question. */
  menuOf(name: string) {
    return this.page.getByRole('button', { name: `More: ${name}` }).filter({ visible: true })
  }

  reason(text: string) {
    return this.page.getByRole('radio', { name: text }).filter({ visible: true })
  }
}
