/*
 * Registers the calls by which the app reads and books visits, buys services and follows repairs.
 * Importing the module is enough, as each `route` call runs at load time. The handlers find the
 * stay, leave the rules to `changes.ts` and shape the answer with `replies.ts`. Bookings change
 * the stay in place, so later calls see them.
 */
import type { User } from '../../account/records'
import { findOne } from '../../core/collection'
import { route, success } from '../../core/route'
import { anything, count, date, listOf, oneOf, record, text, type Schema } from '../../core/schema'
import { propertyCalled } from '../../property/records'
import { orderOf } from '../records'
import { visitKinds, type VisitKind, type VisitRequest } from './care'
import { buyService, requestVisit, slotsOn, stayWith } from './changes'
import { services, workOrders } from './records'
import { miteOffers, scheduleReply, visitReply, workOrderReply } from './replies'
import type { WorkOrder } from './types'

/** Returns the stay with this reservation. Throws if it belongs to another user. */
function stayOf(user: User, reservation: string) {
  // Called only for its check of the user. The order itself comes from `stayWith`, which also
  // makes sure that it has services.
  orderOf(user, reservation)
  return stayWith(reservation)
}

route('GET', 'api', 'rpm/getCleaningCount/:reservation', { key: 'app' }, ({ params, origin }) => {
  const stay = stayWith(params.reservation)
  // `points` are the visits still to be booked, `used` those already spent.
  const { points, used, visits } = stay.care.cleaning
  const listSchedule = visits.map(visit => visitReply(visit, stay, origin))
  return success(points, { listSchedule, cleaningCountUsed: used })
})

route(
  'GET',
  'api',
  'rpm/getCuciACCount/:reservation',
  { key: 'app', hotelGenId: text },
  ({ params, origin, language }) => {
    const stay = stayWith(params.reservation)
    // Points count air conditioners rather than visits here, while `units` lists the ones in the
    // home.
    const { points, used, visits, units } = stay.care.ac
    const listSchedule = visits.map(visit => visitReply(visit, stay, origin))
    const dataAC = units.map(({ id, place }) => ({ id, unit_location: place[language] }))
    return success(points, { listSchedule, cuciACCountUsed: used, totalAC: units.length, dataAC })
  },
)

const ofStay = { hotelId: text, rpmReservationId: text }

route('GET', 'api', 'rpm/getTungauServicesAndSchedule', { key: 'user', ...ofStay }, ({ user, query, origin }) => {
  const stay = stayOf(user, query.rpmReservationId)
  return success({
    items: miteOffers(stay.care, findOne(services, { code: 'mites' })),
    schedule: stay.care.miteVisits.map(visit => visitReply(visit, stay, origin)),
  })
})

route('GET', 'api', 'rpm/getAdditionalServicesSchedule/:reservation', { key: 'user' }, ({ user, params, origin }) =>
  success(scheduleReply(stayOf(user, params.reservation), origin)),
)

/** The calls that return the free times of a day. */
const slotCalls: Record<VisitKind, string> = {
  cleaning: 'getAvailableTimeByDate',
  ac: 'getAvailableServiceACTimeByDate',
  mites: 'getAvailableTungauTimeByDate',
}

// `slotCalls` is typed by `VisitKind`, so a new kind does not compile until its call has a name.
visitKinds.forEach(kind =>
  route('GET', 'api', `rpm/${slotCalls[kind]}`, { key: 'app', scheduleDate: date, hotelGenId: text }, ({ query }) => {
    // Orders refer to a property by `_id`, so the id in the query has to be translated first. The
    // slots take in the visits of all orders of the property, but only those of the same kind: an
    // AC visit at 10:00 leaves 10:00 free for cleaning.
    const { _id } = propertyCalled(query.hotelGenId)
    return success(slotsOn(query.scheduleDate, kind, _id).map(time => ({ cleaning_time: time })))
  }),
)

