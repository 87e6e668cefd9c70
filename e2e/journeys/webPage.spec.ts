import { expect } from '@playwright/test'

import { ExplorePage } from '../pages/ExplorePage'
import { WebPage } from '../pages/WebPage'
import { test } from '../test'

test('the browser goes back one web page at a time, and the header closes them all', async ({ page }) => {
  const explore = new ExplorePage(page)
  const web = new WebPage(page)
  await web.open('/en/partner')
  await expect(web.heading).toHaveText('Let your home with Rumora')

  await web.follow('/rumora/prices')
  await expect(web.heading).toHaveText('prices')
  await web.stepBack()
  await expect(web.heading).toHaveText('Let your home with Rumora')

  await web.follow('/rumora/prices')
  await expect(web.heading).toHaveText('prices')
  await web.backButton.click()
  await expect(explore.findButton).toBeVisible()
  await expect(web.frame).toBeHidden()
})

test('returning from a wallet closes its page, unless another site imitates the return', async ({ page, origin }) => {
  const web = new WebPage(page)
  await web.open('/en/partner')
  await expect(web.heading).toHaveText('Let your home with Rumora')

  await web.follow(`${origin.replace('localhost', '127.0.0.1')}/rumora/payment/dana`)
  await expect(web.heading).toHaveText('dana')
  await web.follow(`${origin}/rumora/payment/dana`)
  await expect(web.frame).toBeHidden()
})
