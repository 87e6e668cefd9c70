import { expect } from '@playwright/test'

import { AccountPage } from '../pages/AccountPage'
import { ProfilePage } from '../pages/ProfilePage'
import { signIn } from '../signIn'
import { test } from '../test'

test.use({ viewport: { width: 320, height: 640 } })

test('a user deletes the account with its password, and no user data stays on the device', async ({
  page,
  sandbox,
}) => {
  await signIn(page, 'budi')
  const profile = new ProfilePage(page)
  await profile.open()
  await profile.editButton.click()
  await profile.deleteButton.click()

  await expect(profile.deletionQuestion.getByRole('button', { name: 'back' })).toBeInViewport({ ratio: 1 })
  const password = profile.deletionQuestion.getByPlaceholder('Insert your password')
  const confirm = profile.deletionQuestion.getByRole('button', { name: 'Delete account' })
  await password.fill('wrong')
  await confirm.click()
  await expect(profile.alert).toContainText('password')
  await password.fill('rahasia123')
  await confirm.click()
  await profile.answer('OK').click()
  await expect(profile.registerButton).toBeVisible()

  expect(await new AccountPage(page).storedUserKeys()).toEqual([])
  await sandbox.expectCall({ service: 'chat', method: 'DELETE', path: 'tokens' })
  await expect(page).toHaveURL(/Profile$/)
  await page.goto('/editProfile')
  await expect(profile.registerButton).toBeVisible()
})
