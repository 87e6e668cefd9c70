import type { Order, Payment } from '../../stays/types'

/** A payment as it stands in its bid, with what the way to pay needs. */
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
      // Its first link is a code to scan.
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

/** What the card gateway says of a transaction; "200" is paid. */
export function cardStatus({ paidAt, refusal }: Payment) {
  if (paidAt !== undefined) return { status_code: '200', channel_response_code: '00' }
  return refusal === undefined
    ? { status_code: '201', transaction_status: 'pending' }
    : { status_code: '202', transaction_status: 'deny', channel_response_code: refusal }
}
