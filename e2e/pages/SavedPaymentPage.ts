import type { Locator } from '@playwright/test'

import { PaymentForms } from './PaymentForms'
import { ProfilePage } from './ProfilePage'

/** The cards and bank accounts that a user has saved. */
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

  async remove(button: Locator) {
    await button.click()
    await this.answer('Yes').click()
  }
}
