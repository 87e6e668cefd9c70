import { clock } from '../../core/clock'
import { idOf } from '../../core/id'
import { settings } from '../../core/settings'
import type { Order, Payment } from '../../stays/types'

type PaymentTerms = Pick<Payment, 'paymentType' | 'amount'> & Partial<Payment>

/** Creates a payment that the guest has not made yet. */
export function newPayment({ genId, orderId }: Order, { paymentType, ...terms }: PaymentTerms): Payment {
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
    // The amount of a bank transfer is raised by 100 to 999 rupiah, to identify the order.
    amount: terms.amount + (paymentType === 'bank_transfer' ? 100 + (Number(orderId) % 900) : 0),
  }
}

/** Returns the virtual account for paying an order at a bank. */
export const accountAt = (bank: string, { orderId }: Order) => ({
  bank: bank === 'cimb' ? 'cimb niaga' : bank,
  number: `8808${orderId.padStart(10, '0')}`,
  biller_code: bank === 'mandiri' ? '70012' : undefined,
})

/** Whether the payment of an order has begun and can still be made. */
export const isPayable = ({ host, payment }: Pick<Order, 'host' | 'payment'>) =>
  host !== 'refused' && payment !== undefined && payment.paidAt === undefined && clock.now() < payment.dateExpired
