import { expect } from '@playwright/test'

import { DestinationPicker } from '../pages/DestinationPicker'
import { test } from '../test'

test('the picker ignores late responses for text that has changed since', async ({ page, sandbox }) => {
  await sandbox.addFault({ path: 'search', match: { searchText: 'K' }, delay: 2000 })
  await sandbox.addFault({ path: 'search', match: { searchText: 'Ke' }, delay: 1000 })
  const picker = new DestinationPicker(page)
  await picker.open()
  await expect(picker.row('Jakarta')).toBeVisible()

  const outdated = ['K', 'Ke'].map(text =>
    page.waitForEvent('requestfailed', request => request.url().endsWith(`searchText=${text}`)),
  )
  await picker.type('Kem')
  await expect(picker.row('Kemang')).toBeVisible()
  await Promise.all(outdated)
  await expect(picker.row('Kelapa Gading')).toBeHidden()

  await picker.row('Kemang').click()
  await expect(picker.field).toContainText('Kemang')
})

test('"near me" needs the location of the device, and then searches for homes nearby', async ({ page, context }) => {
  const picker = new DestinationPicker(page)
  await picker.open()
  await picker.nearMe.click()
  await expect(picker.alert).toContainText('Cannot get your current location')

  await context.grantPermissions(['geolocation'])
  await context.setGeolocation({ latitude: -6.2, longitude: 106.8 })
  await picker.nearMe.click()
  await expect(picker.field).toContainText('Accommodation Near You')
})
