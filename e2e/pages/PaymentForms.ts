import { expect } from '@playwright/test'

import { AppPage } from './AppPage'

/** The forms for a card and for a bank account. */
export class PaymentForms extends AppPage {
  readonly accountNumber = this.control('account-number-input')
  readonly accountName = this.control('account-name-input')
  readonly cardNumber = this.control('card-number-input')
  private readonly bankPicker = this.control('bank-picker')

  async fillCard(number = '4811 1111 1111 1114') {
    await this.cardNumber.fill(number)
    await this.control('card-name-input').fill('Ayu Lestari')
    await this.control('expiry-date-input').fill('03/27')
    await this.control('cvv-input').fill('123')
  }

  async chooseBank(name: string) {
    const bank = this.page
      .getByRole('button', { name, exact: true })
      .or(this.page.getByRole('radio', { name, exact: true }))
    await this.press(this.bankPicker, bank)
    await bank.click()
  }

  /** Fills in a bank account, except for the owner's name, which comes from the bank. */
  async fillAccount(bank: string, number: string) {
    await this.chooseBank(bank)
    await this.accountNumber.fill(number)
    await this.control('check-account-button').click()
    await expect(this.accountName).toHaveValue('Ayu Lestari')
  }
}
