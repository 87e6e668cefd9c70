import { expect } from '@playwright/test'

import { GalleryPage } from '../pages/GalleryPage'
import { PropertyPage } from '../pages/PropertyPage'
import { test } from '../test'

test('a guest browses and enlarges photos of a home, and plays a video', async ({ page }) => {
  await page.goto('/property/jakarta/kenanga-12a')
  await new PropertyPage(page).closeInfoButton.click()
  const gallery = new GalleryPage(page)
  await gallery.tabTo(gallery.photos)
  await page.keyboard.press('Enter')

  await gallery.photo(1).click()
  await expect(gallery.largePhoto).toBeVisible()
  await gallery.spreadFingers()
  await expect.poll(async () => (await gallery.largePhoto.boundingBox())?.width).toBeGreaterThan(500)
  await gallery.nextPhoto.click()
  await page.keyboard.press('Escape')
  await expect(gallery.viewer).toBeHidden()

  await (await gallery.findVideo()).click()
  await expect(gallery.video).toHaveAccessibleName('Pause the video')
  await gallery.video.click()
  await expect(gallery.video).toHaveAccessibleName('Play the video')
  await page.goBack()
  await expect(gallery.viewer).toBeHidden()
  await gallery.backButton.click()
  await expect(gallery.photos).toBeVisible()
})

test('a guest opens the 360° view of a home', async ({ page }) => {
  await page.goto('/property/jakarta/villa-anyelir')
  await new PropertyPage(page).closeInfoButton.click()
  const gallery = new GalleryPage(page)
  await gallery.photos.click()
  await gallery.show360Button.click()
  const view = page.getByTitle('Villa Anyelir')
  await expect(view).toBeVisible()
  await gallery.closeButton.click()
  await expect(gallery.show360Button).toBeVisible()
  await expect(view).toBeHidden()
})
