import { calculateStayDuration } from '@/core/time/stayDuration'

import { priceOf, type Stay } from '../../property/rules'
import type { Property, Room, StayType } from '../../property/types'

type DepositTerms = Pick<Property, 'deposit' | 'propertyManagementType' | 'badge'>
type Prices = Pick<Room, 'night' | 'month' | 'year'>

const SMALLEST_DAILY = 200_000
const SMALLEST_FOR_HOUSES = 2_500_000
const SMALLEST = 3_000_000

/** Returns the deposit for a stay. The app also calculates the deposit, and must get the same amount. */
export function depositFor(property: DepositTerms, room: Prices, type: StayType, stay: Stay): number {
  const { deposit, propertyManagementType: management } = property
  const stored = deposit?.[type] ?? 0
  if (management === 'RTR') return stored
  if (type === 'daily') return dailyDeposit(property, priceOf(room, 'daily'))
  if (!deposit || (type === 'yearly' && !deposit.auto)) return stored
  if (management === 'REALTY') return Math.max(SMALLEST_FOR_HOUSES, stored)
  if (type === 'yearly') return Math.max(SMALLEST, Math.floor(priceOf(room, 'yearly') / 10))
  const { numberOfMonths } = calculateStayDuration(stay.checkin, stay.checkout)
  return Math.max(SMALLEST, monthlyDeposit(deposit, priceOf(room, 'monthly'), numberOfMonths))
}

function dailyDeposit({ deposit, badge }: DepositTerms, price: number): number {
  if (badge !== 'RUMORA PREMIUM') return SMALLEST_DAILY
  if (deposit?.auto) return Math.min(1_000_000, Math.max(300_000, price - (price % 50_000)))
  return deposit?.daily || 800_000
}

function monthlyDeposit({ auto, monthly }: NonNullable<Property['deposit']>, price: number, months: number): number {
  if (auto) {
    const base = price <= 5_000_000 ? SMALLEST : Math.floor((7 * price) / 10)
    return months >= 3 ? Math.floor(1.5 * base) : base
  }
  return months >= 6 || (months >= 3 && monthly < 5_000_000) ? 2 * monthly : monthly
}
