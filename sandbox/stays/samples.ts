import { addDays, addMonths } from '@/core/time/day'

import { users } from '../account/records'
import { amountDue } from '../checkout/amount'
import { accountAt, newPayment } from '../checkout/pay/payment'
import { makeOrder, type StayRequest } from '../checkout/unit/order'
import { clock, DAY, day, HOUR, startOf } from '../core/clock'
import { propertyCalled } from '../property/records'
import { book, changeDoorCode } from './changes'
import { homeOf } from './home'
import { newCare } from './services/care'
import type { Order, Payment } from './types'

/** The guest of bookings that were made elsewhere. */
const guestFromElsewhere = {
  name: 'Maya Puspita',
  email: 'maya@example.com',
  phone: '628125550011',
  idNumber: '3171014507920002',
  address: 'Jalan Kenari 4',
}

function orderFor(genId: string, unit: string, request: StayRequest): Order {
  const property = propertyCalled(unit)
  const [room] = property.rooms
  if (!room) throw new Error(`No room in ${unit}`)
  const user = users.find(({ genId }) => genId === request.user)
  const { name, email, phone, idNumber, address } = user ?? guestFromElsewhere
  const order = makeOrder(genId, property, room, request)
  return { ...order, contact: { name, email, phone }, guest: { name, email, idNumber, address } }
}

function unpaid(
  genId: string,
  unit: string,
  request: StayRequest,
  paymentType: string,
  overrides: Partial<Payment> = {},
) {
  const order = orderFor(genId, unit, request)
  const due = amountDue(order, homeOf(order), { paymentType, discount: 0 })
  const payment = newPayment(order, { paymentType, ...due, ...overrides })
  return { ...order, payment }
}

/**
 * Creates an order that was paid and booked at least three days ago. If the stay has begun, the guest has checked in.
 */
function booked(genId: string, unit: string, request: StayRequest, overrides: Partial<Order> = {}): Order {
  const madeOn = addDays(request.checkin < day(0) ? request.checkin : day(0), -3)
  const paidAt = startOf(madeOn) + 10 * HOUR
  const order = unpaid(genId, unit, { madeOn, ...request }, 'virtual_account', { paidAt, dateExpired: paidAt + HOUR })
  const { payment, plan } = order
  Object.assign(payment, { status: 'confirmed', realAmount: payment.amount, va: accountAt('bca', order) })
  book(order)
  if (order.checkin < day(0)) {
    order.checkedIn = true
    order.inventoryAnswer = 'yes'
    changeDoorCode(order)
    order.deposits.forEach(deposit => Object.assign(deposit, { status: 'received', paymentType: 'bank_transfer' }))
  }
  const parts = plan?.map((part, index) => ({ ...part, paid: index === 0 }))
  return { ...order, plan: parts, bookedAt: paidAt, ...overrides }
}

const nights = (user: string | undefined, from: number, count: number): StayRequest => ({
  user,
  checkin: day(from),
  checkout: day(from + count),
  stayDurationType: 'daily',
})

export const sampleOrders = (): Order[] => [
  ...running(),
  ...payments(),
  booked('RMX40001', 'MAT08B', { ...nights('joko', -10, 30), stayDurationType: 'monthly' }),
  booked('RMX40002', 'MAT08B', { ...nights('joko', -10, 30), stayDurationType: 'monthly' }),
  booked('RMX50001', 'MAT10C', nights('ayu', -40, 3), { deposits: [] }),
  booked('RMX12345', 'MAT10C', nights(undefined, 10, 3), { pin: 'AB12CD' }),
  ...past(),
]

const running = () => [
  booked(
    'RMX20001',
    'MAT08B',
    {
      user: 'budi',
      checkin: addMonths(day(10), -1),
      checkout: addMonths(day(10), 2),
      stayDurationType: 'monthly',
      times: 3,
    },
    { checkinTime: '15:00', checkoutTime: '11:00', inventoryAnswer: undefined, care: careWithEverything() },
  ),
  booked('RMX20002', 'MAT10C', nights('budi', 0, 3)),
  booked('RMX20003', 'MAT10C', nights('budi', -4, 5), {
    care: newCare(propertyCalled('MAT10C'), { cleaning: { points: 1, used: 0, visits: [] } }),
  }),
  booked('RMX20004', 'JKT04', nights('budi', -3, 5), {
    gaps: { installmentData: null, bastImage: null, specialRequest: null, searchTerm: undefined },
  }),
  booked('RMX20005', 'BAL01', { ...nights('budi', 5, 3), adults: 2, childAges: [5] }),
  booked(
    'RMX20006',
    'KNR06',
    { user: 'budi', checkin: day(-60), checkout: addMonths(day(-60), 12), stayDurationType: 'yearly' },
    { handover: 4 },
  ),
  booked('RMX20007', 'JKT06', nights('budi', -2, 2)),
]

const careWithEverything = () =>
  newCare(propertyCalled('MAT08B'), {
    ac: {
      points: 2,
      used: 0,
      visits: [],
      units: [
        { id: '1', place: { en: 'living room', id: 'ruang tamu' } },
        { id: '2', place: { en: 'MASTER bedroom', id: 'kamar tidur utama' } },
        { id: '3', place: { en: 'kitchen', id: 'dapur' } },
      ],
    },
    mites: [
      { roomType: '1BR', left: 0 },
      { roomType: '2BR', left: 2 },
    ],
    miteVisits: [{ scheduleDate: day(-8), scheduleTime: '10:00', status: 'Done', roomType: '2BR', photos: 3 }],
  })

/**
 * Creates an unpaid order for each payment method, an expired order, an order that waits for the host, and a refused
 * order.
 */
function payments(): Order[] {
  const now = clock.now()
  const methods = {
    RMX30001: 'virtual_account',
    RMX30002: 'bank_transfer',
    RMX30003: 'gopay',
    RMX30004: 'shopeepay',
    RMX30005: 'dana',
    RMX30006: 'kredivo',
    RMX30007: 'ovo',
    RMX30008: 'credit_card',
  }
  const waiting = Object.entries(methods).map(([code, method], index) =>
    unpaid(code, 'SRI05B', nights('citra', 3 * index + 3, 2), method),
  )
  const [byAccount, byTransfer] = waiting
  if (byAccount) byAccount.payment.va = accountAt('bca', byAccount)
  if (byTransfer) byTransfer.payment.bank = '54ae4f34c01e88df0ef1c02e'

  const paid = { status: 'confirmed', paidAt: now - 2 * DAY, dateExpired: now - 2 * DAY + HOUR } as const
  return [
    ...waiting,
    unpaid('RMX30009', 'SRI05B', nights('citra', 30, 2), 'virtual_account', { dateExpired: now - HOUR }),
    unpaid('RMX30010', 'SRI12C', nights('citra', 6, 2), 'virtual_account', paid),
    {
      ...unpaid('RMX30011', 'SRI12C', nights('citra', 9, 2), 'virtual_account', paid),
      host: 'refused',
      refusedAt: now - DAY,
    },
  ]
}

/** Creates past stays, which began three weeks apart. */
function past(): Order[] {
  const units = ['KEN03B', 'DAG02', 'SRI05B', 'BDG04', 'MAT10C', 'SBY03', 'JKT07']
  return Array.from({ length: 17 }, (_, index) => {
    const genId = `RMX${10_001 + index}`
    const order = booked(genId, units[index % units.length] ?? '', nights('budi', -25 - 21 * index, 2 + (index % 3)))
    const [deposit] = order.deposits
    return { ...order, deposits: deposit && index === 0 ? [{ ...deposit, status: 'refunded' }] : [] }
  })
}
