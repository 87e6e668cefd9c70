import { AppPage } from './AppPage'

export class CallPage extends AppPage {
  readonly callButton = this.control('call-staff-button')
  readonly acceptButton = this.control('accept-call-button')
  readonly muteButton = this.control('mute-button')
  readonly endButton = this.control('end-call-button')
  /** The bar that leads back to a running call. */
  readonly bar = this.control('notice')
  readonly acceptOnBar = this.control('notice-accept')
}
