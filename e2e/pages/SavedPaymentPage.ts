import { expect, type Locator } from '@playwright/test'

import { PaymentForms } from './PaymentForms'
import { ProfilePage } from './ProfilePage'

/** What is saved for payments, behind the Profile tab. */
export class SavedPaymentPage extends PaymentForms {
  readonly addButton = this.control('add-button')
  readonly submitAccount = this.control('submit-account-button')
  readonly editAccount = this.control('edit-account')
  readonly removeAccount = this.control('remove-account')
  readonly submitCard = this.control('submit-card-button')
  readonly removeCard = this.control('remove-card-button')

  async open(part: 'myBankAccount' | 'myCard') {
    const profile = new ProfilePage(this.page)
    await profile.open()
    await profile.row('Payment').click()
    await this.press(this.control(part), this.addButton)
  }

  /** Opens the form for a new card or account. */
  async add() {
    await this.press(this.addButton, this.submitAccount.or(this.submitCard))
  }

  text(text: string) {
    return this.page.getByText(text).filter({ visible: true })
  }

  answer(name: string) {
    return this.page.getByTestId(`answer-${name}`)
  }

  async goBackInApp() {
    await this.page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click()
  }

  async remove(button: Locator) {
    await button.click()
    await this.answer('Yes').click()
  }
}
