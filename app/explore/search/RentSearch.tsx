import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Layout } from '@/components/looks/StyleConstants'
import { RumoraSwipeModal } from '@/components/overlays/RumoraSwipeModal'
import { NavigationService } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'
import { DatesField } from '@/search/shared/DatesField'
import { FlexibleDatesRow } from '@/search/shared/FlexibleDatesRow'
import { GuestsField } from '@/search/shared/GuestsField'
import { SellTypeRow, UnitTypeRow } from '@/search/shared/OptionChips'
import { draftDates, draftDuration } from '@/search/shared/searchDraft'
import { SearchField } from '@/search/shared/SearchField'
import type { DraftProps } from '@/search/shared/useSearchDraft'

import { chooseHomeDates } from './homeDraft'
import { PropertyTypes } from './PropertyTypes'
import { StayTypes } from './StayTypes'

/** The search form for homes to rent. */
export function RentSearch({ find, ...props }: DraftProps & { find: () => void }) {
  const t = useTexts()
  return (
    <View>
      <StayTypes {...props} />
      <PropertyTypes {...props} />
      <View style={styles.fields}>
        <HomeTabDestination {...props} />
        <StayTypeAndDates {...props} />
        {props.draft.stayDurationType === 'daily' && <GuestsField {...props} />}
      </View>
      <UnitTypeRow {...props} />
      <SellTypeRow {...props} />
      <FlexibleDatesRow {...props} />
      <RumoraButton
        caption={t('searchBox.findBtn')}
        onPress={find}
        style={styles.find}
        accessibilityLabel="submit-search-button"
      />
    </View>
  )
}

function HomeTabDestination({ draft: { location, stayDurationType }, change }: DraftProps) {
  const t = useTexts()
  const keyword = location?.name ?? ''
  const onSelectLocation = (chosen: typeof location) => change(before => ({ ...before, location: chosen }))
  return (
    <SearchField
      icon="place"
      placeholder={t('searchBox.destPlaceholder')}
      value={keyword}
      onPress={() =>
        NavigationService.navigate('newAutocompleteModal', { keyword, stayDurationType, onSelectLocation })
      }
      accessibilityLabel="destination-box-daily"
    />
  )
}

function StayTypeAndDates({ draft, change }: DraftProps) {
  const t = useTexts()

  function openDates() {
    const { stayDurationType } = draft
    const { checkInDate, checkOutDate } = draftDates(draft)
    RumoraSwipeModal.show({
      name: 'NewDatePicker',
      title: t('common.selectDate'),
      useNewCustomHeader: true,
      style: { maxHeight: '90%' },
      data: {
        type: stayDurationType === 'yearly' ? 'single' : 'range',
        stayDurationType,
        duration: draftDuration(draft),
        checkinDate: checkInDate,
        checkoutDate: checkOutDate,
      },
      onSuccess: stay => change(before => chooseHomeDates(before, stay.checkinDate, stay.checkoutDate)),
    })
  }

  return <DatesField draft={draft} onPress={openDates} accessibilityLabel="checkin-box-daily" />
}

const styles = StyleSheet.create({
  fields: { gap: Layout.tinyMargin, marginBottom: Layout.smallMargin },
  find: { marginTop: Layout.tinyMargin },
})
