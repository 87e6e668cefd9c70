import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useLocale } from '@/core/texts/i18n'
import { addDays, formatDay } from '@/core/time/day'
import { getSearchList } from '@/search/selectors'

import { ResultsBar } from '../shared/ResultsBar'
import { openSearchForm } from './openSearchForm'

/** A header with the place and dates of the search. Pressing it opens the search form. */
export function ResultsHeader() {
  const locale = useLocale()
  const dispatch = useAppDispatch()
  const { location, checkInDate, nights } = useAppSelector(getSearchList)
  const dates = `${formatDay(checkInDate, locale)} - ${formatDay(addDays(checkInDate, nights), locale)}`
  return <ResultsBar place={location?.name} dates={dates} onSearch={() => dispatch(openSearchForm())} />
}
