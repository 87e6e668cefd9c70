/*
 * Checks how services are ordered, paid for and used during a stay, against the sandbox's own
 * records. Each test starts from a rebuilt world with a fixed clock, and the shared `stay` is the
 * live order whose care the calls change. `buy` runs the whole path from the charge over its
 * payment page to the delivery.
 */
import { inStayServices } from '@/stays/services/inStayServices'

import { billWith } from '../../checkout/pay/bills'
import { clock, day } from '../../core/clock'
import { buildWorld, findOne } from '../../core/collection'
import { properties } from '../../property/records'
import { orderWith } from '../records'
import { deliveryOf } from './care'
import { buyService, requestVisit, slotsOn, stayWith } from './changes'
import { services } from './records'
import { inStayReply } from './replies'

let stay: ReturnType<typeof stayWith>

beforeEach(() => {
  // A Tuesday, so that `day(5)` is a Sunday.
  clock.set(Date.parse('2027-06-01T10:00+07:00'), false)
  // The clock has to be set before this, because the records take their dates from `day()`.
  buildWorld()
  stay = stayWith(orderWith('RMX20001').reservation ?? '')
})

/** Buys a service, pays for it on its payment page, and returns the price. */
function buy(code: string, options: object = {}) {
  const { pmsItemId } = findOne(services, { code })
  const charge = buyService(stay, { pmsItemId, quantity: 1, ...options })
  // Taken after ordering and compared before `pay()`, so it shows that opening the payment page
  // delivers nothing.
  const points = JSON.stringify(stay.care)
  const page = billWith(charge._id)
  expect([page?.isPaid, points]).toEqual([false, JSON.stringify(stay.care)])
  page?.pay()
  expect(billWith(charge._id)?.isPaid).toBe(true)
  return charge.totalAmount
}

test('A visit takes its time slot and costs points, and there are none on Sundays', () => {
  const visit = { kind: 'ac', day: day(1), time: '10:00' } as const
  expect(slotsOn(day(1), 'ac', stay.property)).toEqual(['10:00', '13:00'])
  expect(slotsOn(day(5), 'ac', stay.property)).toEqual([])
  // The stay starts with 2 points. This refusal deducts nothing, so the next request can still
  // spend both.
  expect(() => requestVisit(stay, { ...visit, units: 3 })).toThrow('no visits left')
  requestVisit(stay, { ...visit, units: 2 })
  expect(slotsOn(day(1), 'ac', stay.property)).toEqual(['13:00'])
  // The slot is checked before the points, so the answer is "taken" although no points are left
  // either.
  expect(() => requestVisit(stay, visit)).toThrow('taken')
  expect(stay.care.ac).toMatchObject({ points: 0, used: 2 })
})

test('Visits can be used once they are paid', () => {
  expect(buy('cleaning')).toBe(200_000)
  expect(buy('ac', { quantity: 3 })).toBe(225_000)
  expect(buy('mites', { roomType: '1BR' })).toBe(350_000)
  const { cleaning, ac, mites } = stay.care
  expect([cleaning.points, ac.points, mites.map(({ left }) => left)]).toEqual([4, 5, [1, 2]])
})

test.each(Object.entries(inStayServices))('A home offers the service "%s" of the app', (_, { taskType }) => {
  const codes = properties.flatMap(property => property.services)
  // The tasks of `internet` and `modem` are the same, so the length of 1 also requires that the
  // homes offer just one of them.
  const offered = services.filter(({ code, item }) => item.generalTaskType === taskType && codes.includes(code))
  expect(offered.map(({ code }) => deliveryOf(code))).toHaveLength(1)
})

test('A service that adds nothing to a stay cannot be bought during it', () => {
  expect(() => buy('linen')).toThrow('"linen"')
})

test('An internet package covers the rest of the stay, and no other can be bought after it', () => {
  const internet = findOne(services, { code: 'internet' })
  const [small, large] = inStayReply(internet, stay).subItem ?? []
  // Two months and ten days remain: 2 × 150,000 + 10 × 10,000 = 400,000.
  expect(small).toMatchObject({ monthlyDetail: { count: 2 }, dailyDetail: { count: 10 }, price: 400_000 })
  expect(buy('internet', { pmsItemId: large?.pmsItemId })).toBe(large?.price)
  expect(inStayReply(internet, stay).subItem).toMatchObject([{ name: '50 GB', is_rent_modem: 1 }])
})
