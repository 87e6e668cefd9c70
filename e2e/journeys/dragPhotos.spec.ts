import { expect } from '@playwright/test'

import { ExplorePage } from '../pages/ExplorePage'
import { test } from '../test'

test('a mouse turns the photos of a home as a finger does', async ({ page }) => {
  const explore = new ExplorePage(page)
  await explore.open()
  const results = await explore.searchIn('Jakarta')
  const { previousPhoto, nextPhoto } = results
  await expect(nextPhoto).toBeVisible()
  await expect(previousPhoto).toBeHidden()

  await results.dragPhoto(-120)
  await expect(previousPhoto).toBeVisible()
  await results.dragPhoto(120)
  await expect(previousPhoto).toBeHidden()
})

test('photos of a home that came while the list moved turn at once', async ({ page }) => {
  const explore = new ExplorePage(page)
  await explore.open()
  const results = await explore.searchIn('Jakarta')
  await results.scrollTo(results.card(8))
  await expect(results.previousPhoto).toBeHidden()
  await results.nextPhotoOf(8).click()
  await expect(results.previousPhoto).toBeVisible()
})
