import { expect } from '@playwright/test'

import { AppPage } from './AppPage'

/** The checkout step that asks who pays and who stays. */
export class GuestInfoPage extends AppPage {
  readonly forSomeoneElse = this.control('for-someone-else')
  readonly understandButton = this.control('understand-button')
  readonly accountName = this.control('account-name-input')
  readonly idNumber = this.control('id-number-input')
  readonly address = this.control('address-input')
  readonly guestName = this.control('guest-name-input')
  readonly guestPhone = this.control('guest-phone-input')
  readonly guestEmail = this.control('guest-email-input')
  readonly rentalAgreement = this.control('agree-contract')
  readonly contractLink = this.page.getByRole('link', { name: 'Rental Agreement' }).filter({ visible: true })
  readonly contract = this.page.getByRole('heading', { name: 'Monthly Contract' }).filter({ visible: true })
  readonly terms = this.control('agree-terms')
  /** The button for guests who have already seen the home. */
  readonly hasSeenHome = this.control('book-button')
  /** The title of the next step. */
  readonly chooseMethod = this.page.getByText('Choose Payment Method').filter({ visible: true })
  readonly continueButton = this.control('continue-to-payment-button')

  /** Presses "Continue", which opens the picker of the next empty field, and chooses a value there. */
  async answerNext(value: string) {
    const choice = this.control(value)
    await this.press(this.continueButton, choice)
    await expect(async () => {
      if (await choice.isVisible()) await choice.click()
      await expect(this.continueButton).toBeVisible({ timeout: 500 })
    }).toPass()
  }

  /** The error message below a field. The same message appears again below "Continue". */
  message(text: string) {
    return this.page.getByText(text, { exact: true }).filter({ visible: true }).first()
  }
}
