import { lazyScreen } from '@/components/lazyScreen'
import type { Screens } from '@/core/navigation'

/** By the promotion's name in its address; from a link it is the first of `routeParam`. */
export interface PromotionParams {
  promotionURL?: string
  routeParam?: string[]
}

/** A page of the brand's site, and what is shared of it. */
export interface PromotionWebPage {
  title: string
  uri: string
  pageUrl?: string
  shareContent: string
}

export type PromotionsRoutes = {
  promotion: PromotionWebPage | { routeParam?: string[] } | undefined
  promotionDetail: PromotionParams
  premiumDetail: PromotionParams
  promotionSortFilterModal: undefined
  promoPushDetailModal: undefined
}

export const promotionsRoutes: Screens<keyof PromotionsRoutes> = {
  promotion: { screen: lazyScreen(() => import('./screens/PromotionScreen')) },
  promotionDetail: {
    screen: lazyScreen(() => import('./screens/PromotionDetailScreen')),
    address: ['promotionURL'],
  },
  premiumDetail: {
    screen: lazyScreen(() => import('./screens/PremiumDetailScreen')),
    address: ['promotionURL'],
  },
  promotionSortFilterModal: { screen: lazyScreen(() => import('./screens/PromotionSortFilterScreen')) },
  promoPushDetailModal: { screen: lazyScreen(() => import('./screens/PromoPushDetailModal')) },
}

export const promotionsTab = {
  screen: lazyScreen(() => import('./screens/PromotionsScreen')),
  label: 'tab.promotion',
  icon: 'pricetag',
  testLabel: 'promotions-tab',
} as const

declare module '@/core/navigation' {
  interface AllRoutes extends PromotionsRoutes {}
}
