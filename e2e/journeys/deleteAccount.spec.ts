import { expect } from '@playwright/test'

import { expectAccessible } from '../accessibility'
import { ProfilePage } from '../pages/ProfilePage'
import { signIn } from '../signIn'
import { test } from '../test'

test('an account goes with its password, and nothing of its user stays', async ({ page }) => {
  await signIn(page, 'budi')
  const profile = new ProfilePage(page)
  await profile.open()
  await profile.editButton.click()
  await profile.deleteButton.click()
  await expectAccessible(page)

  const password = profile.deletionQuestion.getByPlaceholder('Insert your password')
  const confirm = profile.deletionQuestion.getByRole('button', { name: 'Delete account' })
  await password.fill('wrong')
  await confirm.click()
  await expect(profile.alert).toContainText('password')
  await password.fill('rahasia123')
  await confirm.click()
  await page.getByRole('button', { name: 'OK' }).click()
  await expect(profile.registerButton).toBeVisible()

  const kept = await page.evaluate(() => JSON.stringify(localStorage))
  expect(kept).not.toMatch(/budi|USER_DATA|CALL_/i)
  await page.reload()
  await expect(profile.registerButton).toBeVisible()
})
