import { expect } from '@playwright/test'

import { TabBar } from './TabBar'

export class BookingsPage extends TabBar {
  readonly cards = this.control(/^booking-RMX/)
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

  button(code: string, name: 'detail' | 'check-in' | 'door-code' | 'extend' | 'book-again') {
    return this.card(code).getByTestId(`${name}-button`)
  }

  async add(code: string, pin: string) {
    await this.addButton.click()
    await this.control('booking-id-input').fill(code)
    await this.control('booking-pin-input').fill(pin)
    await this.control('submit-booking-button').click()
  }
}
