import { expect } from '@playwright/test'

import { PaymentListPage } from '../pages/PaymentListPage'
import { PayPage } from '../pages/PayPage'
import { signIn } from '../signIn'
import { test } from '../test'

test.beforeEach(async ({ page, sandbox }) => {
  await sandbox.reset({ at: '2027-03-03T10:00' })
  await signIn(page, 'ayu')
})

test('a promotion only counts for its own cards, and a card also pays the deposit', async ({ page, sandbox }) => {
  const payment = new PayPage(page)
  await payment.choose('credit-card', {
    home: 'sriwijaya-5b',
    stay: 'searchType=daily&nights=2&checkIn=04-03-2027',
    withDeposit: true,
  })
  await expect(payment.due).toHaveText('IDR 1,050,000')
  await payment.fillCard('5211 1111 1111 1117')
  await expect(payment.due).toHaveText('IDR 1,000,000')
  await payment.cardNumber.fill('5211 1111 1111 111')
  await expect(payment.due).toHaveText('IDR 1,050,000')
  await payment.cardNumber.fill('5211 1111 1111 1117')
  await expect(payment.due).toHaveText('IDR 1,000,000')

  await payment.payNow.click()
  await payment.pageButton('Pay').click()
  await payment.expectPaidStay(undefined, 'Sriwijaya 5B')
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

test('a guest tries again with a declined card, under the same order', async ({ page, sandbox }) => {
  const payment = new PayPage(page)
  const order = await payment.choose('credit-card')
  await payment.fillCard()
  await payment.payNow.click()
  await payment.pageButton('Decline').click()
  await expect(payment.alert).toContainText('Card transaction is declined')
  await expect(payment.cardNumber).toHaveValue('4811 1111 1111 1114')

  await payment.payNow.click()
  await payment.pageButton('Pay').click()
  await payment.expectPaidStay()
  const checkouts = await sandbox.findCalls({ path: 'payments/checkoutPayment' })
  const details = { order_id: order.replace('RMX', '8') }
  const expected = { transData: { transaction_details: details } }
  expect(checkouts.map(({ body }) => body)).toMatchObject([expected, expected])
})

test('a guest who has paid and leaves the page of the bank comes to the stay', async ({ page, sandbox }) => {
  const payment = new PayPage(page)
  await payment.choose('credit-card')
  await payment.fillCard('4511 1111 1111 1112')
  await payment.payNow.click()
  await payment.pageButton('Pay').click()
  await expect(page.frameLocator('iframe').getByText('Thank you')).toBeVisible()
  await payment.backButton.click()
  await payment.expectPaidStay()
  expect(await sandbox.findCalls({ path: 'payments/checkoutPayment' })).toHaveLength(1)
})

test('a guest who leaves the page of the bank before paying goes on with the same payment', async ({
  page,
  sandbox,
}) => {
  const payment = new PayPage(page)
  await payment.choose('credit-card')
  await payment.fillCard('4511 1111 1111 1112')
  await payment.payNow.click()
  await expect(payment.pageButton('Pay')).toBeVisible()
  await payment.backButton.click()
  await payment.payNow.click()
  await payment.pageButton('Pay').click()
  await page.reload()
  await payment.expectPaidStay('')
  expect(await sandbox.findCalls({ path: 'payments/checkoutPayment' })).toHaveLength(1)
})

test('the page of the bank outlasts a reload, and after a refusal the guest can pay in another way', async ({
  page,
  sandbox,
}) => {
  const payment = new PayPage(page)
  await payment.choose('credit-card')
  const due = await payment.due.innerText()
  await payment.fillCard()
  await payment.payNow.click()
  await expect(payment.pageButton('Pay')).toBeVisible()
  await page.reload()
  await payment.pageButton('Decline').click()
  await expect(payment.alert).toContainText('Card transaction is declined')

  await new PaymentListPage(page).way('credit-card').click()
  await expect(payment.due).toHaveText(due)
  await payment.fillCard()
  await payment.payNow.click()
  await payment.pageButton('Pay').click()
  await payment.expectPaidStay()
  expect(await sandbox.findCalls({ path: 'payments/checkoutPayment' })).toHaveLength(2)
})
