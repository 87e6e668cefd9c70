import { AppPage } from './AppPage'

export class TabBar extends AppPage {
  tab(name: string) {
    return this.page.getByRole('tab', { name }).filter({ visible: true })
  }

  readonly currentTab = this.page.getByRole('tab', { selected: true }).filter({ visible: true })
}
