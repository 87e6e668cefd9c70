import { expect } from '@playwright/test'

import { TabBar } from './TabBar'

/** The forms for a card and for a bank account. */
export class PaymentForms extends TabBar {
  readonly accountNumber = this.control('account-number-input')
  readonly accountName = this.control('account-name-input')
  private readonly bankPicker = this.control('bank-picker')

  async fillCard(number = '4811 1111 1111 1114') {
    await this.control('card-number-input').fill(number)
    await this.control('card-name-input').fill('Ayu Lestari')
    await this.control('expiry-date-input').fill('03/27')
    await this.control('cvv-input').fill('123')
  }

  /** A press that follows too soon on the page counts as the second half of a double press, so it is repeated. */
  async chooseBank(name: string) {
    const bank = this.page.getByText(name, { exact: true }).filter({ visible: true })
    await expect(async () => {
      await this.bankPicker.click()
      await expect(bank).toBeVisible({ timeout: 1000 })
    }).toPass()
    await bank.click()
  }

  /** Lets the bank tell whose account it is. */
  async fillAccount(bank: string, number: string) {
    await this.chooseBank(bank)
    await this.accountNumber.fill(number)
    await this.control('check-account-button').click()
    await expect(this.accountName).toHaveValue('Ayu Lestari')
  }
}
