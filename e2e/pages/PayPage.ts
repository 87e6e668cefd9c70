import { expect } from '@playwright/test'

import type { Sandbox } from '../test'
import { PaymentForms } from './PaymentForms'
import { PaymentListPage } from './PaymentListPage'
import { TabBar } from './TabBar'

/** The screens of a payment method: the last step before the payment, and the page that waits for the money. */
export class PayPage extends PaymentForms {
  readonly payNow = this.control('paynow-button')
  /** Opens the page or app of the wallet. */
  readonly payButton = this.control('pay-button')
  readonly amount = this.control('payment-amount')
  /** The number of the account to which the guest transfers the money. */
  readonly account = this.control('account-number')
  /** The amount to pay, with fees and discounts. */
  readonly due = this.control('order-amount')
  readonly timeLimit = this.page.getByRole('alertdialog', { name: 'Time limit has been reached' })
  /** Checks whether the payment for an extended stay has arrived. */
  readonly confirmButton = this.control('confirm-payment-button')
  readonly ovoNumber = this.control('ovo-number-input')
  private readonly paidHome = this.control('home-name')

  /** Fills in the checkout up to the list of payment methods, and chooses a method. Returns the code of the order. */
  async choose(
    method: string,
    { home = 'sriwijaya-8d', stay = 'searchType=daily&nights=3&checkIn=10-03-2027', withDeposit = false } = {},
  ) {
    const list = new PaymentListPage(this.page)
    await list.open(home, stay)
    const order = await list.readCode()
    if (withDeposit) await list.payDeposit.click()
    await list.method(method).click()
    await expect(this.payNow).toBeVisible()
    return order
  }

  /** Pays, but neither the response to the checkout nor the order arrives. The payment has begun nevertheless. */
  async loseCheckout(sandbox: Sandbox) {
    await sandbox.addFault({ path: 'payments/checkoutPayment', answer: 'drop', apply: true })
    await sandbox.addFault({ path: 'bids/getForBookNow', answer: 'drop' })
    await this.payNow.click()
    await expect(this.alert).toContainText(/Error occurred|Couldn't get response/)
    await sandbox.removeFaults()
  }

  /** Opens the page that waits for the money of an order. */
  async open(name: string, order: string) {
    await this.page.goto(`/payment/${name}?bidGenId=${order}`)
  }

  /** Reports that the money has been transferred, and from which account. */
  async confirmTransfer() {
    await this.fillAccount('BCA', '1230004568')
    await this.control('payment-amount-input').fill((await this.amount.innerText()).replace(/\D/g, ''))
    await this.payNow.click()
  }

  /** A button on the page of the bank or wallet, which the app shows in a frame. */
  pageButton(name: string) {
    return this.page.frameLocator('iframe').getByRole('button', { name, exact: true })
  }

  /** Pays in the wallet's app. In the sandbox this is a web page. */
  async payInWallet() {
    const [wallet] = await Promise.all([this.page.waitForEvent('popup'), this.payButton.click()])
    await wallet.getByRole('button', { name: 'Pay' }).click()
    await expect(wallet.getByRole('status')).toContainText('received')
    await wallet.close()
    await this.leaveAndReturn()
  }

  /** Pays with a card whose bank does not report back to the app, and closes the bank's page. */
  async payAndCloseBankPage() {
    await this.fillCard('4511 1111 1111 1112')
    await this.payNow.click()
    await this.pageButton('Pay').click()
    await expect(this.page.frameLocator('iframe').getByText('Thank you')).toBeVisible()
    await this.backButton.click()
  }

  /** Checks that the app shows the paid stay, and that "back" leads to the bookings. */
  async expectPaidStay(message = 'Payment has been succeeded', home: string | RegExp = 'Sriwijaya 8D') {
    if (message) await expect(this.alert).toContainText(message, { timeout: 30_000 })
    await expect(this.paidHome).toContainText(home, { timeout: 30_000 })
    await this.backButton.click()
    await expect(new TabBar(this.page).currentTab).toContainText('Bookings')
  }
}
