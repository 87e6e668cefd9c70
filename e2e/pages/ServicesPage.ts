import { AppPage } from './AppPage'

/** The services and repairs during a stay. */
export class ServicesPage extends AppPage {
  readonly openButton = this.control('open-services')
  readonly points = this.control('points')
  readonly addRequestButton = this.control('add-request-button')
  readonly requestButton = this.control('request-visit-button')
  readonly purchaseButton = this.control('purchase-button')
  readonly cancelButtons = this.control('cancel-request')
  readonly payButton = this.control('pay-request')
  readonly historyTab = this.control('history-tab')

  service(type: 'cleaning' | 'tungau' | 'ac' | 'internet') {
    return this.control(`service-${type}`)
  }

  airConditioner(index: number) {
    return this.control(`ac-${index}`)
  }
}
