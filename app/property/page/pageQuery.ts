import { createAppSelector } from '@/core/state/redux'
import type { SelectedAccommodation } from '@/homes/types'
import { toStayQuery, type StayQuery } from '@/search/shared/homeAddress'

/** What the address of a property's page says in the browser: the home by its two names, and the stay. */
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

/** Whether an address means that property. */
export const isOf = ({ city, home }: PageQuery, property: SelectedAccommodation | null) =>
  home === property?.urlName && city === property?.city?.urlName
