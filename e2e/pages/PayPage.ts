import { expect } from '@playwright/test'

import { PaymentForms } from './PaymentForms'
import { PaymentListPage } from './PaymentListPage'

/** One way to pay: its last page before the payment, and the page that waits for the money. */
export class PayPage extends PaymentForms {
  readonly payNow = this.control('paynow-button')
  /** Leads to the page or the app that takes the money. */
  readonly payButton = this.control('pay-button')
  readonly amount = this.control('payment-amount')
  /** Where the money has to go. */
  readonly account = this.control('account-number')
  readonly timeLimit = this.page.getByRole('alertdialog', { name: 'Time limit has been reached' })
  readonly ovoNumber = this.control('ovo-number-input')
  private readonly paidHome = this.control('home-name')

  /** From the list of ways to pay. Gives the code of the order. */
  async choose(way: string) {
    const list = new PaymentListPage(this.page)
    await list.open('sriwijaya-8d', 'searchType=daily&nights=3&checkIn=10-03-2027')
    const order = await list.readCode()
    await list.way(way).click()
    await expect(this.payNow).toBeVisible()
    return order
  }

  /** Says from where the money has come. */
  async confirmTransfer() {
    await this.fillAccount('BCA', '1230004568')
    await this.control('payment-amount-input').fill((await this.amount.innerText()).replace(/\D/g, ''))
    await this.payNow.click()
  }

  /** What the page of the bank or the wallet offers, inside of the app. */
  pageButton(name: string) {
    return this.page.frameLocator('iframe').getByRole('button', { name, exact: true })
  }

  /** The wallet's own app, which is a page of its own here. */
  async payInWallet() {
    const [wallet] = await Promise.all([this.page.waitForEvent('popup'), this.payButton.click()])
    await wallet.getByRole('button', { name: 'Pay' }).click()
    await expect(wallet.getByRole('status')).toContainText('received')
    await wallet.close()
    await this.leaveAndReturn()
  }

  /** The guest sees what he has paid for, and finds it among his bookings when he goes back. */
  async expectPaidStay(message = 'Payment has been succeeded', home = 'Sriwijaya 8D') {
    if (message) await expect(this.alert).toContainText(message, { timeout: 30_000 })
    await expect(this.paidHome).toContainText(home, { timeout: 30_000 })
    await this.page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click()
    await expect(this.currentTab).toContainText('Bookings')
  }
}
