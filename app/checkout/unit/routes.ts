import { lazyScreen } from '@/components/lazyScreen'
import type { Screens } from '@/core/navigation'

export type UnitRoutes = {
  accommodationUnitList: undefined
  accommodationUnitDetail: undefined
}

export type UnitModals = {
  rumoraCouponModal: { fromScreen?: 'payment' | 'unitDetail' } | undefined
  offerModal: undefined
  /** `parentAddOn` has the lower-case names of the add-ons in the booking that is extended. */
  rumoraAddOnModal: { onConfirm?: () => void; parentAddOn?: string[] } | undefined
}

export const unitScreens: Screens<keyof UnitRoutes> = {
  accommodationUnitList: { screen: lazyScreen(() => import('./AccommodationUnitListScreen')), urlParams: undefined },
  accommodationUnitDetail: {
    screen: lazyScreen(() => import('./AccommodationUnitDetailScreen')),
    urlParams: undefined,
  },
}

export const unitModals: Screens<keyof UnitModals> = {
  rumoraCouponModal: { screen: lazyScreen(() => import('./coupons/RumoraCouponModal')) },
  offerModal: { screen: lazyScreen(() => import('./priceOffer/OfferModal')), urlParams: undefined },
  rumoraAddOnModal: { screen: lazyScreen(() => import('./addOns/RumoraAddOnModal')) },
}

declare module '@/core/navigation' {
  interface AllRoutes extends UnitRoutes, UnitModals {}
}
