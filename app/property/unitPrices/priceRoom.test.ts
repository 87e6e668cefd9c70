import { RUPIAH } from '@/core/reference'

import type { RoomPaymentPlan, RoomsPrice } from '../record/records'
import type { Coupon } from '../types'
import { priceRoom } from './priceRoom'
import { confirmationHours, detailOf, nightsOfOnePayment } from './roomDetail'

const currency = { id: RUPIAH._id, name: RUPIAH.name, symbol: 'IDR', rate: 1 }
const room: RoomsPrice = { hotelRoomId: 'r1', roomName: 'Studio', roomCapacity: 2, directBookPrice: 800_000 }

const couponWith = (particular: Partial<Coupon>) => ({
  code: 'HEMAT',
  discountType: 'nominal' as const,
  isUsed: true,
  ...particular,
})
const half = couponWith({ amount: 500_000 })

type Search = Parameters<typeof priceRoom>[1]['search']
const stayUntil = (checkOutDate: string, stayDurationType: Search['stayDurationType'], numberOfGuests = 1): Search => ({
  checkInDate: '20270601',
  checkOutDate,
  stayDurationType,
  numberOfGuests,
})
const twoNights = stayUntil('20270603', 'daily')
const threeMonths = stayUntil('20270901', 'monthly')

const earlyBird = {
  checkinPromotions: [{ _id: 'p1', type: 'earlybird', discount: 20, formattedEndDate: '20270530' }],
  discount: 20,
  discountType: 'percentage',
  discountId: 'p1',
}
const extraGuest = { maxCapacity: 3, pricePerPerson: 100_000 }
const cleaning = { title: 'Cleaning Fee', amount: 150_000 }
const internet = { title: 'Internet Charges', amount: 300_000 }
const month = { directBookPrice: 6_000_000, dailyPrice: 250_000 }

test.each<[string, Partial<RoomsPrice>, Search, object, ReturnType<typeof couponWith>?]>([
  [
    'nights with a promotion, an extra guest, a fee and a coupon',
    { ...earlyBird, ...extraGuest, additionalFees: [cleaning] },
    { ...twoNights, numberOfGuests: 3 },
    {
      subTotal: 2_000_000,
      discount: { name: 'Early Bird', amount: 400_000, convertedAmount: '- IDR 400,000' },
      ppap: { title: '+1 person(s) IDR 100,000 x 2 night(s)', amount: 200_000 },
      totalAdditionalFees: 350_000,
      total: 1_450_000,
      convertedDirectBookPrice: 'IDR 550,000',
    },
    half,
  ],
  [
    'months, which include the internet',
    { ...month, additionalFees: [internet] },
    threeMonths,
    { additionalFees: [], total: 16_200_000, convertedDirectBookPrice: 'IDR 5,400,000' },
    couponWith({ discountType: 'percentage', percentage: 10 }),
  ],
  ['a month and ten days', month, stayUntil('20270711', 'monthly'), { total: 8_500_000 }],
  ['a year and a half', { directBookPrice: 60_000_000 }, stayUntil('20281201', 'yearly'), { total: 90_000_000 }],
  [
    'months with free nights, at the price of single days',
    month,
    threeMonths,
    { total: 17_500_000 },
    couponWith({ freeNights: 2 }),
  ],
  [
    'nights with a coupon up to its maximum discount',
    {},
    twoNights,
    { total: 1_500_000 },
    couponWith({ ...{ discountType: 'percentage' }, percentage: 50, maxDiscount: 100_000 }),
  ],
  [
    'nights that cost less than the coupon is worth',
    { additionalFees: [cleaning] },
    twoNights,
    { total: 150_000, convertedDirectBookPrice: 'IDR 0' },
    couponWith({ amount: 9_000_000 }),
  ],
  [
    'holidays, without the discount of a deal',
    { holidayCharge: true },
    twoNights,
    { total: 1_600_000, publicCoupon: null },
    couponWith({ amount: 100_000, isFlashSaleCoupon: true }),
  ],
  [
    'nights with a coupon that is not used',
    {},
    twoNights,
    { total: 1_600_000, publicCoupon: null },
    { ...half, isUsed: false },
  ],
  [
    'nights that include all guests',
    { ...extraGuest, multiplyByGuest: true },
    { ...twoNights, numberOfGuests: 3 },
    { ppap: null },
  ],
  [
    'nights with a promotion of 100%',
    { ...earlyBird, discount: 100 },
    twoNights,
    { discount: null, subTotal: 1_600_000 },
  ],
  [
    'nights with an unknown promotion',
    { ...earlyBird, discountId: 'p2' },
    twoNights,
    { discount: null, subTotal: 1_600_000 },
  ],
  [
    'a room that is not let by the night',
    { externalSource: 'direct', dailyPriceActive: false },
    twoNights,
    { isNotAvailable: 'daily' },
  ],
  ['a room without a price', { directBookPrice: undefined }, twoNights, { isNotAvailable: 'daily', total: 0 }],
])('The price of %s', (_, particular, search, price, coupon = undefined) => {
  expect(
    priceRoom({ ...room, ...particular }, { search, isHotel: false, coupon: coupon ?? null, currency }),
  ).toMatchObject(price)
})

