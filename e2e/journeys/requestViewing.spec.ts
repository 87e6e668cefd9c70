import { expect } from '@playwright/test'

import { expectAccessible } from '../accessibility'
import { ViewingForm } from '../pages/ViewingForm'
import { test } from '../test'

test('a request to see a unit says why it was refused, and is sent the next time', async ({ page, sandbox }) => {
  await sandbox.addFault({ path: 'yearlyLeads', refuse: 'All guides are on leave', times: 1 })
  const form = new ViewingForm(page)
  await form.open()
  await form.requestButton.click()
  await form.choice('Menara Kenanga').click()
  await form.requestButton.click()
  await expect(page.getByText('Name is required')).toBeVisible()
  await expectAccessible(page)
  await form.fillIn()
  await form.requestButton.click()
  await expect(page.getByText('All guides are on leave')).toBeVisible()

  await form.closeButton.click()
  await form.open()
  await form.fillIn()
  await form.requestButton.click()
  await expect(page.getByText('Thank You', { exact: true })).toBeVisible()
  const [, sent] = await sandbox.findCalls({ method: 'POST', path: 'yearlyLeads' })
  expect(sent?.body).toMatchObject({ email: 'ayu@example.com', duration: 3, numberOfGuests: 1 })
  await form.backButton.click()
  await expect(form.requestButton).toBeHidden()
})

test('a request without an answer stays filled in', async ({ page, sandbox }) => {
  await sandbox.addFault({ path: 'yearlyLeads', answer: 'drop' })
  const form = new ViewingForm(page)
  await form.open()
  await form.fillIn()
  await form.requestButton.click()
  await expect(form.alert).toBeVisible()
  await expect(form.phone).toHaveValue('+628123456789')
})
