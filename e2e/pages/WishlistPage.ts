import { TabBar } from './TabBar'

/** The Wish List tab. */
export class WishlistPage extends TabBar {
  readonly homes = this.control(/^wishlist-card-\d+$/)
  readonly findButton = this.control('find-unit-button')

  async open() {
    await this.page.goto('/')
    await this.tab('Wish List').click()
  }

  /** The heart of a home; the first one is number 1. A press asks before the home is removed. */
  heart(number: number) {
    return this.control(`wishlist-card-${number - 1}-heart`)
  }
}
