import { localised } from '../../core/language'
import { bareSuccess, refusal, route, success } from '../../core/route'
import { count, date, flag, listOf, oneOf, record, text } from '../../core/schema'
import { propertyWithId } from '../../property/records'
import { stayType } from '../../property/types'
import { orderOf } from '../../stays/records'
import { bidReply, bidToPay } from '../../stays/replies'
import { isAuto } from '../../stays/rules'
import { offeredDuring } from '../../stays/services/changes'
import { services } from '../../stays/services/records'
import { addOnReply } from '../../stays/services/replies'
import { countStatusRequest } from '../pay/changes'
import { changeAddOns, placeBid } from './bid'
import { bidFields } from './form'

/** Places a bid. The bid is approved at once, unless the host has to confirm it. */
route('POST', 'api', 'bids', { key: 'userOrGuest', ...bidFields }, ({ user, body, origin }) => {
  const order = placeBid(body, user)
  if (!order)
    return {
      ...refusal(localised('There is no room for tonight', 'Tidak ada kamar untuk malam ini')),
      bidStatus: 'rejected',
    }
  const bidStatus = isAuto(order) ? 'approved' : 'wait'
  return bareSuccess(bidReply(order, origin), { bidStatus, orderId: order.orderId })
})

const wantedBid = { key: 'userOrGuest', bidGenId: text, 'detail?': flag } as const

/** Returns a bid for the checkout. */
route('GET', 'api', 'bids/getForBookNow', wantedBid, ({ user, query, origin }) => {
  const order = orderOf(user, query.bidGenId)
  countStatusRequest(order)
  return bareSuccess(bidToPay(order, origin))
})

const wantedServices = {
  hotelId: text,
  stayDurationType: stayType,
  'genId?': text,
  'formattedCheckinDate?': date,
  'formattedCheckoutDate?': date,
  'numberOfInstallment?': count,
  'source?': oneOf('cleaningPoint'),
  'rpmReservationId?': text,
  'hotelGenId?': text,
}
const stay = record({ checkin: date, checkout: date })

/** Returns the add-ons that can be booked with a stay, or the services that can be ordered during one. */
route('GET', 'api', 'items/searchForFront', { key: 'app', ...wantedServices }, ({ query }) => {
  const { hotelId, source, formattedCheckinDate: checkin, formattedCheckoutDate: checkout } = query
  if (source) return success(offeredDuring(hotelId, query.rpmReservationId))
  const { addOns } = propertyWithId(hotelId)
  const dates = stay({ checkin, checkout }, 'query')
  const offered = services.filter(({ code }) => addOns.includes(code))
  return success(offered.map(service => addOnReply(service, query.stayDurationType, dates)))
})

route(
  'POST',
  'api',
  'bids/insertAddOn/:bidId',
  { key: 'user', addOnIds: listOf(text) },
  ({ user, params, body, origin }) => {
    const order = orderOf(user, params.bidId)
    changeAddOns(order, body.addOnIds)
    return bareSuccess(bidReply(order, origin))
  },
)
