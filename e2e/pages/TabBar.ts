import { AppPage } from './AppPage'

export class TabBar extends AppPage {
  /** The alert that drops in over every screen. */
  readonly alert = this.page.getByRole('alert')

  tab(name: string) {
    return this.page.getByRole('tab', { name }).filter({ visible: true })
  }

  /** Tabs inside a page are no links. */
  readonly currentTab = this.page.locator('a[role=tab][aria-selected=true]').filter({ visible: true })

  /** Leaves the app for a moment and returns. */
  async leaveAndReturn() {
    await this.leave()
    await this.comeBack()
  }

  leave = () => this.show('hidden')
  comeBack = () => this.show('visible')

  private show(state: 'hidden' | 'visible') {
    return this.page.evaluate(visibilityState => {
      Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }, state)
  }
}
