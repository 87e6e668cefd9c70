import { clock } from '../../core/clock'
import { event } from '../../core/events'
import { codeIn, flag, number, record, text, InvalidValue } from '../../core/schema'
import type { Order } from '../../stays/types'
import { pay, refusePayment } from './changes'
import { isPayable } from './payment'

const order = codeIn<Order>('orders')

/** Returns the open payment of an order. Throws if there is nothing to pay. */
function openPayment(order: Order) {
  if (order.payment && isPayable(order)) return order.payment
  throw new InvalidValue(`${order.genId} has nothing to pay`)
}

event('payment.deadline', record({ order, in: number }), ({ order, in: rest }) => {
  if (order.payment?.paidAt !== undefined || !order.payment) throw new InvalidValue(`${order.genId} has nothing to pay`)
  order.payment.dateExpired = clock.now() + rest
})

event('payment.pay', record({ order, 'book?': flag }), ({ order, book = true }) =>
  pay(order, openPayment(order), !book),
)

event('payment.refuse', record({ order, 'code?': text }), ({ order, code = '05' }) =>
  refusePayment(openPayment(order), code),
)
