import { i18n } from '@/core/texts/i18n'
import { formatDay, WEEKDAY_NAMES, type Day } from '@/core/time/day'

import type { RoomPromotion, RoomsPrice } from '../record/records'

export interface DiscountDetail {
  name: string
  /** In percent. */
  discount: number
  description: string
}

const types = ['minimumstay', 'earlybird', 'lastminute', 'specificday', 'specificperiod', 'bookingdate'] as const

/** Returns the name and the description of a promotion, or undefined if its type is unknown. */
function getDiscountDetail(promotion: RoomPromotion): DiscountDetail | undefined {
  const { discount, minimumstay = 1, diffDate: days = 0, bookingday = 1 } = promotion
  const type = types.find(known => known === promotion.type)
  if (!type) return undefined
  const { t, locale } = i18n
  const dayText = (day?: Day) => (day ? formatDay(String(day), locale) : '')
  const description = t(`discountDetail.${type}.description`, {
    discount,
    nights: minimumstay - 1,
    days,
    weekday: WEEKDAY_NAMES[locale][bookingday % 7] ?? '',
    start: dayText(promotion.formattedStartDate),
    end: dayText(promotion.formattedEndDate),
  })
  return { name: t(`discountDetail.${type}.name`), discount, description }
}

/** Returns the promotion that the prices of a room already include, or undefined if there is none. */
export function promotionIn({ discount = 0, discountType, discountId, checkinPromotions = [] }: RoomsPrice) {
  if (discount <= 0 || discount >= 100 || !discountType || !discountId) return undefined
  const promotion = checkinPromotions.find(({ _id }) => _id === discountId)
  const detail = promotion && getDiscountDetail(promotion)
  return detail ? { detail, percent: discount } : undefined
}
