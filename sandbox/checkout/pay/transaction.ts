import { Missing } from '../../core/collection'
import { orders } from '../../stays/records'
import type { Payment } from '../../stays/types'

/** Finds a payment by the id of its transaction. With `paymentType` it only finds one that is made in this way. */
export function transactionWith(id: string, paymentType?: Payment['paymentType']) {
  const order = orders.find(({ payment }) => payment?.transactionId === id)
  if (order?.payment && order.payment.paymentType === (paymentType ?? order.payment.paymentType)) {
    return { order, payment: order.payment }
  }
  throw new Missing(`transaction ${id}`)
}
