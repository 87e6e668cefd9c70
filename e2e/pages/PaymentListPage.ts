import { expect } from '@playwright/test'

import { AppPage } from './AppPage'
import { UnitPage } from './UnitPage'

export class PaymentListPage extends AppPage {
  readonly amount = this.control('order-amount')
  readonly payDeposit = this.control('pay-deposit')
  readonly removeDiscount = this.control('remove-discount')
  readonly useCoupon = this.control('use-coupon-button')
  readonly usePoints = this.control('use-point-button')
  readonly payFree = this.control('pay-free-button')
  private readonly detailButton = this.control('order-detail-button')
  private readonly orderLine = this.page.getByText(/#RMX\d+$/).filter({ visible: true })

  /** Fills in the checkout of a home up to the list of payment methods. */
  async open(home: string, stay: string) {
    const unit = new UnitPage(this.page)
    await unit.open(home, stay)
    await unit.bookButton.click()
    await this.openFromGuestInfo()
  }

  /** Opens the list from the form for the guest's data, which is already filled in. */
  async openFromGuestInfo() {
    await this.control('agree-terms').click()
    await this.control('continue-to-payment-button').click()
    await expect(this.amount).toBeVisible()
  }

  /** A payment method, such as "credit-card" or "Virtual Account BCA". */
  method(name: string) {
    const row = this.page.getByRole('button', { name: new RegExp(`^${name}`) }).filter({ visible: true })
    return row.or(this.control(`${name}-payment`))
  }

  async spendPoints(count: number) {
    const choice = this.page.getByText(new RegExp(`^${count} Points`)).filter({ visible: true })
    await this.press(this.usePoints, choice)
    await choice.click()
  }

  /** Reads the code of the order from its summary. */
  async readCode() {
    await this.press(this.detailButton, this.orderLine)
    const line = await this.orderLine.innerText()
    await this.page.keyboard.press('Escape')
    await expect(this.orderLine).toBeHidden()
    return line.split('#')[1] ?? ''
  }
}
