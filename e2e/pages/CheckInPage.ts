import type { Locator } from '@playwright/test'

import { AppPage } from './AppPage'

/** A PNG with a single pixel. */
const photo = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
)

export class CheckInPage extends AppPage {
  readonly acceptButton = this.control('check-in-button')
  readonly arrival = this.control('check-in-time')
  readonly departure = this.control('check-out-time')
  readonly idCard = this.control('id-card-photo')
  readonly payDeposit = this.control('pay-deposit')

  async choose(field: Locator, time: string) {
    await field.click()
    await this.control(`time-${time}`).click()
    await this.control('save-time-button').click()
  }

  async addPhoto(buffer = photo) {
    await this.idCard.click()
    const chooser = this.page.waitForEvent('filechooser')
    await this.control('choose-photo-button').click()
    await (await chooser).setFiles({ name: 'ktp.png', mimeType: 'image/png', buffer })
  }
}
