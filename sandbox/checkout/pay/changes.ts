import { users } from '../../account/records'
import { clock, later } from '../../core/clock'
import { findOne } from '../../core/collection'
import { settings } from '../../core/settings'
import { bookPaid } from '../../stays/changes'
import type { Order, Payment } from '../../stays/types'
import { refuseOthers } from '../taken'

/** The time after which a payment is confirmed even if the app never requests its status, in milliseconds. */
const LONGEST_PENDING = 15_000

/**
 * Marks a payment as paid. The app first still gets the status "pending", as often as `settings.pendingReads` says. If
 * `isHeld` is true, the order is not booked.
 */
export function pay(order: Order, payment: Payment, isHeld = false) {
  if (payment.paidAt !== undefined) return
  const pendingReads = settings.pendingReads[payment.paymentType] ?? 0
  Object.assign(payment, { paidAt: clock.now(), pendingReads, isHeld, refusal: undefined })
  refuseOthers(order)
  if (pendingReads === 0) confirm(order, payment)
  else later(LONGEST_PENDING, () => confirm(order, payment))
}

/** Counts how often the app requests the status of a paid order, and confirms the payment after enough requests. */
export function countStatusRequest(order: Order) {
  const { payment } = order
  if (payment?.paidAt === undefined || payment.status === 'confirmed') return
  if (payment.pendingReads > 0) payment.pendingReads--
  else confirm(order, payment)
}

function confirm(order: Order, payment: Payment) {
  if (payment.status === 'confirmed') return
  payment.status = 'confirmed'
  payment.realAmount = payment.amount + payment.deposit
  const [first] = order.plan ?? []
  if (first) first.paid = true
  spendRewardPoints(order, payment)
  if (payment.keptCard) findOne(users, { genId: order.user }).ccInfo = payment.keptCard
  if (order.host !== 'waiting' && !payment.isHeld) bookPaid(order)
}

function spendRewardPoints({ user }: Order, { points }: Payment) {
  if (user === undefined) return
  const spent = points.map(({ point }) => ({ point: -point, type: 'REDEEM', dateExpired: 0 }))
  findOne(users, { genId: user }).points.push(...spent)
}

/** Records that the bank has refused the card. The order can still be paid. */
export function refusePayment(payment: Payment, code: string) {
  payment.refusal = code
}
