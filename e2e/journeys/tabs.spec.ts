import { expect } from '@playwright/test'

import { TabBar } from '../pages/TabBar'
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
