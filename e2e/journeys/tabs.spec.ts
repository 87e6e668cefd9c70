import { expect } from '@playwright/test'

import { ProfilePage } from '../pages/ProfilePage'
import { TabBar } from '../pages/TabBar'
import { signIn } from '../signIn'
import { test } from '../test'

test('all six tabs open, and a reload stays on the same tab', async ({ page }) => {
  const tabBar = new TabBar(page)
  await page.goto('/')
  await expect(tabBar.currentTab).toHaveAccessibleName('Explore')

  for (const name of ['Bookings', 'Promotion', 'Wish List', 'Talk to Us', 'Profile']) {
    await tabBar.tab(name).click()
    await expect(tabBar.currentTab).toHaveAccessibleName(name)
  }
  await page.reload()
  await expect(tabBar.currentTab).toHaveAccessibleName('Profile')
})

test('the keyboard does not reach a tab that is no longer open', async ({ page }) => {
  await signIn(page, 'budi')
  await page.goto('/')
  await new TabBar(page).tab('Profile').press('Enter')
  const { editButton } = new ProfilePage(page)
  await editButton.press('Enter')
  await expect(page).toHaveURL(/editProfile/)
  await page.goBack()
  await expect(editButton).toBeFocused()
  await page.goBack()
  await expect(page).toHaveTitle('Rumora')
  await expect(editButton).not.toBeFocused()
})
