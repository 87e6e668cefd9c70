import { expect } from '@playwright/test'

import { ResultsPage } from '../pages/ResultsPage'
import { test } from '../test'

test('photos of a home can be dragged with a mouse', async ({ page }) => {
  const results = new ResultsPage(page)
  await results.open()
  const { previousPhoto, nextPhoto } = results
  await expect(nextPhoto).toBeVisible()
  await expect(previousPhoto).toBeHidden()

  await results.dragPhoto(-120)
  await expect(previousPhoto).toBeVisible()
  await results.dragPhoto(120)
  await expect(previousPhoto).toBeHidden()
})

test('photos that loaded while the list was scrolling can be dragged afterwards', async ({ page }) => {
  const results = new ResultsPage(page)
  await results.open()
  await results.scrollTo(results.card(8))
  await expect(async () => {
    await results.dragPhoto(-120, 8)
    await expect(results.previousPhoto).toBeVisible({ timeout: 1000 })
  }).toPass({ timeout: 10_000 })
})

test('photos that cannot be loaded leave a placeholder', async ({ page }) => {
  const failure = page.waitForEvent('requestfailed')
  await page.route(/[.]jpg/, route => route.abort())
  const results = new ResultsPage(page)
  await results.open()
  await expect(results.card(1)).toBeVisible()
  await failure
  await expect.poll(() => results.countBrokenImages()).toBe(0)
})
