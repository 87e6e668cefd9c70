import { expect } from '@playwright/test'

import { DestinationPicker } from '../pages/DestinationPicker'
import { ResultsPage } from '../pages/ResultsPage'
import { SearchForm } from '../pages/SearchForm'
import { test } from '../test'

const LATE = '2027-06-10T21:30'

test('late in the evening, a guest searches for a month and then for a year', async ({ page, sandbox }) => {
  await sandbox.reset({ at: LATE })
  await page.clock.install({ time: new Date(`${LATE}+07:00`) })
  const form = new SearchForm(page)
  await form.open()
  await form.tab('daily').click()
  await expect(form.dates).toContainText('11 Jun 2027 - 12 Jun 2027')

  await form.dates.click()
  await expect(form.day('20270610')).toBeDisabled()
  await form.day('20270701').click()
  await expect(form.day('20270610')).toBeDisabled()
  await form.day('20270726').click()
  await form.selectDateButton.click()
  await expect(form.months).toContainText('1 month')

  await form.findButton.click()
  await expect(form.alert).toContainText('Please choose your destination')
  const picker = new DestinationPicker(page)
  await picker.field.click()
  await picker.row('Jakarta').click()
  await expect(picker.field).toContainText('Jakarta')
  await form.findButton.click()

  const results = new ResultsPage(page)
  await expect(results.card(1)).toBeVisible()
  await results.searchButton.click()
  await form.tab('yearly').click()
  await expect(form.dates).toContainText('01 Jul 2027 - 01 Jul 2028')
  await form.findButton.click()
  await expect(results.card(1)).toBeVisible()

  const calls = await sandbox.findCalls({ path: 'hotels/searchRuvizez' })
  const stays = calls
    .filter(({ query }) => query.maxDistance === undefined)
    .map(({ query }) => [query.formattedCheckinDate, query.numberOfNights, query.page])
  expect(stays).toEqual([
    ['20270701', '25', '1'],
    ['20270701', '366', '1'],
  ])
})
