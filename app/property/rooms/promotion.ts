import { formatDay, WEEKDAY_NAMES, type Day } from '@/core/day'
import { i18n } from '@/core/texts/i18n'

import type { RoomPromotion, RoomsPrice } from '../record/records'

export interface DiscountDetail {
  name: string
  /** In percent. */
  discount: number
  description: string
}

/** The name and the period of a promotion. Undefined for an unknown type. */
function getDiscountDetail(promotion: RoomPromotion): DiscountDetail | null {
  const { type, discount, minimumstay = 1, diffDate = 0, bookingday = 1 } = promotion
  const { t, locale } = i18n
  const dayText = (day?: Day) => (day ? formatDay(String(day), locale) : '')
  const start = dayText(promotion.formattedStartDate)
  const end = dayText(promotion.formattedEndDate)
  const weekday = WEEKDAY_NAMES[locale][bookingday % 7] ?? ''
  const detail = (name: string, description: string) => ({ name, discount, description })
  switch (type) {
    case 'minimumstay':
      return detail(
        t('discountDetail.minimumstay.name'),
        t('discountDetail.minimumstay.description', { discount, nights: minimumstay - 1 }),
      )
    case 'earlybird':
      return detail(t('discountDetail.earlybird.name'), t('discountDetail.earlybird.description', { discount, end }))
    case 'lastminute':
      return detail(
        t('discountDetail.lastminute.name'),
        t('discountDetail.lastminute.description', { discount, days: diffDate }),
      )
    case 'specificday':
      return detail(
        t('discountDetail.specificday.name'),
        t('discountDetail.specificday.description', { discount, weekday }),
      )
    case 'specificperiod':
      return detail(
        t('discountDetail.specificperiod.name'),
        t('discountDetail.specificperiod.description', { discount, start, end }),
      )
    case 'bookingdate':
      return detail(
        t('discountDetail.bookingdate.name'),
        t('discountDetail.bookingdate.description', { discount, start }),
      )
    default:
      return null
  }
}

/** The promotion that is already included in the prices of a room, if the former prices can be calculated. */
export function promotionIn({ discount = 0, discountType, discountId, checkinPromotions = [] }: RoomsPrice) {
  if (discount <= 0 || discount >= 100 || !discountType || !discountId) return undefined
  const promotion = checkinPromotions.find(({ _id }) => _id === discountId)
  const detail = promotion && getDiscountDetail(promotion)
  return detail ? { detail, percent: discount } : undefined
}
