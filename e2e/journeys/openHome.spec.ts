import { expect } from '@playwright/test'

import { PropertyPage } from '../pages/PropertyPage'
import { ResultsPage } from '../pages/ResultsPage'
import { test } from '../test'

test('a guest opens a home from the results and goes on to its units', async ({ page }) => {
  const results = new ResultsPage(page)
  await results.open()
  await results.card(1).click()

  const home = new PropertyPage(page)
  await expect(home.name).toHaveText('Kenanga 12A')
  await home.closeInfoButton.click()
  // Far down, where the page has not grown to yet.
  await home.tab('Info').click()
  await expect(home.tab('Info')).toHaveAttribute('aria-selected', 'true')

  await page.reload()
  await expect(home.name).toHaveText('Kenanga 12A')
  await home.closeInfoButton.click()
  await home.selectUnitButton.click()
  await expect(home.name).toBeHidden()
  await page.goBack()
  await expect(home.name).toBeVisible()
  await page.goBack()
  await expect(results.card(1)).toBeVisible()
})

test('homes nearby lead from one to the next, and back to each with its own price', async ({ page }) => {
  const results = new ResultsPage(page)
  await results.open()
  await results.card(1).click()
  const home = new PropertyPage(page)

  const seen: { name: string; price: string }[] = []
  for (let step = 0; step < 3; step++) {
    await home.closeInfoButton.click()
    await expect(home.selectUnitButton).toBeEnabled()
    const name = await home.name.innerText()
    seen.push({ name, price: await home.price.innerText() })
    if (step < 2) await home.goOnFrom(name)
  }

  for (const { name, price } of seen.slice(0, 2).reverse()) {
    await home.goBackTo(name)
    await home.closeInfoButton.click()
    await expect(home.price).toHaveText(price)
  }
  await home.backButton.click()
  await expect(results.card(1)).toBeVisible()
})

test('a home that could not be loaded comes after "Try Again"', async ({ page, sandbox }) => {
  await sandbox.addFault({ path: 'hotels/searchPage', times: 1, refuse: 'Too many guests today' })
  const results = new ResultsPage(page)
  await results.open()
  await results.card(2).click()
  const home = new PropertyPage(page)
  await expect(page.getByText('Too many guests today')).toBeVisible()
  await home.tryAgainButton.click()
  await expect(home.name).toBeVisible()
  await expect(home.selectUnitButton).toBeEnabled()
})
