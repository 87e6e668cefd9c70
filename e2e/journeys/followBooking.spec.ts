import { expect } from '@playwright/test'

import { BookingPage } from '../pages/BookingPage'
import { ChatPage } from '../pages/ChatPage'
import { CheckInPage } from '../pages/CheckInPage'
import { WebPage } from '../pages/WebPage'
import { signIn } from '../signIn'
import { test } from '../test'

test('a resident gets a new door code, pays a bill and rates the housekeeper', async ({ page }) => {
  await signIn(page, 'budi')
  const booking = new BookingPage(page)
  await booking.open('RMX20001')
  await expect(booking.homeName).toHaveText('Matahari 8B')

  const code = (await booking.doorCode.textContent()) ?? ''
  await booking.newCodeButton.click()
  await expect(booking.doorCode).not.toHaveText(code)

  await expect(booking.billButtons).toHaveCount(2)
  await booking.billButtons.first().click()
  await new WebPage(page).payButton.click()
  await expect(booking.billButtons).toHaveCount(1)

  await booking.reportButton.click()
  await booking.star(2).click()
  await booking.opinion('late').click()
  await booking.submitReportButton.click()
  await expect(page.getByText('Thank you for providing feedback')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(booking.homeName).toBeVisible()
  await expect(booking.reportButton).toBeHidden()
})

test('a booking can be loaded again after a failure, and gets a bank account for the deposit refund', async ({
  page,
  sandbox,
}) => {
  await signIn(page, 'budi')
  await sandbox.addFault({ path: 'bookings/RMX20003', refuse: 'Not now', times: 1 })
  const booking = new BookingPage(page)
  await booking.open('RMX20003')
  await booking.tryAgainButton.click()
  await booking.accountButton.click()
  await booking.addAccount('BRI', '5550001112')
  await booking.account('5550001112').click()
  await expect(page.getByText('Success set refund bank account')).toBeVisible()
  await expect(booking.account('5550001112')).toBeHidden()
  const choices = await sandbox.findCalls({ method: 'POST', path: 'users/bankAccount/setBankToBooking' })
  expect(choices).toHaveLength(1)
})

test('links in the chat lead to the check-in and the services of the open booking', async ({
  page,
  sandbox,
  origin,
}) => {
  await sandbox.reset({ at: '2027-03-03T10:00' })
  await signIn(page, 'budi')
  const booking = new BookingPage(page)
  await booking.open('RMX20002')
  await expect(booking.timePrompts).toHaveCount(2)
  const chat = new ChatPage(page)
  await booking.press(booking.chatButton, chat.input)
  for (const path of ['rpm/checkin/RMX20002', 'addons']) {
    await sandbox.run({ type: 'chat.write', user: 'budi', message: `${origin}/rumora/${path}` })
  }

  const checkIn = new CheckInPage(page)
  await booking.press(chat.link('rpm/checkin/RMX20002'), checkIn.arrival)
  await checkIn.choose(checkIn.arrival, '15:30')
  await expect(checkIn.arrival).toContainText('15:30')
  await checkIn.backButton.click()
  await booking.press(chat.link('addons'), booking.servicesButton)
  await expect(booking.timePrompts).toHaveCount(1)
  await expect(booking.homeName).not.toBeInViewport()

  await booking.homeName.scrollIntoViewIfNeeded()
  await booking.press(booking.chatButton, chat.input)
  await booking.press(chat.link('addons'), booking.servicesButton)
  await expect(booking.homeName).not.toBeInViewport()
  await expect(booking.servicesButton).toBeInViewport()
})

test('a guest opens the home of a past stay to book it again', async ({ page }) => {
  await signIn(page, 'budi')
  const booking = new BookingPage(page)
  await booking.openPast('RMX10001')
  const name = (await booking.homeName.textContent()) ?? ''
  await booking.bookAgainButton.click()
  await expect(page.getByRole('heading', { name }).filter({ visible: true }).first()).toBeVisible()
})

test('a guest pays for a bid from its page, which then shows the booking', async ({ page }) => {
  await signIn(page, 'citra')
  const booking = new BookingPage(page)
  await booking.open('RMX30005', 'bid')
  await booking.payButton.click()
  const wallet = new WebPage(page)
  await booking.press(booking.words('PAY WITH DANA'), wallet.payButton)
  await wallet.payButton.click()
  await expect(booking.homeName).toHaveText('Sriwijaya 5B')
  await expect(booking.payButton).toBeHidden()
})

test('a guest who buys a home pays an instalment, which is then marked as paid', async ({ page }) => {
  await signIn(page, 'budi')
  const booking = new BookingPage(page)
  await booking.openSale()
  const paid = page.getByText('Paid', { exact: true })
  await expect(paid).toHaveCount(2)
  const bill = new WebPage(page)
  await booking.press(booking.payInstalmentButton, bill.payButton)
  await bill.payButton.click()
  await booking.backButton.click()
  await expect(paid).toHaveCount(3)
})
