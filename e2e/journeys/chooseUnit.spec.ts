import { expect } from '@playwright/test'

import { PropertyPage } from '../pages/PropertyPage'
import { UnitPage } from '../pages/UnitPage'
import { test } from '../test'

test('a guest chooses a unit with a longer minimum stay', async ({ page, sandbox }) => {
  await sandbox.reset({ at: '2027-03-03T10:00' })
  await page.goto('/property/jakarta/flamboyan-1?searchType=daily&nights=2&checkIn=10-03-2027')
  const home = new PropertyPage(page)
  await home.closeInfoButton.click()
  await home.selectUnitButton.click()
  const garden = page.getByRole('button', { name: 'Garden Side' })
  await expect(garden).toContainText('IDR 450,000')

  await garden.click()
  await home.answer('Cancel').click()
  await expect(page.getByText('10 Mar 2027 - 12 Mar 2027')).toBeVisible()
  await garden.click()
  await home.answer('Proceed').click()
  await expect(new UnitPage(page).dates).toContainText('10 Mar 2027 - 17 Mar 2027')
})
