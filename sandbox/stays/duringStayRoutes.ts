import { billWith, depositBill, instalmentBill } from '../checkout/pay/bills'
import { findOne } from '../core/collection'
import { localised } from '../core/language'
import { refusal, route, success } from '../core/route'
import { flag, listOf, number, oneOf, record, text } from '../core/schema'
import { keepUpload } from '../files/uploads'
import { paymentPage } from '../website/paymentPage'
import { addBooking, changeDoorCode, checkIn } from './changes'
import { orderOf, orders, orderWith } from './records'
import { checkinDetail } from './replies'
import { charges } from './services/records'
import { billReply } from './services/replies'
import { staff, staffReply } from './staff'

route('GET', 'api', 'rpm/getForDepositPayment/:code', { key: 'user' }, ({ user, params }) =>
  success(checkinDetail(orderOf(user, params.code))),
)

const guestInfo = { 'rpmCheckinTime?': text, 'rpmCheckoutTime?': text, 'idPhoto?': text }

/** Saves the guest's arrival time, departure time or identity card. Each call contains only one of them. */
route('POST', 'api', 'rpm/insertGuestInfo/:code', { key: 'app', ...guestInfo }, ({ params, body, origin }) => {
  const order = orderWith(params.code)
  if (body.rpmCheckinTime) order.checkinTime = body.rpmCheckinTime
  if (body.rpmCheckoutTime) order.checkoutTime = body.rpmCheckoutTime
  if (body.idPhoto) order.idPhoto = keepUpload(origin, body.idPhoto)
  return success({})
})

route('POST', 'api', 'rpm/checkin/:code', { key: 'app' }, ({ params }) => {
  checkIn(orderWith(params.code))
  return success({})
})

/** Creates a new door code for the guest. */
route('GET', 'api', 'rpm/resendKeyCode/:id', { key: 'app' }, ({ params }) => {
  const order = orderWith(params.id)
  if (!order.checkedIn)
    return refusal(
      localised('You can get a door code once you have checked in', 'Kode pintu tersedia setelah Anda check-in'),
    )
  changeDoorCode(order)
  return success({})
})

route(
  'POST',
  'api',
  'rpm/checkInventoryHK/:code',
  { key: 'user', status: oneOf('yes', 'no') },
  ({ user, params, body }) => {
    orderOf(user, params.code).inventoryAnswer = body.status
    return success({})
  },
)

/** Returns the deposits of a booking. The response has the field `success` instead of `status`. */
route(
  'GET',
  'api',
  'rpm/getDepositByBookingIdForBookingDetail/:id',
  { key: 'user', 'type?': oneOf('refund') },
  ({ user, params }) => ({ success: true, data: orderOf(user, params.id).deposits }),
)

const refundAccount = { bookingId: text, accountId: text }

route('POST', 'api', 'users/bankAccount/setBankToBooking', { key: 'user', ...refundAccount }, ({ user, body }) => {
  const { _id } = findOne(user.listBankAccount, { _id: body.accountId })
  orderOf(user, body.bookingId).refundAccount = _id
  return success({})
})

const credentials = { bookingGenId: text, bookingToken: text }

route('POST', 'api', 'bookings/addBooking', { key: 'user', ...credentials }, ({ user, body }) => {
  const order = orders.find(({ genId }) => genId === body.bookingGenId)
  addBooking(order, body.bookingToken, user.genId)
  return success({})
})

route('GET', 'api', 'bookings/getOpsData/:code', { key: 'user' }, ({ user, params, origin }) => {
  const { staff: opsId } = orderOf(user, params.code)
  return success(opsId === undefined ? {} : staffReply(findOne(staff, { opsId }), origin))
})

route('GET', 'api', 'bookings/bookingBill/:id', { key: 'user' }, ({ user, params }) => {
  const { genId } = orderOf(user, params.id)
  return success(charges.filter(({ order, kind, paid }) => order === genId && kind === 'bill' && !paid).map(billReply))
})

const ticked = listOf(record({ value: text, checked: flag }))

route(
  'POST',
  'api',
  'bookings/submitReport/:code',
  { key: 'user', reports: ticked, complaint: text },
  ({ user, params, body: { reports, complaint } }) => {
    if (!complaint && !reports.some(({ checked }) => checked)) {
      return { ...refusal('Please tell us what happened'), insufficientData: true }
    }
    orderOf(user, params.code).report = { reports, complaint }
    return success({})
  },
)

const review = { reviews: ticked, suggestion: text, rating: number }

route('POST', 'api', 'bookings/submitReview/:code', { key: 'user', ...review }, ({ user, params, body }) => {
  const { reviews, suggestion, rating } = body
  orderOf(user, params.code).review = { reviews, suggestion, rating }
  return success({})
})

paymentPage('payment/rpm/:id', billWith)
paymentPage('payment/deposit/:id', depositBill)
paymentPage('miscPayment/:id', instalmentBill)
