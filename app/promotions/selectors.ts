import { createAppSelector } from '@/core/state/redux'

/** The promotions that run, each with the picture to show. */
export const getPromotionSlider = createAppSelector([state => state.persistedReducer.promotions], promotions =>
  promotions
    .filter(({ status }) => status === 'active')
    .map(promotion => {
      const picture = promotion.imageMobile ?? promotion.image
      return { ...promotion, image: { id: picture?._id ?? '', url: picture?.c_url ?? '' } }
    }),
)

export type PromotionBanner = ReturnType<typeof getPromotionSlider>[number]