/** Accepts a day and a time such as "2027-03-03 10:00". */
const moment: Schema<Pick<VisitRequest, 'day' | 'time'>> = (value, name) => {
  // "2027-03-03 10:00" becomes the day "20270303" and the time "10:00". The time is not checked
  // against the slots here, as `requestVisit` refuses one that is not free, such as "11:00".
  const [day = '', time = ''] = text(value, name).split(' ')
  return { day: date(day.replaceAll('-', ''), name), time }
}

route(
  'POST',
  'api',
  'rpm/handleSetCleaningSchedule/:reservation',
  { key: 'app', scheduleTime: moment },
  ({ params, body, origin }) => {
    const stay = stayWith(params.reservation)
    requestVisit(stay, { kind: 'cleaning', ...body.scheduleTime })
    // Read after the booking, because `points` is copied as a number and would otherwise still
    // include the visit just booked.
    const { points, visits } = stay.care.cleaning
    return success(points, { listSchedule: visits.map(visit => visitReply(visit, stay, origin)) })
  },
)

const roomType = oneOf('1BR', '2BR', '3BR')

route(
  'POST',
  'api',
  'rpm/setTungauSchedule/:reservation',
  { key: 'app', scheduleTime: moment, roomType },
  ({ params, body }) => {
    // Uses up one treatment of exactly this room type. Treatments left for another size do not
    // count.
    requestVisit(stayWith(params.reservation), { kind: 'mites', roomType: body.roomType, ...body.scheduleTime })
    return success({})
  },
)

const units = { startValidDate: text, endValidDate: text, foRoomsACId: listOf(text), totalACRequested: count }

route(
  'POST',
  'api',
  'rpm/handleSetCleaningACSchedule/:reservation',
  { key: 'app', scheduleTime: moment, ...units },
  ({ params, body }) => {
    const stay = stayWith(params.reservation)
    // Each unit costs one point, so a visit for 2 units with 5 points left returns 3.
    requestVisit(stay, { kind: 'ac', units: body.totalACRequested, ...body.scheduleTime })
    return success(stay.care.ac.points)
  },
)

/**
 * The room type is optional because only mite treatments need one. `selectedAddOn` may carry other
 * fields beside its id.
 */
const purchase = {
  created_user: oneOf('Rumora App'),
  totalQuantity: count,
  rpmReservationId: text,
  'roomType?': roomType,
  selectedAddOn: record({ pmsItemId: text, '...': anything }),
}

/** Orders a service, and returns the id of the page on which the guest pays for it. */
route('POST', 'api', 'rpm/submitPurchaseAddOn', { key: 'app', ...purchase }, ({ body }) => {
  // This only creates an unpaid charge. The stay gets its points or package when `payCharge` runs
  // for it.
  const { rpmReservationId, totalQuantity: quantity, selectedAddOn, roomType } = body
  const { _id } = buyService(stayWith(rpmReservationId), { pmsItemId: selectedAddOn.pmsItemId, quantity, roomType })
  return success(_id)
})

// Responses about repairs have the field `success` instead of `status`.
route('GET', 'api', 'maintenanceRequest/:code', { key: 'user' }, ({ user, params, origin }) => {
  // Work orders hold the `genId` of their order, so the code in the path is resolved to it before
  // filtering.
  const { genId } = orderOf(user, params.code)
  const data = workOrders.filter(({ order }) => order === genId).map(work => workOrderReply(work, origin))
  return { success: true, data }
})

/**
 * Both statuses are final: a request that has reached either one cannot be moved to the other.
 */
const ends: [name: string, WorkOrder['wo_status']][] = [
  ['cancel', 'Cancelled'],
  ['complete', 'Completed'],
]

ends.forEach(([name, status]) =>
  route('POST', 'api', `maintenanceRequest/${name}/:id`, { key: 'user' }, ({ user, params, origin }) => {
    // The work order comes first because it names the order by which the user is checked.
    const work = findOne(workOrders, { id: params.id })
    orderOf(user, work.order)
    // An ended request is answered with a reason instead of an error, and its status stays as it
    // is. Cancelling the completed `WO3` ends here.
    if (['Cancelled', 'Completed'].includes(work.wo_status)) return { success: false, reason: 'This request has ended' }
    work.wo_status = status
    return { success: true, data: workOrderReply(work, origin) }
  }),
)
