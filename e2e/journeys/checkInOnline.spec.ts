import { expect } from '@playwright/test'

import { BookingsPage } from '../pages/BookingsPage'
import { CheckInPage } from '../pages/CheckInPage'
import { WebPage } from '../pages/WebPage'
import { signIn } from '../signIn'
import { test } from '../test'

test('a guest checks in online with times, identity card and deposit, and gets a door code', async ({
  page,
  sandbox,
}) => {
  await sandbox.reset({ at: '2027-03-03T10:00' })
  await signIn(page, 'budi')
  const bookings = new BookingsPage(page)
  await bookings.open()
  await bookings.scrollTo(bookings.button('RMX20002', 'check-in'))
  await bookings.button('RMX20002', 'check-in').click()

  const checkIn = new CheckInPage(page)
  await checkIn.acceptButton.click()
  await expect(page.getByText('ID Card photo must be uploaded')).toBeVisible()
  expect(await sandbox.findCalls({ path: 'rpm/checkin/*' })).toEqual([])

  await checkIn.choose(checkIn.arrival, '15:30')
  await expect(checkIn.arrival).toContainText('15:30')
  await checkIn.choose(checkIn.departure, '11:00')
  await expect(checkIn.departure).toContainText('11:00')
  await checkIn.addPhoto()
  await expect(checkIn.idCard).toContainText('Tap photo to replace')
  await checkIn.addPhoto(Buffer.from('no photo'))
  await expect(checkIn.alert).toContainText('This photo cannot be read')
  const saved = await sandbox.findCalls({ path: 'rpm/insertGuestInfo/*' })
  expect(saved.map(({ body }) => Object.keys(body ?? {}).filter(name => name !== 'key'))).toEqual([
    ['rpmCheckinTime'],
    ['rpmCheckoutTime'],
    ['idPhoto'],
  ])

  await checkIn.payDeposit.click()
  const web = new WebPage(page)
  await web.payButton.click()
  await web.backButton.click()
  await expect(page.getByText('Paid', { exact: true })).toBeVisible()

  await sandbox.addFault({ path: 'rpm/checkin/*', times: 1, refuse: 'The room is being cleaned' })
  await checkIn.acceptButton.click()
  await expect(checkIn.alert).toContainText('The room is being cleaned')
  await checkIn.acceptButton.click()
  await expect(checkIn.acceptButton).toHaveText('SAVED')

  await page.reload()
  await expect(checkIn.acceptButton).toHaveText('SAVED')
  await checkIn.backButton.click()
  await expect(bookings.button('RMX20002', 'door-code')).toBeAttached()
})
