import { clock } from '../../core/clock'
import { idOf } from '../../core/id'
import { settings } from '../../core/settings'
import type { Order, Payment } from '../../stays/types'

type Terms = Pick<Payment, 'paymentType' | 'amount'> & Partial<Payment>

/** A payment as it begins, with what the guest needs to make it. */
export function newPayment({ genId, orderId }: Order, { paymentType, ...terms }: Terms): Payment {
  const now = clock.now()
  return {
    status: 'pending',
    paymentType,
    dateExpired: now + settings.paymentWindow,
    pendingReads: 0,
    deposit: 0,
    realAmount: 0,
    fee: 0,
    coupons: [],
    points: [],
    transactionId: idOf('transactions', `${genId} ${now}`),
    ...terms,
    // The last digits of a manual transfer tell whose it is.
    amount: terms.amount + (paymentType === 'bank_transfer' ? 100 + (Number(orderId) % 900) : 0),
  }
}

/** The virtual account of an order at a bank, which goes by a longer name there. */
export const accountAt = (bank: string, { orderId }: Order) => ({
  bank: bank === 'cimb' ? 'cimb niaga' : bank,
  number: `8808${orderId.padStart(10, '0')}`,
  biller_code: bank === 'mandiri' ? '70012' : undefined,
})

/** Whether an order can still be paid. */
export const isPayable = ({ host, payment }: Pick<Order, 'host' | 'payment'>, now: number) =>
  host !== 'refused' && payment?.paidAt === undefined && payment !== undefined && now < payment.dateExpired
