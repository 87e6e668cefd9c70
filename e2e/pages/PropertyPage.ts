import { expect } from '@playwright/test'

import { AppPage } from './AppPage'

export class PropertyPage extends AppPage {
  readonly name = this.control('property-name')
  /** The price of the home's first unit for the dates of the search. */
  readonly price = this.control('room-price')
  readonly selectUnitButton = this.control('select-unit-button')
  readonly requestShowingButton = this.control('request-showing-button')
  /** Closes the pop-up that most guests see when the page opens. */
  readonly closeInfoButton = this.control('close-popup-icon')
  /** The first home nearby, far down the page. */
  readonly homeNearby = this.control('nearby-0').first()
  readonly buildingNearby = this.control('nearby-building-0').first()
  /** The tab of the section that is scrolled to the top. */
  readonly currentTab = this.page.locator('[role=tab][aria-selected=true]').filter({ visible: true }).first()

  /** Returns the name, price and photo of the home, and the dates in the URL. */
  async look() {
    const { searchParams } = new URL(this.page.url())
    return {
      name: await this.name.innerText(),
      price: await this.price.innerText(),
      photo: await this.control('cover-photos').locator('img').first().getAttribute('src'),
      stay: ['home', 'checkIn', 'nights'].map(key => searchParams.get(key)),
    }
  }

  tab(name: string) {
    return this.page.getByRole('tab', { name, exact: true }).filter({ visible: true })
  }

  /** Presses "back" until the home with this name is open. */
  async goBackTo(name: string) {
    await expect(async () => {
      if ((await this.name.innerText()) !== name) await this.backButton.click()
      await expect(this.name).toHaveText(name, { timeout: 500 })
    }).toPass()
  }

  /** Opens the first home nearby from the page of the home with this name. */
  async goOnFrom(name: string) {
    await expect(async () => {
      if ((await this.name.innerText()) === name) {
        await this.scrollTo(this.homeNearby)
        await this.homeNearby.click()
      }
      await expect(this.name).not.toHaveText(name, { timeout: 1500 })
    }).toPass()
  }
}
