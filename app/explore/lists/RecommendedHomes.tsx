import { getWishlistById } from '@/account/selectors'
import { toggleWishlist } from '@/account/shared/toggleWishlist'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { HOME_CARD_HEIGHT, RecommendationCard } from '@/homes/card/RecommendationCard'
import type { PropertyRecord } from '@/homes/types'
import { engagement } from '@/platform/engagement'
import type { HomeCityGroup } from '@/property/types'

import { CardRow } from './CardRow'
import { CityTabs } from './CityTabs'
import { HomeSection } from './HomeSection'
import { searchedShortStay, openHome, shortStayFrom, shortStayUrl } from './oneTapSearch'
import { logPromoCard, trackCard } from './trackCard'
import type { HomeList } from './useHomeList'

interface RecommendedHomesProps {
  /** The start of the automation labels. */
  name: string
  title: string
  list: HomeList<HomeCityGroup>
  /** The prefix of the section's events in the campaign service. */
  event: string
  /** The name of the section in analytics. */
  type: string
}

/** The height that a section needs in addition to its cards: the city tabs and the margins. */
export const SPACE_AROUND_CARDS = 80

/** A section of recommended homes, with a tab for each city. The homes open for a stay of one month. */
export function RecommendedHomes({ name, title, list, event, type }: RecommendedHomesProps) {
  const dispatch = useAppDispatch()
  const saved = useAppSelector(getWishlistById)
  const searchedDay = useAppSelector(state => state.searchReducer.searchList.checkInDate)

  function open(home: PropertyRecord, place: number) {
    if (!NavigationService.canRun('navigate')) return
    trackCard(event, place, home)
    logPromoCard(home, { type, property_id: home.genId, yearly: home.displayYearlyPrice })
    dispatch(openHome(home, dispatch(searchedShortStay('monthly'))))
  }

  return (
    <HomeSection name={name} list={list} title={title} height={HOME_CARD_HEIGHT + SPACE_AROUND_CARDS}>
      <CityTabs name={name} groups={list.items} onChange={city => engagement.trackEvent(`${event}_${city}`)}>
        {({ hotels }) => (
          <CardRow
            items={hotels}
            renderCard={(home, place) => (
              <RecommendationCard
                section={name}
                accommodation={home}
                isWishlist={saved.includes(home._id)}
                handleItemPressed={() => open(home, place)}
                url={shortStayUrl(home, shortStayFrom(searchedDay, 'monthly'))}
                handleWishlistPressed={() => dispatch(toggleWishlist(home))}
              />
            )}
          />
        )}
      </CityTabs>
    </HomeSection>
  )
}
