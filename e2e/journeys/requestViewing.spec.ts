import { expect } from '@playwright/test'

import { PropertyPage } from '../pages/PropertyPage'
import { ViewingForm } from '../pages/ViewingForm'
import { signIn } from '../signIn'
import { test } from '../test'

test('a refused viewing request shows the reason, and can be sent again', async ({ page, sandbox }) => {
  await sandbox.addFault({ path: 'yearlyLeads', refuse: 'All guides are on leave', times: 1 })
  const form = new ViewingForm(page)
  await form.open()
  await form.requestButton.click()
  await form.choice('Menara Kenanga').click()
  await form.requestButton.click()
  await expect(page.getByText('Name is required')).toBeVisible()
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
  await form.previousScreenButton.click()
  await expect(form.requestButton).toBeHidden()
})

test('a viewing request that gets no response keeps what was typed', async ({ page, sandbox }) => {
  await signIn(page, 'ayu')
  await sandbox.addFault({ path: 'yearlyLeads', answer: 'drop' })
  const form = new ViewingForm(page)
  await form.open()
  // The form opens before the user's data has loaded, so the name appears later.
  await expect(form.name).toHaveValue('Ayu Lestari')
  await form.fillIn()
  await form.requestButton.click()
  await expect(form.alert).toBeVisible()
  await expect(form.phone).toHaveValue('+628123456789')
})

test('a user requests a viewing on the page of a home', async ({ page, sandbox }) => {
  await sandbox.reset({ at: '2027-03-03T10:00' })
  await signIn(page, 'ayu')
  await page.goto('/property/jakarta/rumah-cempaka?searchType=monthly&nights=184&checkIn=10-03-2027')
  const home = new PropertyPage(page)
  await home.closeInfoButton.click()
  const form = new ViewingForm(page)
  await home.press(home.requestShowingButton, form.requestButton)

  // The button opens the picker for the first missing value.
  await form.press(form.requestButton, form.day('20270310'))
  await form.day('20270310').click()
  await form.press(form.requestButton, form.months(6))
  await form.months(6).click()
  await expect(form.name).toHaveValue('Ayu Lestari')
  await form.requestButton.click()
  await expect(page.getByText('Thank You', { exact: true })).toBeVisible()
  const [lead] = await sandbox.findCalls({ method: 'POST', path: 'yearlyLeads' })
  expect(lead?.body).toMatchObject({ email: 'ayu@example.com', duration: 6, formattedCheckInDate: '20270310' })
  expect(lead?.body.url).toMatch(/\/property\/jakarta\/rumah-cempaka\?checkIn=10-03-2027&guest=1&roomName=\S+/)
  await form.press(form.previousScreenButton, home.requestShowingButton)
})

test('a calendar whose code is missing can be closed, and comes by itself when the network is back', async ({
  page,
  context,
}) => {
  const form = new ViewingForm(page)
  const close = page.getByRole('button', { name: 'Close' }).filter({ visible: true }).last()
  const firstDay = page.getByTestId(/^day-/).first()
  await form.open()
  await expect(form.checkIn).toBeVisible()
  await context.setOffline(true)
  await form.press(form.checkIn, form.tryAgainButton)
  await close.click()
  await expect(form.tryAgainButton).toBeHidden()
  await form.press(form.checkIn, form.tryAgainButton)
  await context.setOffline(false)
  await expect(firstDay).toBeVisible()
})
