import { StyleSheet, View } from 'react-native'

import { Colors } from '@/components/looks/StyleConstants'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import type { AccommodationListItem } from '@/homes/types'
import { PropertyStrip } from '@/property/shared/PropertyStrip'
import { getAccommodationList, getSearchList } from '@/search/selectors'
import { homeUrl } from '@/search/shared/homeUrl'
import { openProperty } from '@/search/shared/openProperty'
import { searchFrom } from '@/search/shared/possibleDates'

import { offerLaterStay } from './openResult'

/**
 * A row of homes that are only free after the check-in date. A flexible search lists them among the results instead.
 */
export function FlexibleProperties() {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const [, flexibleProps] = useAppSelector(getAccommodationList)
  const search = useAppSelector(getSearchList)
  const { stayDurationType, flexible, checkInDate } = search
  if (flexible || flexibleProps.length === 0) return null

  const open = (property: AccommodationListItem) =>
    property.availStartDate &&
    dispatch(offerLaterStay(property.availStartDate, stay => dispatch(openProperty(property, stay))))
  return (
    <View style={styles.band}>
      <PropertyStrip
        title={t('searchPage.flexibleTitle')}
        subtitle={t('searchPage.flexibleSubtitle', { duration: stayDurationType === 'daily' ? '1-2' : '1-7' })}
        properties={flexibleProps}
        label="flexible"
        onPress={open}
        urlOf={home => homeUrl(home, searchFrom(home.availStartDate ?? checkInDate, search))}
      />
    </View>
  )
}

const styles = StyleSheet.create({ band: { backgroundColor: Colors.pink } })
