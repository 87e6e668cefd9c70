import { AppPage } from './AppPage'

/** The tabs at the bottom of the app. */
export class TabBar extends AppPage {
  tab(name: string) {
    return this.page.getByRole('tab', { name }).filter({ visible: true })
  }

  /** The chosen tab. Tabs inside a page have the same role, but are no links. */
  readonly currentTab = this.page.locator('a[role=tab][aria-selected=true]').filter({ visible: true })
}
