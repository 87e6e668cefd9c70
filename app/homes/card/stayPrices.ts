import type { StayDurationType } from '@/core/constants'

import type { BuildingSummary, PropertyRecord } from '../types'

/** The prices for a night, a month and a year in rupiah; 0 if not offered. */
export type StayPrices = Record<StayDurationType, number>

export const stayTypes: StayDurationType[] = ['daily', 'monthly', 'yearly']

export const homePrices = (home: PropertyRecord): StayPrices => ({
  daily: (home.displayPriceActive && home.displayPrice) || 0,
  monthly: (home.displayMonthlyPriceActive && home.displayMonthlyPrice) || 0,
  yearly: (home.displayYearlyPriceActive && home.displayYearlyPrice) || 0,
})

export const buildingPrices = ({ dailyPrice, monthlyPrice, yearlyPrice }: BuildingSummary): StayPrices => ({
  daily: dailyPrice ?? 0,
  monthly: monthlyPrice ?? 0,
  yearly: yearlyPrice ?? 0,
})

export const hasPrice = (prices: StayPrices) => stayTypes.some(type => prices[type] > 0)
