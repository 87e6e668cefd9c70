import type { ComponentType } from 'react'

import { lazySection } from '@/components/lazyScreen'

export interface ExploreSection {
  /** The name of the section in links, and the start of its automation labels. */
  key: string
  /** The approximate height, reserved until the section has loaded. */
  height: number
  Section: ComponentType
}

const section = (key: string, height: number, load: () => Promise<{ default: ComponentType }>): ExploreSection => ({
  key,
  height,
  Section: lazySection(load, height),
})

/** The sections below the search box, from top to bottom. */
export const exploreSectionList = [
  section('priceSlashed', 450, () => import('./sections/PriceSlashedSection')),
  section('staycationDeals', 450, () => import('./sections/StaycationDealsSection')),
  section('didIvaz', 480, () => import('./sections/DidIvazSection')),
  section('livingLikeVuzarozar', 320, () => import('./sections/LivingLikeVuzarozarSection')),
  section('rumoraPremium', 410, () => import('./sections/RumoraPremiumSection')),
  section('budgetFilter', 486, () => import('./sections/BudgetFilterSection')),
  section('weeklyDeals', 497, () => import('./sections/WeeklyDealsSection')),
  section('popularBuildings', 450, () => import('./sections/PopularBuildingsSection')),
  section('promotionSlider', 350, () => import('./sections/LimitedPromotionSection')),
  section('recommendation', 505, () => import('./sections/RecommendationSection')),
  section('recommendationHouse', 505, () => import('./sections/RecommendationHouseSection')),
  section('recommendationBuySell', 445, () => import('./sections/RecommendationBuySellSection')),
  section('recentProps', 440, () => import('./sections/RecentPropertiesSection')),
  section('registerYourProp', 230, () => import('./sections/RegisterPropertySection')),
  section('Handpicked', 245, () => import('./sections/HandpickedCitiesSection')),
]
