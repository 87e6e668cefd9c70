import type { StayDurationType } from '@/core/constants'

import type { PropertyData, RoomsPrice } from '../record/records'

type DepositTerms = Pick<
  PropertyData,
  | 'deposit'
  | 'depositAutoSystem'
  | 'depositAmount'
  | 'depositAmountMonthly'
  | 'depositAmountYearly'
  | 'propertyManagementType'
  | 'badge'
>
type DepositPrices = Pick<RoomsPrice, 'directBookPrice' | 'directBookPriceForDeposit'>

const SMALLEST_DAILY = 200_000
const SMALLEST_FOR_HOUSES = 2_500_000
const SMALLEST = 3_000_000

/** Returns the deposit in rupiah; 0 if there is none or if it is unknown. */
export function depositFor(
  property: DepositTerms,
  room: DepositPrices,
  stay: StayDurationType,
  months: number,
): number {
  const { deposit, depositAutoSystem, propertyManagementType } = property
  const stored = (deposit && storedAmount(property, stay)) || 0
  if (propertyManagementType === 'RTR') return stored
  if (stay === 'daily') return dailyDeposit(property, room.directBookPrice, stored)
  if (!deposit || (stay === 'yearly' && !depositAutoSystem)) return stored
  if (propertyManagementType === 'REALTY') return Math.max(SMALLEST_FOR_HOUSES, stored)

  const { directBookPriceForDeposit: price = 0 } = room
  if (stay === 'yearly') return Math.max(SMALLEST, Math.floor(price / 10))
  return Math.max(SMALLEST, depositAutoSystem ? ofMonthlyPrice(price, months) : ofStoredAmount(stored, months))
}

const storedAmount = (property: DepositTerms, stay: StayDurationType) =>
  ({
    daily: property.depositAmount,
    monthly: property.depositAmountMonthly,
    yearly: property.depositAmountYearly,
  })[stay]

function dailyDeposit({ deposit, depositAutoSystem, badge }: DepositTerms, price: number, stored: number): number {
  if (badge !== 'RUMORA PREMIUM') return SMALLEST_DAILY
  if (deposit && depositAutoSystem) return Math.min(1_000_000, Math.max(300_000, price - (price % 50_000)))
  return stored || 800_000
}

function ofMonthlyPrice(price: number, months: number): number {
  const amount = price <= 5_000_000 ? SMALLEST : Math.floor((7 * price) / 10)
  return months >= 3 ? Math.floor(1.5 * amount) : amount
}

const ofStoredAmount = (stored: number, months: number) =>
  months >= 6 || (months >= 3 && stored < 5_000_000) ? 2 * stored : stored
