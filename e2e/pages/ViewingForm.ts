import { AppPage } from './AppPage'

/** The form that requests a viewing of a home, or of a unit in a building. */
export class ViewingForm extends AppPage {
  readonly building = this.control('building-box')
  readonly checkIn = this.control('check-in-box')
  readonly name = this.control('name-input')
  readonly email = this.control('email-input')
  readonly phone = this.control('phone-input')
  readonly requestButton = this.control('request-viewing-button')
  /** Leaves the page that confirms the request. */
  readonly previousScreenButton = this.control('previous-screen-button')

  /** A number of months in the list of durations. */
  months(count: number) {
    return this.control(`duration-${count}`)
  }

  /** Opens the form without a home, so that it asks for a building. */
  async open() {
    await this.page.goto('/id/request-show-unit')
  }

  /** A building in the list that the `building` field opens. */
  choice(name: string) {
    return this.page.getByRole('radio', { name }).filter({ visible: true })
  }

  async fillIn() {
    await this.building.click()
    await this.choice('Menara Kenanga').click()
    await this.name.fill('Ayu Lestari')
    await this.email.fill(' ayu@example.com ')
    await this.phone.fill('+628123456789')
  }
}
