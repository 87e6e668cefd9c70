import { countStatusRequest } from '../checkout/pay/changes'
import { day } from '../core/clock'
import { findOne } from '../core/collection'
import { refusal, route, success } from '../core/route'
import { count, oneOf, text } from '../core/schema'
import './duringStayRoutes'
import './events'
import { instalmentSaleEntry, instalmentSaleReply, instalmentSales } from './instalmentSales'
import { orderOf, orders } from './records'
import { activeEntry, bidReply, bookingReply, historyEntry } from './replies'
import { activeOrders, pageOf, pastOrders } from './rules'

route('GET', 'api', 'bids/:id', { key: 'user' }, ({ user, params, origin }) =>
  success(bidReply(orderOf(user, params.id), origin)),
)

/** Returns a bid. The app repeats this request until the bid is paid. */
route('GET', 'api', 'bids/checkBooking', { key: 'user', bidGenId: text }, ({ user, query, origin }) => {
  const order = orderOf(user, query.bidGenId)
  countStatusRequest(order)
  return success(bidReply(order, origin))
})

route('GET', 'api', 'bookings/:id', { key: 'user' }, ({ user, params, origin }) => {
  const order = orderOf(user, params.id)
  return order.bookedAt === undefined ? refusal('This is no booking yet') : success(bookingReply(order, origin))
})

const list = { type: oneOf('newActive', 'history'), page: count }

/**
 * Returns the user's past stays or current orders. The response for current orders also contains the homes that the
 * user buys in instalments.
 */
route('GET', 'api', 'bookings/userBookingList', { key: 'user', ...list }, ({ user, query, now, origin }) => {
  const { genId } = user
  if (query.type === 'history') {
    const past = pastOrders(orders, genId, day(0))
    const entries = pageOf(past, query.page).map(order => historyEntry(order, origin))
    return success(entries, { dataCount: past.length })
  }
  const running = activeOrders(orders, genId, day(0), now)
  const entries = pageOf(running, query.page).map(order => activeEntry(order, origin))
  const installmentSales = instalmentSales.filter(sale => sale.user === genId).map(instalmentSaleEntry)
  return success(entries, { dataCount: running.length, installmentSales })
})

/** Returns the user's current stay. If there are several, returns the one that began last. */
route('GET', 'api', 'bookings/getLatestActiveBooking', { key: 'user' }, ({ user, now, origin }) => {
  const begun = activeOrders(orders, user.genId, day(0), now).filter(
    ({ bookedAt, checkin }) => bookedAt !== undefined && checkin <= day(0),
  )
  const latest = begun.at(-1)
  return latest ? success(activeEntry(latest, origin)) : refusal('You have no running booking')
})

route('GET', 'api', 'installmentSales/:id', { key: 'user' }, ({ user, params }) =>
  success(instalmentSaleReply(findOne(instalmentSales, { _id: params.id, user: user.genId }))),
)
