import { AppPage } from './AppPage'

export class PromotionPage extends AppPage {
  readonly voucher = this.control('copy-voucher')
  readonly callToAction = this.control('call-to-action-button')
  readonly datesButton = this.control('choose-dates')
  readonly filterButton = this.control('filter-button')
  readonly filterPanel = this.page.getByRole('dialog', { name: 'Filter & Sort' })
  /** The homes that are currently rendered. */
  readonly homes = this.control(/^promoted-(?!heart)/)

  async open(name: string) {
    await this.page.goto(`/promotionDetail?promotionURL=${name}`)
  }

  async chooseDates(checkIn: string, checkOut: string) {
    await this.datesButton.click()
    for (const day of [checkIn, checkOut]) await this.day(day).click()
    await this.control('select-date-button').click()
  }

  home(name: string) {
    return this.homes.filter({ hasText: name })
  }
}
