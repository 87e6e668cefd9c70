/** @jest-environment node */
import { ask, useSandbox } from '../core/testing'
import { paymentPage } from './paymentPage'

const bill = { title: 'Cleaning', amount: 200_000, isPaid: false, pay: () => (bill.isPaid = true) }

paymentPage('payment/test/:id', id => (id === 'known' ? bill : undefined))
useSandbox()

test('A bill can be paid once, and an unknown one not at all', async () => {
  expect((await ask('GET', 'rumora//payment/test/known?fromApp=true')).body).toContain('Rp 200.000')
  expect(await ask('POST', 'rumora/payment/test/known')).toMatchObject({ status: 200 })
  expect(bill.isPaid).toBe(true)
  expect(await ask('POST', 'rumora/payment/test/known')).toMatchObject({ status: 409 })
  expect(await ask('POST', 'rumora/payment/test/unknown')).toMatchObject({ status: 409 })
})
