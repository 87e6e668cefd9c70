import { AppPage } from './AppPage'

/** The Profile tab and the screens that it opens. */
export class ProfilePage extends AppPage {
  readonly registerButton = this.control('register-button')
  readonly editButton = this.control('edit-profile-button')

  readonly saveButton = this.control('save-button')
  readonly deleteButton = this.control('delete-account-button')
  readonly deletionQuestion = this.page.getByRole('dialog', { name: 'Are you sure want to delete this account?' })

  async open() {
    await this.page.goto('/Profile')
  }

  row(name: string) {
    return this.page.getByRole('button', { name }).filter({ visible: true })
  }

  async chooseBahasa() {
    await this.row('Change Language').click()
    await this.page.getByRole('radio', { name: 'Bahasa (ID)' }).click()
  }

  field(label: string) {
    return this.page.getByRole('textbox', { name: label }).filter({ visible: true })
  }
}
