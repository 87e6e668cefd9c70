import type { Order, Payment } from '../../stays/types'
import { wallets } from './records'

/** Returns the payment of an order. The fields of `paymentData` depend on the payment method. */
export function paymentReply({ payment, bidId, bookingId, bookedAt, orderId }: Order, origin: string) {
  if (!payment) return undefined
  const { status, amount, realAmount, paymentType, bank = '', ccPromo, points, coupons } = payment
  return {
    status,
    amount,
    realAmount,
    paymentType,
    bank,
    bid: bidId,
    booking: bookedAt === undefined ? undefined : bookingId,
    orderId,
    ccPromo,
    points,
    coupons,
    paymentData: {
      transaction_id: payment.transactionId,
      dateExpired: payment.dateExpired,
      fee: payment.fee,
      ...gatewayPart(payment, origin),
    },
  }
}

function gatewayPart({ paymentType, transactionId, va }: Payment, origin: string) {
  const page = (method: string) => `${origin}/pay/${method}/${transactionId}`
  switch (paymentType) {
    case 'credit_card':
    case 'installment':
      return { status_code: '201', transaction_status: 'pending', redirect_url: page('card') }
    case 'virtual_account':
      return { va: va && { bank: va.bank, number: va.number }, biller_code: va?.biller_code }
    default:
      return wallets.find(({ type }) => type === paymentType)?.linkTo(page(paymentType))
  }
}

/**
 * Returns the status of a card payment in the format of the payment gateway. "200" means that the payment has
 * succeeded.
 */
export function cardStatus({ paidAt, refusal }: Payment) {
  if (paidAt !== undefined) return { status_code: '200', channel_response_code: '00' }
  return refusal === undefined
    ? { status_code: '201', transaction_status: 'pending' }
    : { status_code: '202', transaction_status: 'deny', channel_response_code: refusal }
}
