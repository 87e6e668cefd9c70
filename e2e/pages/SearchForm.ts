import { AppPage } from './AppPage'

export class SearchForm extends AppPage {
  readonly dates = this.page.getByTestId(/^checkin-box-/).filter({ visible: true })
  readonly months = this.control('monthly-duration-box')
  readonly selectDateButton = this.control('select-date-button')
  readonly findButton = this.control('submit-search-button')
  readonly warning = this.control('warn-alert')

  async open() {
    await this.page.goto('/searchModal')
  }

  tab(type: 'daily' | 'monthly' | 'yearly') {
    return this.control(`${type}-tab`)
  }
}
