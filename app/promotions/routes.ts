import { lazyScreen } from '@/components/lazyScreen'
import type { Screens } from '@/core/navigation'

/** The query parameters for the filter on the page of a promotion. */
const filterParameters = ['city', 'checkIn', 'checkOut', 'sort', 'price', 'provider', 'sellType'] as const

export type FilterQuery = Partial<Record<(typeof filterParameters)[number], string>>

/** `promotionURL` is the name of the promotion. Links pass the name as the first entry of `routeParam`. */
export interface PromotionParams extends FilterQuery {
  promotionURL?: string
  routeParam?: string[]
}

/** A web page, with the URL and the text for sharing it. */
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
  promotion: { screen: lazyScreen(() => import('./page/PromotionScreen')) },
  promotionDetail: {
    screen: lazyScreen(() => import('./page/PromotionDetailScreen')),
    urlParams: ['promotionURL', ...filterParameters],
  },
  premiumDetail: {
    screen: lazyScreen(() => import('./page/PremiumDetailScreen')),
    urlParams: ['promotionURL', ...filterParameters],
  },
  promotionSortFilterModal: {
    screen: lazyScreen(() => import('./homes/PromotionSortFilterScreen')),
    urlParams: undefined,
  },
  promoPushDetailModal: { screen: lazyScreen(() => import('./page/PromoPushDetailModal')), urlParams: undefined },
}

export const promotionsTab = {
  screen: lazyScreen(() => import('./list/PromotionsScreen')),
  label: 'tab.promotion',
  icon: 'pricetag',
  testLabel: 'promotions-tab',
} as const

declare module '@/core/navigation' {
  interface AllRoutes extends PromotionsRoutes {}
}
