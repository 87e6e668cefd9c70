import { priceOffer } from '@/checkout/pricedOffer'
import type { Discount } from '@/checkout/types'
import { Money } from '@/core/money'
import { RUPIAH } from '@/core/reference'
import { i18n } from '@/core/texts/i18n'
import { addDays, addMonths, daysBetween } from '@/core/time/day'
import { calculateStayDuration } from '@/core/time/stayDuration'
import { viewRoom } from '@/hotels/rooms/viewRoom'
import type { PropertyData, RoomsPrice } from '@/property/record/records'
import type { Coupon } from '@/property/types'
import { depositFor as shownDeposit } from '@/property/unitPrices/deposit'
import { priceRoom } from '@/property/unitPrices/priceRoom'
import { confirmationHours, detailOf, nightsOfOnePayment } from '@/property/unitPrices/roomDetail'
import type { HotelRoom } from '@/stays/shared/hotel/types'

import type { Bid } from '../../app/stays/shared/bid'
import { clock, day, HOUR, startOf } from '../core/clock'
import { buildWorld } from '../core/collection'
import { couponReply } from '../property/couponRoutes'
import { coupons, couponUnits, refusalForStay } from '../property/coupons'
import { propertyPage } from '../property/pageReply'
import { activeProperties } from '../property/records'
import { networkRoomReply, roomReply } from '../property/roomReply'
import { priceOf } from '../property/rules'
import type { Property, Room, StayType } from '../property/types'
import { homeOf } from '../stays/home'
import { orderWith } from '../stays/records'
import { bidReply } from '../stays/replies'
import { hoursToAnswer } from '../stays/rules'
import type { Order } from '../stays/types'
import { amountDue } from './amount'
import { couponDiscount } from './discount'
import { depositFor } from './unit/deposit'
import { makeOrder } from './unit/order'

const currency = { id: RUPIAH._id, name: RUPIAH.name, symbol: 'IDR', rate: 1 }

/** Converts a record to JSON and back, as if the app had received it from the sandbox. */
const received = <Record>(record: unknown) => JSON.parse(JSON.stringify(record)) as Record

beforeEach(() => {
  clock.set(Date.parse('2027-06-01T10:00+07:00'), false)
  buildWorld()
})

const stays: [StayType, string, isExtension?: boolean][] = [
  ['daily', addDays('20270710', 3)],
  ['monthly', addMonths('20270710', 1)],
  ['monthly', addDays(addMonths('20270710', 3), 5)],
  ['monthly', addMonths('20270710', 6), true],
  ['yearly', addMonths('20270710', 12)],
  ['yearly', addMonths('20270710', 18)],
]

/** Returns the rooms with a price for a type of stay, except rooms in partner hotels. */
const offers = (type: StayType) =>
  activeProperties()
    .filter(({ network }) => !network)
    .flatMap(property => property.rooms.map(room => ({ property, room })))
    .filter(({ room }) => priceOf(room, type) > 0)

test.each(stays)(
  'For every home the app shows the price that is charged for a %s stay until %s',
  (type, checkout, isExtension = false) => {
    const stay = { checkin: '20270710', checkout, isExtension }
    const parentBooking = isExtension ? 'RMX0' : undefined
    const search = {
      checkInDate: stay.checkin,
      checkOutDate: checkout,
      stayDurationType: type,
      numberOfGuests: 3,
      nights: daysBetween(stay.checkin, checkout),
    }
    const compared = offers(type).flatMap(({ property, room }) => {
      const record = received<RoomsPrice>(roomReply(property, room, type, stay, ''))
      const isHotel = property.propertyType === 'hotel'
      const plans = [...(record.monthlyPrices ?? []), ...(record.yearlyPrices ?? [])]
      return [...(plans.length > 0 ? plans : [{ times: undefined }])].flatMap(({ times }, planIndex) =>
        [undefined, ...coupons].flatMap(coupon => {
          const order = makeOrder('RMX1', property, room, {
            ...stay,
            stayDurationType: type,
            adults: 3,
            times,
            parentBooking,
          })
          const priced = priceRoom(record, { search, isHotel, coupon: null, currency })
          const nights = nightsOfOnePayment(priced, planIndex, search)
          if (coupon && refusalForStay(coupon, nights, type)) return []
          const reply = coupon && received<Coupon>(couponReply(coupon, couponUnits(stay.checkin, nights, type)))
          const shown = detailOf({
            room: priced,
            planIndex,
            addOns: [],
            coupon: reply ? { ...reply, isUsed: true } : null,
            search: { ...search, parentBookingId: parentBooking ?? null },
            currency,
            now: clock.now(),
          })
          const name = [property.genId, room.roomName, times, coupon?.code].join(' ')
          const checkout = checkoutOf(order, { property, room }, coupon ? couponDiscount(order, coupon) : 0)
          return { name, shown: Math.round(shown.firstPayment), ...checkout }
        }),
      )
    })
    expectSame(compared)
  },
)

