import { expect } from '@playwright/test'

import { PaymentListPage } from '../pages/PaymentListPage'
import { PayPage } from '../pages/PayPage'
import { signIn } from '../signIn'
import { test } from '../test'

test.beforeEach(async ({ page, sandbox }) => {
  await sandbox.reset({ at: '2027-03-03T10:00' })
  await signIn(page, 'ayu')
})

test('a promotion goes with its card, which also pays the deposit', async ({ page, sandbox }) => {
  const way = new PayPage(page)
  await way.choose('credit-card', {
    home: 'sriwijaya-5b',
    stay: 'searchType=daily&nights=2&checkIn=04-03-2027',
    withDeposit: true,
  })
  await expect(way.due).toHaveText('IDR 1,050,000')
  await way.fillCard('5211 1111 1111 1117')
  await expect(way.due).toHaveText('IDR 1,000,000')
  await way.cardNumber.fill('5211 1111 1111 111')
  await expect(way.due).toHaveText('IDR 1,050,000')
  await way.cardNumber.fill('5211 1111 1111 1117')
  await expect(way.due).toHaveText('IDR 1,000,000')

  await way.payNow.click()
  await way.pageButton('Pay').click()
  await way.expectPaidStay(undefined, 'Sriwijaya 5B')
  const [token] = await sandbox.findCalls({ path: 'v2/credit_card_tokens' })
  expect(token?.body).toMatchObject({ amount: 1_000_000 })
  const [checkout] = await sandbox.findCalls({ path: 'payments/checkoutPayment' })
  expect(checkout?.body).toMatchObject({
    payDeposit: 1,
    xenditToken: expect.anything(),
    ccPromoId: expect.anything(),
    transData: { transaction_details: { gross_amount: '1000000' } },
  })
  expect(checkout?.body).not.toHaveProperty('ccMonthlyYearly')
})

test('a card that is declined can try again, under the same order', async ({ page, sandbox }) => {
  const way = new PayPage(page)
  const order = await way.choose('credit-card')
  await way.fillCard()
  await way.payNow.click()
  await way.pageButton('Decline').click()
  await expect(way.alert).toContainText('Card transaction is declined')
  await expect(way.cardNumber).toHaveValue('4811 1111 1111 1114')

  await way.payNow.click()
  await way.pageButton('Pay').click()
  await way.expectPaidStay()
  const checkouts = await sandbox.findCalls({ path: 'payments/checkoutPayment' })
  const details = { order_id: order.replace('RMX', '8') }
  const expected = { transData: { transaction_details: details } }
  expect(checkouts.map(({ body }) => body)).toMatchObject([expected, expected])
})

test('whoever has paid and leaves a silent page of the bank is led on', async ({ page, sandbox }) => {
  const way = new PayPage(page)
  await way.choose('credit-card')
  await way.fillCard('4511 1111 1111 1112')
  await way.payNow.click()
  await way.pageButton('Pay').click()
  await expect(page.frameLocator('iframe').getByText('Thank you')).toBeVisible()
  await way.backButton.click()
  await way.expectPaidStay()
  expect(await sandbox.findCalls({ path: 'payments/checkoutPayment' })).toHaveLength(1)
})

test('whoever leaves the page of the bank too early goes on with the same payment', async ({ page, sandbox }) => {
  const way = new PayPage(page)
  await way.choose('credit-card')
  await way.fillCard('4511 1111 1111 1112')
  await way.payNow.click()
  await expect(way.pageButton('Pay')).toBeVisible()
  await way.backButton.click()
  await way.payNow.click()
  await way.pageButton('Pay').click()
  await page.reload()
  await way.expectPaidStay('')
  expect(await sandbox.findCalls({ path: 'payments/checkoutPayment' })).toHaveLength(1)
})

test('whoever reloads the page of the bank finds it again, and after a refusal another way to pay', async ({
  page,
  sandbox,
}) => {
  const way = new PayPage(page)
  await way.choose('credit-card')
  const due = await way.due.innerText()
  await way.fillCard()
  await way.payNow.click()
  await expect(way.pageButton('Pay')).toBeVisible()
  await page.reload()
  await way.pageButton('Decline').click()
  await expect(way.alert).toContainText('Card transaction is declined')

  await new PaymentListPage(page).way('credit-card').click()
  await expect(way.due).toHaveText(due)
  await way.fillCard()
  await way.payNow.click()
  await way.pageButton('Pay').click()
  await way.expectPaidStay()
  expect(await sandbox.findCalls({ path: 'payments/checkoutPayment' })).toHaveLength(2)
})
