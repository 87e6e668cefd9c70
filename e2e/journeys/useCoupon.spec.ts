import { expect } from '@playwright/test'

import { AccountPage } from '../pages/AccountPage'
import { CouponPage } from '../pages/CouponPage'
import { GuestInfoPage } from '../pages/GuestInfoPage'
import { UnitPage } from '../pages/UnitPage'
import { test } from '../test'

test('a guest reads the terms of a coupon, and uses it to lower the price', async ({ page, sandbox }) => {
  await sandbox.reset({ at: '2027-03-03T10:00' })
  const unit = new UnitPage(page)
  await unit.open('kenanga-12a', 'searchType=daily&nights=2&checkIn=10-03-2027')
  await unit.removeCoupon.click()
  await expect(unit.removeCoupon).toBeHidden()
  const before = await unit.readAmount()

  await sandbox.addFault({ path: 'coupons/readyToUseList', times: 1, refuse: 'Too many guests today' })
  const tryAgain = page.getByRole('button', { name: 'Try Again' })
  const account = new AccountPage(page)
  await unit.press(unit.useCoupon, account.email)
  await account.logIn('ayu@example.com', 'rahasia123')
  await tryAgain.click()
  const coupons = new CouponPage(page)
  await coupons.terms('HEMAT50').click()
  await expect(page.getByText('Promo valid until 15 Mar 2027')).toBeVisible()
  await page.keyboard.press('Escape')

  await coupons.code.fill('HEMTA50')
  await coupons.applyButton.click()
  await expect(page.getByText("Coupon doesn't exist")).toBeVisible()
  await coupons.useButton('HEMAT50').click()
  await expect(unit.removeCoupon).toBeVisible()
  expect(before - (await unit.readAmount())).toBe(50_000)
})

test('the price stays the same in the checkout, before and after signing in', async ({ page, sandbox }) => {
  await sandbox.reset({ at: '2027-03-03T10:00' })
  const unit = new UnitPage(page)
  await unit.open('kenanga-12a', 'searchType=daily&nights=2&checkIn=10-03-2027')
  const amount = await unit.readAmount()
  await unit.bookButton.click()
  await expect(unit.amount(amount)).toBeVisible()

  const form = new GuestInfoPage(page)
  const account = new AccountPage(page)
  await account.button('LOG IN').click()
  await account.logIn('ayu@example.com', 'rahasia123')
  await expect(form.continueButton).toBeVisible()
  await expect(unit.amount(amount)).toBeVisible()
})
