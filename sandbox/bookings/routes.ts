import { text } from '../core/form'
import { route, success } from '../core/route'
import { lookForMoney } from '../payment/changes'
import './events'
import { orderOf } from './records'
import { bidReply } from './replies'
// Open end: the calls of the service screens, until which nothing else brings these records.
import '../services/records'
import './sales'

/** Whether a payment has come. Each look brings it nearer. */
route('GET', 'api', 'bids/checkBooking', { key: 'user', bidGenId: text }, ({ user, query, origin }) => {
  const order = orderOf(user, query.bidGenId)
  lookForMoney(order)
  return success(bidReply(order, origin))
})
