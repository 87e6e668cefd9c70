import { AppPage } from './AppPage'

/** The form for homes to buy, on the home tab and by itself. */
export class BuyForm extends AppPage {
  readonly tab = this.control('buy-tab')
  readonly destinationField = this.control('destination-box-buy')
  // A section under it on the home tab has another one.
  readonly findButton = this.control('submit-search-button').first()

  /** Types it into the picker and takes the first place with this name. */
  async chooseDestination(typed: string, name: string) {
    await this.destinationField.click()
    await this.control('keyword-input').fill(typed)
    await this.control(name.toLowerCase()).first().click()
  }
}

export class SaleResultsPage extends AppPage {
  readonly filterButton = this.control('filter-button')
  readonly searchButton = this.control('search-button')
  readonly tryAgainButton = this.control('try-again-button')
  readonly shareButton = this.control('share-button')
  readonly backButton = this.control('back-button')
  /** In the panel to sort and filter. */
  readonly lowestFirst = this.control('sort-PRICE_ASCENDING')
  readonly applyButton = this.control('apply-filter-button')

  /** The homes for sale in Jakarta. */
  async open() {
    const place = 'jbDestinationId=544a05f190e50d6a3d000001&jbDestinationCategory=City&jbDestination=Jakarta'
    await this.page.goto(`/searchjualbeli?${place}`)
  }

  /** The words of a home; the first one is number 1. */
  card(number: number) {
    return this.control(`sale-card-${number - 1}`)
  }

  chip(name: string) {
    return this.page.getByRole('checkbox', { name, exact: true }).filter({ visible: true })
  }

  /** The list draws only what is near, so a card exists once one has scrolled close to it. */
  async scrollTo(target: ReturnType<SaleResultsPage['card']>) {
    await this.page.mouse.move(200, 500)
    while (!(await target.isVisible())) await this.page.mouse.wheel(0, 700)
    await target.scrollIntoViewIfNeeded()
  }
}

export class SaleHomePage extends AppPage {
  readonly mortgageButton = this.control('kpr-button')
  readonly showingButton = this.control('request-showing-button')
  readonly downPayment = this.control('kpr-down-payment')
  readonly tenorField = this.control('kpr-tenor')
  readonly calculateButton = this.control('kpr-calculate-button')
  readonly backButton = this.control('back-button')

  heading(name: string) {
    return this.page.getByRole('heading', { name }).filter({ visible: true }).first()
  }

  tab(name: string) {
    return this.page.getByRole('tab', { name, exact: true }).filter({ visible: true })
  }

  field(name: 'name' | 'phone' | 'email') {
    return this.control(`${name}-input`)
  }

  readonly submitButton = this.control('submit-showing-button')
}
