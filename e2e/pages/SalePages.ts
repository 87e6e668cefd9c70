import { AppPage } from './AppPage'

/** The search form for homes to buy, which is on the home tab and on a separate screen. */
export class BuyForm extends AppPage {
  readonly tab = this.control('buy-tab')
  readonly destinationField = this.control('destination-box-buy')
  /** The button of the form. A section further down the home tab has a button with the same label. */
  readonly findButton = this.control('submit-search-button').first()

  /** Types into the destination picker, and chooses the first place with this name. */
  async chooseDestination(typed: string, name: string) {
    await this.destinationField.click()
    await this.control('keyword-input').fill(typed)
    await this.control(name.toLowerCase()).first().click()
  }
}

/** The results of a search for homes to buy. */
export class SaleResultsPage extends AppPage {
  readonly filterButton = this.control('filter-button')
  readonly searchButton = this.control('search-button')
  readonly shareButton = this.control('share-button')
  /** Sorts by price, in the panel that `filterButton` opens. */
  readonly lowestFirst = this.control('sort-PRICE_ASCENDING')
  readonly applyButton = this.control('apply-filter-button')

  /** Opens the results for Jakarta. */
  async open() {
    const place = 'jbDestinationId=544a05f190e50d6a3d000001&jbDestinationCategory=City&jbDestination=Jakarta'
    await this.page.goto(`/searchjualbeli?${place}`)
  }

  /** The card of a home, with 1 for the first card. */
  card(number: number) {
    return this.control(`sale-card-${number - 1}`)
  }

  chip(name: string) {
    return this.page.getByRole('checkbox', { name, exact: true }).filter({ visible: true })
  }
}

export class SaleHomePage extends AppPage {
  readonly mortgageButton = this.control('kpr-button')
  readonly showingButton = this.control('request-showing-button')
  readonly downPayment = this.control('kpr-down-payment')
  readonly tenorField = this.control('kpr-tenor')
  readonly calculateButton = this.control('kpr-calculate-button')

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
