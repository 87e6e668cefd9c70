import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { engagement } from '@/platform/engagement'
import { toggleWishlist } from '@/account/shared/toggleWishlist'
import type { HomeCityGroup } from '@/property/types'
import type { PropertyRecord } from '@/search/types'

import { oneTapStay, openHome, stayFrom, tapAddress } from '../oneTapSearch'
import { HOME_CARD_HEIGHT, RecommendationCard } from '@/homes/card/RecommendationCard'
import { logPromoCard, trackCard } from '../trackCard'
import type { HomeList } from '../useHomeList'
import { CardRow } from './CardRow'
import { CityTabs } from './CityTabs'
import { HomeSection } from './HomeSection'

interface RecommendedHomesProps {
  /** The key of the section. */
  name: string
  title: string
  list: HomeList<HomeCityGroup>
  /** Begins its engagement events. */
  event: string
  /** What the analytics call it. */
  type: string
}

/** What a row of cards takes beside them, with the cities over it. */
export const ROOM_AROUND_CARDS = 80

/** Homes for a month, by cities. */
export function RecommendedHomes({ name, title, list, event, type }: RecommendedHomesProps) {
  const dispatch = useAppDispatch()
  const searchedDay = useAppSelector(state => state.searchReducer.searchList.checkInDate)

  function open(home: PropertyRecord, place: number) {
    if (!NavigationService.canRun('navigate')) return
    trackCard(event, place, home)
    logPromoCard(home, { type, property_id: home.genId, yearly: home.displayYearlyPrice })
    dispatch(openHome(home, dispatch(oneTapStay('monthly'))))
  }

  return (
    <HomeSection name={name} list={list} title={title} height={HOME_CARD_HEIGHT + ROOM_AROUND_CARDS}>
      <CityTabs name={name} groups={list.items} onChange={city => engagement.trackEvent(`${event}_${city}`)}>
        {({ hotels }) => (
          <CardRow
            items={hotels}
            renderCard={(home, place) => (
              <RecommendationCard
                section={name}
                accommodation={home}
                handleItemPressed={() => open(home, place)}
                address={tapAddress(home, stayFrom(searchedDay, 'monthly'))}
                handleWishlistPressed={() => dispatch(toggleWishlist(home))}
              />
            )}
          />
        )}
      </CityTabs>
    </HomeSection>
  )
}
