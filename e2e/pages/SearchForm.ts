import { AppPage } from './AppPage'

/** The separate screen with the search form for homes to rent. */
export class SearchForm extends AppPage {
  readonly dates = this.control(/^checkin-box-/)
  readonly months = this.control('monthly-duration-box')
  readonly selectDateButton = this.control('select-date-button')
  readonly findButton = this.control('submit-search-button')

  async open() {
    await this.page.goto('/searchModal')
  }

  tab(type: 'daily' | 'monthly' | 'yearly') {
    return this.control(`${type}-tab`)
  }
}
