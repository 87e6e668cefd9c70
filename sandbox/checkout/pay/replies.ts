import type { Order, Payment } from '../../stays/types'

/** The payment in the record of a bid. `paymentData` depends on the way to pay. */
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
  const page = (way: string) => `${origin}/pay/${way}/${transactionId}`
  switch (paymentType) {
    case 'credit_card':
    case 'installment':
      return { status_code: '201', transaction_status: 'pending', redirect_url: page('card') }
    case 'virtual_account':
      return { va: va && { bank: va.bank, number: va.number }, biller_code: va?.biller_code }
    case 'gopay':
      // The first link is for a code to scan.
      return { actions: [{ url: `${page('gopay')}?qr` }, { url: page('gopay') }] }
    case 'shopeepay':
      return { actions: [{ url: page('shopeepay') }] }
    case 'dana':
      return { checkout_url: page('dana') }
    case 'kredivo':
      return { redirect_url: page('kredivo') }
    default:
      return {}
  }
}

/** What the card gateway says about a transaction. "200" means that it is paid. */
export function cardStatus({ paidAt, refusal }: Payment) {
  if (paidAt !== undefined) return { status_code: '200', channel_response_code: '00' }
  return refusal === undefined
    ? { status_code: '201', transaction_status: 'pending' }
    : { status_code: '202', transaction_status: 'deny', channel_response_code: refusal }
}
