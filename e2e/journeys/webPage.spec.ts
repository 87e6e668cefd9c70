import { expect } from '@playwright/test'

import { ExplorePage } from '../pages/ExplorePage'
import { WebPage } from '../pages/WebPage'
import { test } from '../test'

test('the back button steps through the pages of the site, and the header leaves them all at once', async ({
  page,
}) => {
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

test('the return from a wallet closes the page, unless another site plays it', async ({ page, origin }) => {
  const web = new WebPage(page)
  await web.open('/en/partner')
  await expect(web.heading).toHaveText('Let your home with Rumora')

  await web.follow(`${origin.replace('localhost', '127.0.0.1')}/rumora/payment/dana`)
  await expect(web.heading).toHaveText('dana')
  await web.follow(`${origin}/rumora/payment/dana`)
  await expect(web.frame).toBeHidden()
})
