import { lazyScreen } from '@/components/lazyScreen'
import { UnbuiltScreen } from '@/components/UnbuiltScreen'
import type { Screens } from '@/core/navigation'

/** By the promotion's name in its address; from a link it is the first of `routeParam`. */
export interface PromotionParams {
  promotionURL?: string
  routeParam?: string[]
}

export type PromotionsRoutes = {
  promotion:
    | {
        routeParam?: string[]
        handleNavigationStateChange?: (query: Record<string, string> | null, segments: string[]) => void
      }
    | { title: string; uri: string; pageUrl: string; shareContent: string }
    | undefined
  promotionDetail: PromotionParams
  premiumDetail: PromotionParams
  promotionSortFilterModal: undefined
  promoPushDetailModal: undefined
}

export const promotionsRoutes: Screens<keyof PromotionsRoutes> = {
  promotion: { screen: UnbuiltScreen },
  promotionDetail: {
    screen: lazyScreen(() => import('./screens/PromotionDetailScreen')),
    address: ['promotionURL'],
  },
  premiumDetail: {
    screen: lazyScreen(() => import('./screens/PremiumDetailScreen')),
    address: ['promotionURL'],
  },
  promotionSortFilterModal: { screen: UnbuiltScreen },
  promoPushDetailModal: { screen: UnbuiltScreen },
}

export const promotionsTab = {
  screen: lazyScreen(() => import('./screens/PromotionsScreen')),
  label: 'tab.promotion',
  icon: 'pricetag',
  testLabel: 'promotions-tab',
} as const