test('Prices in other currencies have decimals', () => {
  const dollars = { ...currency, symbol: 'USD', rate: 16_000 }
  const priced = priceRoom(
    { ...room, directBookPrice: 810_000 },
    { search: twoNights, isHotel: false, coupon: null, currency: dollars },
  )
  expect(priced).toMatchObject({ convertedDirectBookPrice: 'USD 50.63', convertedTotal: 'USD 101.25' })
})

const planOf = (price: number, times: number, amount: number, amountWithFee: number): RoomPaymentPlan => ({
  price,
  times,
  installments: Array.from({ length: times }, () => ({ dueDate: '20270601', amount, amountWithFee })),
})
const planned = {
  ...month,
  additionalFees: [cleaning],
  monthlyPrices: [planOf(18_000_000, 1, 18_000_000, 18_000_000), planOf(18_300_000, 3, 6_100_000, 6_250_000)],
}
const yearly = { directBookPrice: 30_000_000, yearlyPrices: [planOf(60_000_000, 1, 60_000_000, 60_000_000)] }

test.each<[string, Partial<RoomsPrice>, Search, number, object, string?]>([
  ['the first plan while none is chosen', planned, threeMonths, -1, { total: 17_600_000, firstPayment: 17_750_000 }],
  ['the first plan', planned, threeMonths, 0, { total: 17_600_000, firstPayment: 17_750_000 }],
  ['three payments', planned, threeMonths, 1, { total: 17_900_000, firstPayment: 5_850_000 }],
  ['no plan', planned, threeMonths, 2, { total: 17_750_000, firstPayment: 17_750_000 }],
  ['two years', yearly, stayUntil('20290601', 'yearly'), 0, { subTotal: 30_000_000, total: 59_600_000 }],
  ['nights after their promotion', earlyBird, twoNights, -1, { total: 1_200_000, firstPayment: 1_200_000 }],
  ['an extension with a plan', planned, threeMonths, 0, { total: 17_600_000, firstPayment: 17_600_000 }, 'b1'],
  ['an extension without one', planned, threeMonths, 2, { total: 17_600_000, firstPayment: 17_600_000 }, 'b1'],
])('The room to book with %s', (_, particular, search, planIndex, amounts, parentBookingId = '') => {
  const priced = priceRoom({ ...room, ...particular }, { search, isHotel: false, coupon: half, currency })
  const detail = detailOf({
    room: priced,
    planIndex,
    addOns: [{ _id: 'a1', price: 100_000 }],
    coupon: half,
    search: { ...search, parentBookingId },
    currency,
    now: 0,
  })
  expect(detail).toMatchObject(amounts)
})

test.each([
  ['2027-06-01T09:30', '20270601', 6, 4],
  ['2027-06-01T15:00', '20270601', 6, 2],
  ['2027-05-31T20:00', '20270601', 6, 17],
  ['2027-05-30T20:00', '20270601', 6, 41],
  ['2027-05-29T20:00', '20270601', 6, 48],
  ['2027-05-30T00:30', '20270601', 6, 61],
  ['2027-05-29T20:00', '20270601', 3, 2],
])(
  'A booking at %s in Jakarta for %s and %i months has to be confirmed within %i hours',
  (now, checkInDate, months, hours) => {
    const stay = { checkInDate, checkOutDate: `2027${String(6 + months).padStart(2, '0')}01` }
    const search = { ...stay, stayDurationType: 'monthly' as const, parentBookingId: null }
    expect(confirmationHours(search, Date.parse(`${now}+07:00`))).toBe(hours)
  },
)

test.each([
  [30, 1, 10],
  [31, 1, 11],
  [31, -1, 31],
])('For %i nights with the payment plan %i, one payment covers %i nights', (nights, planIndex, covered) => {
  const priced = priceRoom({ ...room, ...planned }, { search: threeMonths, isHotel: false, coupon: null, currency })
  expect(nightsOfOnePayment(priced, planIndex, { nights, stayDurationType: 'monthly' })).toBe(covered)
})
