import { expect } from '@playwright/test'

import { AppPage } from './AppPage'
import { TabBar } from './TabBar'

/** Signing in and out, registering, and changing the password. */
export class AccountPage extends AppPage {
  readonly dialog = this.page.getByRole('dialog')

  readonly logOut = this.control('log-out-row')
  readonly google = this.control('google-login-button')

  readonly email = this.control('login-email-input')
  readonly password = this.control('login-password-input')

  readonly phone = this.control('phone-input')
  readonly sendByWhatsApp = this.control('otp-whatsapp-button')
  readonly code = this.control('otp-input')
  readonly resendCode = this.control('resend-otp-button')

  readonly oldPassword = this.control('old-password-input')
  readonly newPassword = this.control('new-password-input')
  readonly confirmation = this.control('confirm-password-input')
  readonly savePassword = this.control('save-password-button')
  readonly forgotOldPassword = this.control('forgot-old-password-button')
  readonly emailForReset = this.control('forgot-password-email-input')

  async open() {
    await this.page.goto('/')
    await new TabBar(this.page).tab('Profile').click()
  }

  button(name: string) {
    return this.page.getByRole('button', { name, exact: true }).filter({ visible: true })
  }

  /** Fills in and submits the form with the keyboard only. */
  async logIn(email: string, password: string) {
    await this.email.fill(email)
    await this.email.press('Enter')
    await expect(this.password).toBeFocused()
    await this.page.keyboard.type(password)
    await this.page.keyboard.press('Enter')
  }

  /** Fills in the form, accepts the privacy policy and submits it. */
  async register({ name, email, password }: Record<'name' | 'email' | 'password', string>) {
    await this.control('name-input').fill(name)
    await this.control('email-input').fill(email)
    await this.control('password-input').fill(password)
    await this.control('password-confirmation-input').fill(password)
    await this.control('consent-checkbox').click()
    await this.control('register-button').click()
  }

  /** Chooses an account in the provider's pop-up, or closes the pop-up if no name is given. */
  async logInWith(provider: 'google' | 'facebook' | 'apple', name?: string) {
    const button = this.control(`${provider}-login-button`)
    const [popUp] = await Promise.all([this.page.waitForEvent('popup'), button.click()])
    if (!name) return popUp.close()
    // Presses the button by script, because Playwright's `click` fails when it closes the pop-up.
    const account = popUp.getByRole('button', { name })
    const press = account.evaluate((element: HTMLElement) => void setTimeout(() => element.click()))
    await Promise.all([popUp.waitForEvent('close'), press])
  }

  /** The storage keys under which the browser keeps data about a user. */
  storedUserKeys() {
    return this.page.evaluate(() => Object.keys(localStorage).filter(key => /USER_DATA|CALL_|BADGE|^user$/.test(key)))
  }
}
