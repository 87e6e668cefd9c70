import { expect } from '@playwright/test'

import { ProfilePage } from '../pages/ProfilePage'
import { signIn } from '../signIn'
import { test } from '../test'

test('a changed profile survives a reload', async ({ page }) => {
  await signIn(page, 'citra')
  const profile = new ProfilePage(page)
  await profile.open()
  await profile.editButton.click()

  await profile.field('Birthdate').fill('31021990')
  await profile.field('Address').fill('Jl. Kemang Timur 24')
  await profile.saveButton.click()
  await expect(page.getByText('Birthdate format is invalid')).toBeVisible()
  await expect(profile.field('Birthdate')).toBeFocused()
  await profile.field('Birthdate').fill('28021990')
  await profile.saveButton.click()
  await expect(profile.alert).toContainText('Your data has been saved')
  await expect(profile.editButton).toBeVisible()

  await profile.editButton.click()
  await page.reload()
  await expect(profile.field('Address')).toHaveValue('Jl. Kemang Timur 24')
  await expect(profile.field('Birthdate')).toHaveValue('28/02/1990')
})
