import { findOne } from '../core/collection'
import { route, success } from '../core/route'
import { text } from '../core/schema'
import { orderOf, orders } from '../stays/records'
import { bidReply } from '../stays/replies'
import { checkOut, refuseSecondPayment, reportTransfer } from './checkout'
import { checkoutFields, transferFields } from './form'
import { banks, terms } from './records'

route('GET', 'api', 'banks', { key: 'app', 'section?': text }, () => success(banks))

route('GET', 'api', 'globalVariables/getbyCode/:code', { key: 'app' }, ({ params, origin }) =>
  success({ pdfUrl: `${origin}/files/${findOne(terms, { code: params.code }).file}` }),
)

const contractGuest = { guestName: text, guestAddress: text, guestID: text, guestEmail: text }

/** Saves the guest's data for the rental contract. */
route('POST', 'api', 'bids/addGuestInfo/:bidId', { key: 'user', ...contractGuest }, ({ user, params, body }) => {
  const { guestName: name, guestAddress: address, guestID: idNumber, guestEmail: email } = body
  orderOf(user, params.bidId).guest = { name, address, idNumber, email }
  return success({})
})

route('GET', 'api', 'bookings/monthlyContractPDF/:orderId', { key: 'user' }, ({ user, params, origin }) => {
  const { genId } = findOne(orders, { orderId: params.orderId })
  return success({}, { pdf: bidReply(orderOf(user, genId), origin).monthlyContractPDF })
})

route('POST', 'api', 'payments/checkoutPayment', { key: 'user', ...checkoutFields }, ({ user, body, origin }) => {
  const order = orderOf(user, body.bidId)
  refuseSecondPayment(body)
  checkOut(order, user, body)
  const { booking, ...bid } = bidReply(order, origin)
  // Stays that cost nothing are booked at once. The app then needs the id of the booking in `_id`.
  return success({ ...bid, _id: booking?._id ?? bid._id, booking: booking?._id })
})

route(
  'POST',
  'api',
  'bids/confirmUserManualPayment/:bidId',
  { key: 'user', ...transferFields },
  ({ user, params, body, origin }) => {
    const order = orderOf(user, params.bidId)
    reportTransfer(order, user, body)
    return success(bidReply(order, origin))
  },
)
