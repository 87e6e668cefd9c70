import { expect, type Locator } from '@playwright/test'

import { TabBar } from './TabBar'

/** What somebody has booked. */
export class BookingsPage extends TabBar {
  readonly cards = this.control(/^booking-RMX/)
  readonly tryAgainButton = this.control('try-again-button')
  readonly exploreButton = this.control('explore-button')
  readonly addButton = this.control('add-booking-button')
  readonly history = this.control('bookingHistory-tab')

  async open() {
    await this.page.goto('/My%20Bookings')
    await expect(this.history).toBeVisible()
  }

  card(code: string) {
    return this.control(`booking-${code}`)
  }

  /** A button on the card of a stay, such as "detail". */
  button(code: string, name: 'detail' | 'check-in' | 'door-code' | 'extend' | 'book-again') {
    return this.card(code).getByTestId(`${name}-button`)
  }

  /** The list draws only what is near. */
  async scrollTo(target: Locator) {
    await this.page.mouse.move(200, 500)
    await expect(async () => {
      await this.page.mouse.wheel(0, 700)
      await expect(target).toBeVisible({ timeout: 100 })
    }).toPass()
    await target.scrollIntoViewIfNeeded()
  }

  async add(code: string, pin: string) {
    await this.addButton.click()
    await this.control('booking-id-input').fill(code)
    await this.control('booking-pin-input').fill(pin)
    await this.control('submit-booking-button').click()
  }
}
