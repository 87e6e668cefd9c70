import { ScrollView, StyleSheet } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { clock } from '@/core/time/clock'
import { addDays } from '@/core/time/day'
import { useClock } from '@/core/time/useClock'
import * as searchActions from '@/search/actions'
import { getAccommodationList, getFilter, getSearchList } from '@/search/selectors'
import { searchFrom } from '@/search/shared/possibleDates'

import { NoHomes } from '../shared/NoHomes'
import { openSearchForm } from './openSearchForm'
import { Strips } from './Strips'

/** A message that nothing was found, with buttons to reset the filter or change the dates. */
export function NoResults() {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const searchList = useAppSelector(getSearchList)
  const { isFilterClean } = useAppSelector(getFilter)
  const [, flexibleProps] = useAppSelector(getAccommodationList)
  const isForToday = searchList.checkInDate === useClock(clock.today)

  function searchForTomorrow() {
    const search = searchFrom(addDays(searchList.checkInDate, 1), searchList)
    dispatch(searchActions.doUpdateSearchList(search))
    dispatch(searchActions.pushSearchTerm(search))
    dispatch(searchActions.resetAll())
  }

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <NoHomes onReset={isFilterClean ? undefined : () => dispatch(searchActions.resetAll())}>
        <RumoraButton
          type={isFilterClean ? 'flat' : 'bordered'}
          caption={t(isForToday ? 'searchPage.toTomorrow' : 'searchPage.changeDate')}
          onPress={isForToday ? searchForTomorrow : () => dispatch(openSearchForm())}
          style={styles.button}
          accessibilityLabel="change-date-button"
        />
      </NoHomes>
      {flexibleProps.length > 0 && <Strips />}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  button: { minWidth: 220 },
})
