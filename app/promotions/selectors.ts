import type { StayDurationType } from '@/core/constants'
import { listOf } from '@/core/http/result'
import { createAppSelector } from '@/core/state/redux'
import type { RootState } from '@/core/state/rootState'
import { i18n, type Locale } from '@/core/texts/i18n'

import { inLanguage } from './inLanguage'
import type { PromotionRecord } from './types'

/** Converts the active promotions to banners in the app's language. */
const toBanners = (promotions: PromotionRecord[], locale: Locale) =>
  promotions
    .filter(({ status }) => status === 'active')
    .map(record => {
      const promotion = inLanguage(record, locale)
      const picture = promotion.imageMobile ?? promotion.image
      return { ...promotion, image: { id: picture?._id ?? '', url: picture?.c_url ?? '' } }
    })

export type PromotionBanner = ReturnType<typeof toBanners>[number]

/** The banners on the home tab. Their promotions are saved on the device, so that they appear right after the start. */
export const getPromotionSlider = createAppSelector(
  [state => state.persistedReducer.promotions, i18n.currentLocale],
  toBanners,
)

/** The banners for each type of stay. Exclusive promotions form a group of their own. */
export const getPromotions = createAppSelector(
  [state => state.promotionReducer.promotions, i18n.currentLocale],
  (promotions, locale) => {
    const banners = toBanners(promotions, locale)
    const forStays = (type: StayDurationType) =>
      banners.filter(({ exclusivePromos, durationTypes }) => !exclusivePromos && listOf(durationTypes).includes(type))
    return {
      dailyPromos: forStays('daily'),
      monthlyPromos: forStays('monthly'),
      yearlyPromos: forStays('yearly'),
      exclusivePromos: banners.filter(({ exclusivePromos }) => exclusivePromos),
    }
  },
)

export const getPromotionPush = ({ promotionReducer }: RootState) => promotionReducer.promotionPush
