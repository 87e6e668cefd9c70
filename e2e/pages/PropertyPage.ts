import { expect, type Locator } from '@playwright/test'

import { AppPage } from './AppPage'

/** The page of one home. */
export class PropertyPage extends AppPage {
  readonly name = this.control('property-name')
  /** What the first room costs for the stay that was searched. */
  readonly price = this.control('room-price')
  readonly selectUnitButton = this.control('select-unit-button')
  readonly requestShowingButton = this.control('request-showing-button')
  readonly backButton = this.control('back-button')
  readonly tryAgainButton = this.control('try-again-button')
  /** The button that closes the pop-up for guests. */
  readonly closeInfoButton = this.control('close-popup-icon')
  /** Which section is at the top. */
  readonly currentTab = this.page.locator('[role=tab][aria-selected=true]').filter({ visible: true }).first()

  /** Reads what identifies the page: the name, price and photo of the home, and the stay in the address. */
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

  /** Goes back to the previous home. */
  async goBackTo(name: string) {
    await expect(async () => {
      if ((await this.name.innerText()) !== name) await this.backButton.click()
      await expect(this.name).toHaveText(name, { timeout: 500 })
    }).toPass()
  }

  /** Opens the first home nearby. */
  async goOnFrom(name: string) {
    await expect(async () => {
      if ((await this.name.innerText()) === name) await (await this.findNearby()).click()
      await expect(this.name).not.toHaveText(name, { timeout: 1500 })
    }).toPass()
  }

  /** The first home of those nearby. */
  findNearby() {
    return this.scrollTo(this.control('nearby-0').first())
  }

  findNearbyBuilding() {
    return this.scrollTo(this.control('nearby-building-0').first())
  }

  /** Far down the page, where sections come as one nears them. */
  private async scrollTo(card: Locator) {
    await this.page.mouse.move(200, 400)
    while (!(await card.isVisible())) await this.page.mouse.wheel(0, 500)
    await card.scrollIntoViewIfNeeded()
    return card
  }
}
