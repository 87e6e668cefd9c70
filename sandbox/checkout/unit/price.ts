import type { Day } from '@/core/time/day'
import { calculateStayDuration } from '@/core/time/stayDuration'

import { installmentsOf, priceOf, stayPrice, type Stay } from '../../property/rules'
import type { Room, StayType } from '../../property/types'
import type { Fee } from '../../stays/types'

/** Returns the fees of a room. Extensions have no cleaning fee, and monthly and yearly stays have no internet fee. */
export function feesOf({ fees }: Pick<Room, 'fees'>, type: StayType, isExtension: boolean): Fee[] {
  const left = [...(type === 'daily' ? [] : ['Internet Charges']), ...(isExtension ? ['Cleaning Fee'] : [])]
  return fees.filter(({ title }) => !left.includes(title)).map(fee => ({ ...fee, type: '' }))
}

export const sumOf = (fees: { amount: number }[]) => fees.reduce((sum, { amount }) => sum + amount, 0)

export interface BidTerms {
  type: StayType
  stay: Stay
  fees: Fee[]
  /** The number of payments in the payment plan. */
  times?: number
  today: Day
}

/**
 * Returns the payment plan and the price of a stay. The price is that of one night or month, or the first payment for a
 * yearly stay.
 */
export function bidPrice(room: Room, { type, stay, fees, times, today }: BidTerms) {
  const { numberOfMonths: months } = calculateStayDuration(stay.checkin, stay.checkout)
  const isPlanned = type === 'yearly' || (type === 'monthly' && times !== undefined)
  const plan = isPlanned
    ? installmentsOf(stayPrice(room, type, stay), sumOf(fees), { stay: type, months, times: times ?? 1 }, today)
    : undefined
  const [first] = plan ?? []
  return {
    price: type === 'yearly' && first ? first.amount : priceOf(room, type),
    dailyPrice: type === 'monthly' ? room.extraDay : 0,
    plan,
  }
}
