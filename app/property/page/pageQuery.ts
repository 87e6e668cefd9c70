import { createAppSelector } from '@/core/state/redux'
import type { SelectedAccommodation } from '@/homes/types'
import { toStayQuery, type StayQuery } from '@/search/shared/homeAddress'

/** The query of a property page in the browser: the names of the city and the home, and the stay. */
export type PageQuery = Partial<{ city: string; home: string } & StayQuery>

/** The address of the page that shows the selected property now. */
export const getPageQuery = createAppSelector(
  [state => state.accommodationReducer.selectedAccommodation, state => state.searchReducer.search],
  (property, search): PageQuery => ({
    city: property?.city?.urlName ?? '',
    home: property?.urlName ?? '',
    ...toStayQuery(search),
  }),
)

/** Whether an address belongs to this property. */
export const isAddressOf = ({ city, home }: PageQuery, property: SelectedAccommodation | null) =>
  home === property?.urlName && city === property?.city?.urlName
