import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import type { Day } from '@/core/time/day'
import type { PropertyRecord } from '@/homes/types'
import { engagement } from '@/platform/engagement'
import { firebase } from '@/platform/firebase'

import { openHome, shortStayFrom, shortStayUrl } from '../lists/oneTapSearch'
import { logPromoCard, trackCard } from '../lists/trackCard'
import { reducedPrice } from './reducedPrice'

export interface Deal {
  /** The prefix of the deal's events in the campaign service. */
  event: string
  /** The name of the deal in analytics. */
  type: string
  /** The field that identifies a home in analytics. */
  id: 'genId' | '_id'
  stay: 'daily' | 'monthly'
  /** Whether the stay starts on the day from which the home is free, not on the searched check-in. */
  waitsForHome?: boolean
  /** `false` hides the list of all prices on the page of a home. */
  show3Prices?: false
  route: 'promotionDetail' | 'premiumDetail'
  promotionURL: string
}

/** The deals of the home tab, by the key of their section. */
export const deals = {
  priceSlashed: {
    event: 'hp_flash_monthly_section',
    type: 'price_slashed_monthly_rental',
    id: '_id',
    stay: 'monthly',
    waitsForHome: true,
    show3Prices: false,
    route: 'promotionDetail',
    promotionURL: 'flashsalebulan',
  },
  staycationDeals: {
    event: 'hp_flash_daily_section',
    type: 'staycation_deals',
    id: 'genId',
    stay: 'daily',
    show3Prices: false,
    route: 'promotionDetail',
    promotionURL: 'flashsalehrn',
  },
  weeklyDeals: {
    event: 'hp_weekly_deals',
    type: 'weekly_deals',
    id: '_id',
    stay: 'monthly',
    waitsForHome: true,
    show3Prices: false,
    route: 'promotionDetail',
    promotionURL: 'weeklydeals',
  },
  rumoraPremium: {
    event: 'hp_rmra_premium_section',
    type: 'rumora_premium_property',
    id: '_id',
    stay: 'monthly',
    route: 'premiumDetail',
    promotionURL: 'premium',
  },
} satisfies Record<string, Deal>

export type DealKey = keyof typeof deals

/** Returns the preselected stay of a home that is opened from a deal. */
function dealStay(key: DealKey, home: PropertyRecord, searchedDay: Day) {
  const { stay, waitsForHome }: Deal = deals[key]
  return shortStayFrom((waitsForHome && home.availMonthlyOn) || searchedDay, stay)
}

/** Returns the URL of a home's page for the stay of a deal. */
export const dealUrl = (key: DealKey, home: PropertyRecord, searchedDay: Day) =>
  shortStayUrl(home, dealStay(key, home, searchedDay))

/** Opens the page of a home for the stay of its deal. */
export const openDeal =
  (key: DealKey, home: PropertyRecord, place: number): AppThunk =>
  (dispatch, getState) => {
    if (!NavigationService.canRun('navigate')) return
    const { event, type, id, stay: period, show3Prices }: Deal = deals[key]
    trackCard(event, place, home)
    if (key === 'rumoraPremium') {
      firebase.analytics().logEvent('click_rumora_premium', {
        screen_name: 'explore',
        property_order: place,
        gen_id: home.genId,
        property_name: home.name,
        city: home.city.name ?? '',
        price: home.displayPrice,
      })
    }
    logPromoCard(home, { type, property_id: home[id] })
    const stay = dealStay(key, home, getState().searchReducer.searchList.checkInDate)
    dispatch(
      openHome(home, stay, show3Prices === false ? { show3Prices, reduced: reducedPrice(home, period).reduced } : {}),
    )
  }

/** Opens the page with all homes of the deal. */
export function openCampaign(key: DealKey, control: 'see_all' | 'see_more') {
  if (!NavigationService.canRun('navigate')) return
  const { event, route, promotionURL } = deals[key]
  engagement.trackEvent(`${event}_${control}`)
  NavigationService.navigate(route, { promotionURL })
}
