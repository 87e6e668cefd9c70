import { AppPage } from './AppPage'

export class TabBar extends AppPage {
  tab(name: string) {
    return this.page.getByRole('tab', { name }).filter({ visible: true })
  }

  /** The selected tab. Tabs inside a screen have the same role, but are not links. */
  readonly currentTab = this.page.locator('a[role=tab][aria-selected=true]').filter({ visible: true })
}
