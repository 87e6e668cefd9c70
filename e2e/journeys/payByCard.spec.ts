import { expect } from '@playwright/test'

import { PaymentListPage } from '../pages/PaymentListPage'
import { PayPage } from '../pages/PayPage'
import { signIn } from '../signIn'
import { test } from '../test'

test.beforeEach(async ({ page, sandbox }) => {
  await sandbox.reset({ at: '2027-03-03T10:00' })
  await signIn(page, 'ayu')
})

test('a card promotion only applies to its own cards, and the deposit is charged too', async ({ page, sandbox }) => {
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

test('a guest whose card was declined pays for the same order again', async ({ page, sandbox }) => {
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

test("a guest who has paid and closes the bank's page sees the stay", async ({ page, sandbox }) => {
  const payment = new PayPage(page)
  await payment.choose('credit-card')
  await payment.payAndCloseBankPage()
  await payment.expectPaidStay()
  expect(await sandbox.findCalls({ path: 'payments/checkoutPayment' })).toHaveLength(1)
})

test("a guest who closes the bank's page before paying can continue the same payment", async ({ page, sandbox }) => {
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

test("the bank's page reopens after a reload, and a declined guest can choose another payment method", async ({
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

  await new PaymentListPage(page).method('credit-card').click()
  await expect(payment.due).toHaveText(due)
  await payment.fillCard()
  await payment.payNow.click()
  await payment.pageButton('Pay').click()
  await payment.expectPaidStay()
  expect(await sandbox.findCalls({ path: 'payments/checkoutPayment' })).toHaveLength(2)
})

test('a guest who corrects the card after a lost response pays with the new card', async ({ page, sandbox }) => {
  const payment = new PayPage(page)
  const order = await payment.choose('credit-card')
  await payment.fillCard()
  await payment.loseCheckout(sandbox)
  await payment.payAndCloseBankPage()
  await payment.expectPaidStay()
  const record = await page.request.get(`/__sandbox/records/orders/${order}`)
  expect(await record.json()).toMatchObject({ payment: { card: '451111-1112' } })
})
