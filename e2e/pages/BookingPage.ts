import { AppPage } from './AppPage'
import { PaymentForms } from './PaymentForms'

export class BookingPage extends AppPage {
  readonly homeName = this.control('home-name')
  readonly doorCode = this.control('door-code')
  readonly newCodeButton = this.control('generate-door-code')
  readonly billButtons = this.control(/^pay-bill-/)
  readonly reportButton = this.control('report-housekeeper')
  readonly submitReportButton = this.control('submit-report')
  readonly payButton = this.control('pay-button')
  readonly chatButton = this.control('chat-with-us')
  readonly servicesButton = this.control('open-services')
  /** Links that are shown until the arrival and departure times are set. */
  readonly timePrompts = this.control('set-time')
  readonly extendButton = this.control('extend-button')
  readonly accountButton = this.control('select-refund-account')
  readonly bookAgainButton = this.control('book-again')
  /** Opens the price details, which only partner hotels have. */
  readonly priceButton = this.control('price-detail-button')
  /** Pays the next instalment of a home that the user buys. */
  readonly payInstalmentButton = this.control('pay-part')

  open(code: string, type: 'bid' | 'booking' = 'booking') {
    return this.page.goto(`/bookingDetail?id=${code}&type=${type}`)
  }

  openPast(code: string) {
    return this.page.goto(`/bookingHistoryDetail?id=${code}`)
  }

  /** Opens the home that the user buys in instalments. */
  async openSale() {
    await this.page.goto('/My%20Bookings')
    await this.control(/^sale-/).click()
  }

  star(count: number) {
    return this.control(`star-${count}`)
  }

  opinion(name: string) {
    return this.control(`report-${name}`)
  }

  async addAccount(bank: string, number: string) {
    await this.control('add-bank-account').click()
    const form = new PaymentForms(this.page)
    await form.chooseBank(bank)
    await form.accountNumber.fill(number)
    await this.control('check-account-button').click()
    await this.control('next-button').click()
    await this.control('sms-button').click()
    await this.control('code-input').fill('123456')
  }

  account(number: string) {
    return this.control(`account-${number}`)
  }
}
