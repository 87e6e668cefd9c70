import type { StayDurationType } from '@/core/constants'

import type { BuildingSummary, PropertyRecord } from '../types'

/** What a night, a month and a year cost in rupiah; 0 for a kind of stay that is not offered. */
export type StayPrices = Record<StayDurationType, number>

export const stayTypes: StayDurationType[] = ['daily', 'monthly', 'yearly']

export const homePrices = (home: PropertyRecord): StayPrices => ({
  daily: (home.displayPriceActive && home.displayPrice) || 0,
  monthly: (home.displayMonthlyPriceActive && home.displayMonthlyPrice) || 0,
  yearly: (home.displayYearlyPriceActive && home.displayYearlyPrice) || 0,
})

/** A building has a price only for the kinds of stay that it offers. */
export const buildingPrices = ({ dailyPrice, monthlyPrice, yearlyPrice }: BuildingSummary): StayPrices => ({
  daily: dailyPrice ?? 0,
  monthly: monthlyPrice ?? 0,
  yearly: yearlyPrice ?? 0,
})

export const hasPrice = (prices: StayPrices) => stayTypes.some(type => prices[type] > 0)
