import { AppPage } from './AppPage'

/** One booking with all its cards. */
export class BookingPage extends AppPage {
  readonly homeName = this.control('home-name')
  readonly doorCode = this.control('door-code')
  readonly newCodeButton = this.control('generate-door-code')
  readonly billButtons = this.control(/^pay-bill-/)
  readonly reportButton = this.control('report-housekeeper')
  readonly submitReportButton = this.control('submit-report')
  readonly payButton = this.control('pay-button')
  readonly extendButton = this.control('extend-button')
  readonly tryAgainButton = this.control('try-again-button')
  readonly accountButton = this.control('select-refund-account')
  readonly bookAgainButton = this.control('book-again')
  readonly partButton = this.control('pay-part')

  /** By its code, as its address has it. */
  open(code: string, type: 'bid' | 'booking' = 'booking') {
    return this.page.goto(`/bookingDetail?id=${code}&type=${type}`)
  }

  openPast(code: string) {
    return this.page.goto(`/bookingHistoryDetail?id=${code}`)
  }

  star(count: number) {
    return this.control(`star-${count}`)
  }

  opinion(name: string) {
    return this.control(`report-${name}`)
  }

  account(number: string) {
    return this.control(`account-${number}`)
  }
}
