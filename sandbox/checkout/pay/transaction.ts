import { Missing } from '../../core/collection'
import { orders } from '../../stays/records'
import type { Payment } from '../../stays/types'

/**
 * Returns the payment with this transaction id, and its order. If `paymentType` is given, the payment must have that
 * type.
 */
export function transactionWith(id: string, paymentType?: Payment['paymentType']) {
  const order = orders.find(({ payment }) => payment?.transactionId === id)
  if (order?.payment && order.payment.paymentType === (paymentType ?? order.payment.paymentType)) {
    return { order, payment: order.payment }
  }
  throw new Missing(`transaction ${id}`)
}
