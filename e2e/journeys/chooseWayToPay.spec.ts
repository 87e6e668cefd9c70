import { expect } from '@playwright/test'

import { CouponPage } from '../pages/CouponPage'
import { PaymentListPage } from '../pages/PaymentListPage'
import { UnitPage } from '../pages/UnitPage'
import { signIn } from '../signIn'
import { test } from '../test'

const stay = 'searchType=daily&nights=1&checkIn=10-03-2027'

test.beforeEach(async ({ page, sandbox }) => {
  await sandbox.reset({ at: '2027-03-03T10:00' })
  await signIn(page, 'ayu')
})

test('a coupon and points lower the amount until they are removed', async ({ page }) => {
  const list = new PaymentListPage(page)
  await list.open('kenanga-12a', stay)
  await expect(list.amount).toHaveText('IDR 300,000')
  await expect(list.method('kredivo')).toHaveAccessibleName(/kredivo/)
  await list.removeDiscount.click()
  await expect(list.amount).toHaveText('IDR 800,000')

  await list.spendPoints(400)
  await expect(list.amount).toHaveText('IDR 700,000')
  await list.method('installment').click()
  await expect(page.getByText("can't be used with any type of discount")).toBeVisible()
  await list.answer('OK').click()
  await list.removeDiscount.click()
  await expect(list.amount).toHaveText('IDR 800,000')

  const coupons = new CouponPage(page)
  await list.press(list.useCoupon, coupons.applyButton)
  await coupons.code.fill('HEMAT50')
  await coupons.applyButton.click()
  await expect(list.amount).toHaveText('IDR 750,000')
  await list.removeDiscount.click()
  await expect(list.amount).toHaveText('IDR 800,000')
})

test('a coupon that could not be checked can be tried again', async ({ page, sandbox }) => {
  await sandbox.addFault({ path: 'coupons/getByCode/*', answer: 'drop' })
  const unit = new UnitPage(page)
  await unit.open('kenanga-12a', stay)
  await unit.bookButton.click()
  const question = page.getByRole('alertdialog', { name: 'HEMAT500' })
  await expect(question).toBeVisible()
  await sandbox.removeFaults()
  await question.getByRole('button', { name: 'Try Again' }).click()
  await expect(new PaymentListPage(page).amount).toHaveText('IDR 300,000')
})

test('points that cover the whole price pay for the order', async ({ page, sandbox }) => {
  await page.request.patch('/__sandbox/records/users/ayu', {
    data: { points: [{ point: 4000, type: 'REWARD', dateExpired: 0 }] },
  })
  const list = new PaymentListPage(page)
  await list.open('kenanga-12a', stay)
  await list.removeDiscount.click()
  await list.spendPoints(3200)
  await expect(list.amount).toHaveText('FREE')
  await expect(list.method('credit-card')).toBeHidden()
  await list.payFree.dblclick()
  await expect(list.alert).toContainText('Payment has been succeeded')
  const payments = await sandbox.findCalls({ path: 'payments/checkoutPayment' })
  expect(payments.map(({ body }) => body)).toMatchObject([{ paymentType: 'point', point: 3200 }])
})

test('going back from a payment method returns the focus to it', async ({ page }) => {
  const list = new PaymentListPage(page)
  await list.open('kenanga-12a', stay)
  await list.method('credit-card').press('Enter')
  await expect(page).toHaveTitle('Credit Card')
  await page.goBack()
  await expect(list.method('credit-card')).toBeFocused()
})

test('an offer that has expired in the meantime cannot be paid', async ({ page, sandbox }) => {
  const list = new PaymentListPage(page)
  await list.open('kenanga-12a', stay)
  const order = await list.readCode()
  await sandbox.addFault({ path: 'bids/getForBookNow', answer: 'drop' })
  await list.method('Virtual Account BCA').click()
  await expect(list.alert).toBeVisible()
  await sandbox.removeFaults()

  await sandbox.run({ type: 'bid.refuse', order })
  await list.method('credit-card').click()
  await expect(page.getByText('This offer is already expired')).toBeVisible()
  await list.answer('OK').click()
  await expect(list.amount).toBeVisible()
})

test('an offer that is already booked is not paid again', async ({ page, sandbox }) => {
  const list = new PaymentListPage(page)
  await list.open('kenanga-12a', stay)
  await sandbox.run({ type: 'bid.book', order: await list.readCode() })
  await list.method('Virtual Account BCA').click()
  await expect(list.amount).toBeHidden()
  expect(await sandbox.findCalls({ path: 'payments/checkoutPayment' })).toEqual([])
  expect((await sandbox.findCalls({ path: 'bids/getForBookNow' })).at(-1)?.query).toMatchObject({ detail: 'true' })
})
