import { AppPage } from './AppPage'

/** The page of a partner hotel, with its rooms. */
export class HotelPage extends AppPage {
  readonly name = this.control('property-name')
  readonly dates = this.control('dates-box')
  readonly guests = this.control('guests-box')
  readonly reserveButtons = this.control('reserve-button')
  /** The bed type that is chosen for the first room. */
  readonly bed = this.control('bed-request').first()
  readonly title = this.page.getByRole('heading').filter({ visible: true })
  readonly selectDateButton = this.control('select-date-button')

  async open(home: string, stay: string, city = 'bali') {
    await this.page.goto(`/property/${city}/${home}?${stay}`)
    await this.findRooms()
  }

  findRooms() {
    return this.reserveButtons.first().scrollIntoViewIfNeeded({ timeout: 30_000 })
  }

  /** Chooses a bed type in the details of the first room. */
  async chooseBed(name: string) {
    await this.control('room-details').first().click()
    await this.control('bed-request').last().click()
    await this.page.getByText(name, { exact: true }).last().click()
    await this.control('close-pop-up').click()
  }

  async removeAdult() {
    await this.press(this.guests, this.control('submit-guests-button'))
    await this.control('adults').getByTestId('minus-button').click()
    await this.control('submit-guests-button').click()
  }
}
