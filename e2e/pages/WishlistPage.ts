import { TabBar } from './TabBar'

export class WishlistPage extends TabBar {
  readonly homes = this.control(/^wishlist-card-\d+$/)
  readonly findButton = this.control('find-unit-button')

  async open() {
    await this.page.goto('/')
    await this.tab('Wish List').click()
  }

  /**
   * The heart on the card of a home, with 1 for the first card. A dialog asks for confirmation before a home is
   * removed.
   */
  heart(number: number) {
    return this.control(`wishlist-card-${number - 1}-heart`)
  }
}
