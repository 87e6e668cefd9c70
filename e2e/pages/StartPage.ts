import { AppPage } from './AppPage'

/** The dialogs that can appear when the app starts. */
export class StartPage extends AppPage {
  readonly updateQuestion = this.page.getByRole('alertdialog', { name: 'Update Required' })
  readonly updateButton = this.updateQuestion.getByRole('button', { name: 'Update' })
  readonly downloadWarning = this.page.getByText('PLEASE DO NOT CLOSE OR MINIMIZE THIS APP WHILE UPDATING')
  readonly changePasswordButton = this.control('change-password-button')

  async open() {
    await this.page.goto('/')
  }
}
