import { expect } from '@playwright/test'

import { BookingPage } from '../pages/BookingPage'
import { ChatPage } from '../pages/ChatPage'
import { PayPage } from '../pages/PayPage'
import { UnitPage } from '../pages/UnitPage'
import { signIn } from '../signIn'
import { test } from '../test'

test.beforeEach(({ sandbox }) => sandbox.reset({ at: '2027-03-03T10:00' }))

test('a stay that begins when the last one ends is booked as an extension, by the day and by the month', async ({
  page,
  sandbox,
}) => {
  await signIn(page, 'budi')
  const unit = new UnitPage(page)
  await unit.open('matahari-8b', 'searchType=daily&nights=5&checkIn=13-05-2027')
  await expect(unit.bookButton).toHaveText('EXTEND')
  await expect(unit.dates).toContainText('13 May 2027 - 18 May 2027')
  await expect(unit.extendInfo).toBeHidden()
  await unit.tab('monthly').click()
  await expect(unit.dates).toContainText('13 May 2027 - 13 Jun 2027')
  await expect(unit.bookButton).toHaveText('EXTEND')
  expect(await sandbox.findCalls({ path: 'hotels/getBookingForExtend' })).toHaveLength(1)

  await unit.choosePlan(1)
  await unit.bookButton.click()
  await expect(unit.bookButton).toBeHidden()
  const [bid] = await sandbox.findCalls({ path: 'bids' })
  expect(bid?.body).toMatchObject({ isExtension: true, formattedCheckinDate: '20270513' })
  expect(bid?.body?.parentBookingId).toBeTruthy()
})

test('a guest who extends a stay can check whether the payment has arrived', async ({ page, sandbox }) => {
  await page.request.patch('/__sandbox/records/users/budi', { data: { haveUpdateName: true } })
  await signIn(page, 'budi')
  const payment = new PayPage(page)
  const stay = 'searchType=daily&nights=5&checkIn=13-05-2027'
  const order = await payment.choose('Virtual Account BCA', { home: 'matahari-8b', stay })
  await payment.payNow.click()
  const notPaid = page.getByText("We haven't received your payment")
  await payment.press(payment.confirmButton, notPaid)
  await payment.answer('OK').click()
  await sandbox.run({ type: 'payment.pay', order })
  // When the user returns to the app, the page checks for the payment by itself.
  await payment.leaveAndReturn()
  await payment.expectPaidStay(undefined, 'Matahari 8B')
})

test('a guest moves a new stay to the end of the current one', async ({ page }) => {
  await signIn(page, 'budi')
  const unit = new UnitPage(page)
  await unit.open('matahari-8b', 'searchType=daily&nights=2&checkIn=20-04-2027')
  await expect(unit.extendInfo).toContainText('13/05/2027')
  await expect(unit.bookButton).toHaveText('BOOK')
  await unit.extendButton.click()
  await expect(unit.dates).toContainText('13 May 2027 - 15 May 2027')
  await expect(unit.bookButton).toHaveText('EXTEND')
})

test('a guest with several stays chooses the one to extend', async ({ page }) => {
  await signIn(page, 'joko')
  const unit = new UnitPage(page)
  await unit.open('matahari-8b', 'searchType=daily&nights=2&checkIn=10-03-2027')
  await expect(unit.extendInfo).toContainText('more than 1 booking')
  await unit.press(unit.extendButton, unit.booking('840002'))
  await unit.booking('840002').click()
  await expect(unit.dates).toContainText('23 Mar 2027 - 25 Mar 2027')
  await expect(unit.bookButton).toHaveText('EXTEND')
})

test('a booking can be extended by a month, even if the backend does not list it as extendable', async ({
  page,
  sandbox,
}) => {
  await signIn(page, 'budi')
  await sandbox.addFault({ path: 'hotels/getBookingForExtend', refuse: 'Not now' })
  const booking = new BookingPage(page)
  await booking.open('RMX20001')
  await booking.extendButton.click()
  const unit = new UnitPage(page)
  await unit.openFromHome()
  await expect(unit.dates).toContainText('13 May 2027 - 13 Jun 2027')
  await expect(unit.bookButton).toHaveText('EXTEND')
})

test('looking at another stay does not change the unit that is being booked', async ({ page, sandbox, origin }) => {
  await signIn(page, 'budi')
  const unit = new UnitPage(page)
  await unit.open('sriwijaya-5b', 'searchType=daily&nights=2&checkIn=10-03-2027')
  await sandbox.run({ type: 'chat.write', user: 'budi', message: `${origin}/rumora/addons` })
  const chat = new ChatPage(page)
  const booking = new BookingPage(page)
  await unit.press(page.getByRole('alert'), chat.link('addons'))
  await chat.press(chat.link('addons'), booking.extendButton)
  await expect(booking.extendButton).toBeEnabled()

  await booking.backButton.click()
  await chat.close()
  await expect(unit.dates).toContainText('10 Mar 2027 - 12 Mar 2027')
  await unit.bookButton.click()
  await expect(unit.bookButton).toBeHidden()
  const [bid] = await sandbox.findCalls({ path: 'bids' })
  expect(bid?.body).toMatchObject({ formattedCheckinDate: '20270310', formattedCheckoutDate: '20270312' })
  await expect(unit.words('Sriwijaya 5B')).toBeVisible()
})
