import { expect } from '@playwright/test'

import { PropertyPage } from '../pages/PropertyPage'
import { ResultsPage } from '../pages/ResultsPage'
import { TabBar } from '../pages/TabBar'
import { UnitPage } from '../pages/UnitPage'
import { signIn } from '../signIn'
import { test } from '../test'

test('a guest opens a home from the results, and then its units', async ({ page }) => {
  const results = new ResultsPage(page)
  await results.open()
  await results.card(1).click()

  const home = new PropertyPage(page)
  await expect(home.name).toHaveText('Kenanga 12A')
  await home.closeInfoButton.click()
  // The "Info" section is far down the page, and has not been rendered yet.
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

test('going back through homes nearby shows each one as it was', async ({ page }) => {
  const results = new ResultsPage(page)
  await results.open()
  await results.card(1).click()
  const home = new PropertyPage(page)

  const seen: Awaited<ReturnType<typeof home.look>>[] = []
  for (let step = 0; step < 3; step++) {
    await home.closeInfoButton.click()
    await expect(home.selectUnitButton).toBeEnabled()
    const look = await home.look()
    seen.push(look)
    if (step < 2) await home.goOnFrom(look.name)
  }

  for (const look of seen.slice(0, 2).reverse()) {
    await home.goBackTo(look.name)
    await home.closeInfoButton.click()
    await expect.poll(() => home.look()).toEqual(look)
  }
  await home.backButton.click()
  await expect(results.card(1)).toBeVisible()
})

test('after the unit of a home nearby, "forward" leads to this home, and not to a unit of another one', async ({
  page,
}) => {
  const results = new ResultsPage(page)
  await results.open()
  const home = new PropertyPage(page)
  await home.press(results.card(1), home.name)
  await home.closeInfoButton.click()
  const first = await home.name.innerText()
  await home.goOnFrom(first)
  await expect(home.selectUnitButton).toBeEnabled()
  const nearby = await home.look()
  await new UnitPage(page).openFromHome()
  await page.goBack()
  await expect(home.name).toHaveText(nearby.name)

  for (let round = 0; round < 2; round++) {
    await home.goBackTo(first)
    await home.closeInfoButton.click()
    await page.goForward()
    await expect(home.name).toHaveText(nearby.name)
    await home.closeInfoButton.click()
    await expect.poll(() => home.look()).toEqual(nearby)
  }
  await home.goBackTo(first)
  await home.closeInfoButton.click()
  await page.goBack()
  await expect(results.card(1)).toBeVisible()
})

test('"Try Again" loads a home after a failure', async ({ page, sandbox }) => {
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

test('a link to a home opens it for the dates in the link, and "back" leads to the home tab', async ({
  page,
  sandbox,
}) => {
  await sandbox.reset({ at: '2027-03-03T10:00' })
  await page.goto('/property/jakarta/kenanga-12a?searchType=monthly&nights=61&checkIn=10-03-2027&guest=2')
  const home = new PropertyPage(page)
  await home.closeInfoButton.click()
  await expect(home.name).toHaveText('Kenanga 12A')
  await expect(home.price).toHaveText('IDR 5,750,000')
  await expect(page).toHaveURL(/nights=61&guest=2&searchType=monthly&checkIn=10-03-2027/)
  await home.backButton.click()
  await expect(new TabBar(page).currentTab).toHaveAccessibleName('Explore')
})

test('a building nearby lists its homes, and going back shows each page as it was', async ({ page }) => {
  await page.goto('/property/jakarta/kenanga-12a?searchType=monthly&nights=30')
  const home = new PropertyPage(page)
  const results = new ResultsPage(page)
  await home.closeInfoButton.click()
  const price = await home.price.innerText()
  await home.scrollTo(home.buildingNearby)
  await home.press(home.buildingNearby, results.card(1))
  const building = (await results.summary.textContent()) ?? ''

  await home.press(results.card(2), home.name)
  await home.closeInfoButton.click()
  await expect(home.name).not.toHaveText('Kenanga 12A')
  await home.press(home.backButton, results.card(1))
  await expect(results.summary).toHaveText(building)
  await home.press(results.backButton, home.name)
  await expect(home.name).toHaveText('Kenanga 12A')
  await expect(home.price).toHaveText(price)
})

test('rooms that load late for one home are never shown on another', async ({ page, sandbox }) => {
  const rooms = { path: 'hotels/searchMultiRoomBeta' }
  await sandbox.addFault({ ...rooms, delay: 3000, times: 1 })
  const results = new ResultsPage(page)
  await results.open()
  const home = new PropertyPage(page)
  await home.press(results.card(1), home.name)
  await home.closeInfoButton.click()
  await home.press(home.backButton, results.card(3))
  await home.press(results.card(3), home.name)
  await home.closeInfoButton.click()
  await expect(home.selectUnitButton).toBeEnabled()
  const seen = [await home.name.innerText(), await home.price.innerText()]
  expect(seen).toEqual(['Kenanga 20F', 'IDR 8,100,000'])

  await sandbox.expectCall({ ...rooms, count: 2 })
  expect([await home.name.innerText(), await home.price.innerText()]).toEqual(seen)
})

test('a home opens even if the session has expired', async ({ page, sandbox }) => {
  await sandbox.reset({ at: '2027-03-03T10:00' })
  await signIn(page, 'ayu')
  await sandbox.run({ type: 'session.expire', user: 'ayu' })
  await page.goto('/accommodationDetail/accommodationDetailScreen?city=jakarta&home=kenanga-12a')
  const home = new PropertyPage(page)
  await expect(home.name).toHaveText('Kenanga 12A')
  await expect(home.selectUnitButton).toBeVisible()
})
