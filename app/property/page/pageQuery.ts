import { createAppSelector } from '@/core/state/redux'
import type { RootState } from '@/core/state/rootState'
import type { SelectedAccommodation } from '@/homes/types'
import { toStayQuery, type StayQuery } from '@/search/shared/homeUrl'

/** The URL query of a home's page: the names of the city and the home, and the stay with the ages of the children. */
export type PageQuery = Partial<{ city: string; home: string; childAges: string } & StayQuery>

/** Returns the URL query for the selected home and the searched stay. */
export const getPageQuery = createAppSelector(
  [
    state => state.accommodationReducer.selectedAccommodation,
    state => state.accommodationReducer.accommodationData?.city?.urlName,
    state => state.searchReducer.search,
  ],
  (property, loadedCity, search): PageQuery => ({
    city: property?.city?.urlName || loadedCity || '',
    home: property?.urlName ?? '',
    ...toStayQuery(search),
    ...(search.chosenNights && { searchType: 'daily' }),
    childAges: search.childAges.join(','),
  }),
)

/** Whether a URL query belongs to this home. The URL name of its city can be unknown until the home has loaded. */
export const isQueryOf = ({ city, home = '' }: PageQuery, property: SelectedAccommodation | null) =>
  home === (property?.urlName ?? '') && (!property?.city?.urlName || city === property.city.urlName)

/** Whether a URL query belongs to the selected home and the searched stay. It can lack parts of the stay. */
export const isCurrentQuery = (query: PageQuery, state: RootState) =>
  isQueryOf(query, state.accommodationReducer.selectedAccommodation) &&
  Object.entries(getPageQuery(state)).every(([name, value]) => value === (query[name as keyof PageQuery] ?? value))