test('For every room in a partner hotel the app shows the price that is charged', () => {
  const stay = { checkin: '20270710', checkout: '20270713', stayDurationType: 'daily' } as const
  const hotels = activeProperties().filter(({ network }) => network)
  const compared = hotels.flatMap(property =>
    property.rooms.map(room => {
      const record = received<HotelRoom>(networkRoomReply(property, room, 3, ''))
      const shown = viewRoom(record, { numberOfNights: 3, currency, locale: 'en', t: i18n.t })
      const order = makeOrder('RMX1', property, room, { ...stay, adults: room.maxCapacity })
      return {
        name: [property.genId, room.roomName].join(' '),
        shown: Money.unformat(shown.total),
        sumOfLines: Money.unformat(shown.totalBeforeTax) + Money.unformat(shown.taxes),
        ...checkoutOf(order, { property, room }),
      }
    }),
  )
  expectSame(compared)
})

test.each([
  [3, '20270602', 1],
  [0, '20270601', 6],
  [8, '20270601', 6],
  [20, '20270602', 4],
  [23, '20270603', 6],
  [1, '20270603', 6],
  [12, '20270604', 6],
])(
  'At %i:00, the unit page and the checkout name the same time for the answer of the host',
  (hour, checkin, months) => {
    const checkout = addMonths(checkin, months)
    const stayDurationType = 'monthly' as const
    const now = startOf('20270601') + hour * HOUR
    const { property, room } = homeOf(orderWith('RMX30010'))
    const order = makeOrder('RMX1', property, room, { checkin, checkout, stayDurationType })
    const search = { checkInDate: checkin, checkOutDate: checkout, stayDurationType, parentBookingId: null }
    expect(hoursToAnswer(order, room, now)).toBe(confirmationHours(search, now))
  },
)

/** Returns the amount that the app shows at the checkout, and the amount that the sandbox charges. */
function checkoutOf(order: Order, home: { property: Property; room: Room }, discount = 0) {
  const bid = received<Bid>({ ...bidReply(order, ''), bidStatus: 'approved' })
  const taken: Discount = { isCCPromo: true, ccPromoId: '', title: '', amount: discount }
  const choices = { discount: taken, paymentType: '' as const, payDeposit: false, revision: 0 }
  return {
    atCheckout: priceOffer(bid, choices, currency, { today: day(0), hour: 10 }).totalWithoutDeposit,
    charged: amountDue(order, home, { paymentType: 'va', discount }).amount,
  }
}

function expectSame(compared: Record<string, number | string>[]) {
  const amountsOf = (row: Record<string, number | string>) =>
    Object.values(row).filter(value => typeof value === 'number')
  expect(compared.length).toBeGreaterThan(0)
  expect(compared.filter(row => new Set(amountsOf(row)).size > 1)).toEqual([])
}

test.each(stays)('For every home the app shows the deposit of a %s stay until %s', (type, checkout) => {
  const stay = { checkin: day(40), checkout }
  const { numberOfMonths } = calculateStayDuration(stay.checkin, checkout)
  const compared = offers(type).map(({ property, room }) => ({
    name: property.genId,
    shown: shownDeposit(
      received<PropertyData>(propertyPage(property, '')),
      received<RoomsPrice>(roomReply(property, room, type, stay, '')),
      type,
      numberOfMonths,
    ),
    kept: depositFor(property, room, type, stay),
  }))
  expect(compared.filter(({ shown, kept }) => shown !== kept)).toEqual([])
})
