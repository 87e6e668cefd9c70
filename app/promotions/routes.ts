import { lazyScreen } from '@/components/lazyScreen'
import type { Screens } from '@/core/navigation'

/** The filter members in the address of a promotion. */
const filterMembers = ['city', 'checkIn', 'checkOut', 'sort', 'price', 'provider', 'sellType'] as const

export type FilterQuery = Partial<Record<(typeof filterMembers)[number], string>>

/** The name of the promotion. In a link it is the first entry of `routeParam`. */
export interface PromotionParams extends FilterQuery {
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
  promotion: { screen: lazyScreen(() => import('./page/PromotionScreen')) },
  promotionDetail: {
    screen: lazyScreen(() => import('./page/PromotionDetailScreen')),
    address: ['promotionURL', ...filterMembers],
  },
  premiumDetail: {
    screen: lazyScreen(() => import('./page/PremiumDetailScreen')),
    address: ['promotionURL', ...filterMembers],
  },
  promotionSortFilterModal: { screen: lazyScreen(() => import('./homes/PromotionSortFilterScreen')) },
  promoPushDetailModal: { screen: lazyScreen(() => import('./page/PromoPushDetailModal')) },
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
