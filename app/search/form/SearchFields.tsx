import { ScrollView, StyleSheet, View } from 'react-native'

import { Layout } from '@/components/looks/StyleConstants'
import { NavigationService } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'

import type { HideableField } from '../routes'
import { DatesField } from '../shared/DatesField'
import { FlexibleDatesRow } from '../shared/FlexibleDatesRow'
import { GuestsField } from '../shared/GuestsField'
import { OptionChips, SellTypeRow, UnitTypeRow } from '../shared/OptionChips'
import { choosePropertyType } from '../shared/searchDraft'
import { SearchField } from '../shared/SearchField'
import type { DraftProps } from '../shared/useSearchDraft'
import { DurationField } from './DurationField'
import { TourStep } from './Tour'

interface SearchFieldsProps extends DraftProps {
  hidden: HideableField[]
  onOpenCalendar: () => void
}

/** The fields of the search form for the selected type of stay. */
export function SearchFields({ hidden, onOpenCalendar, ...props }: SearchFieldsProps) {
  const t = useTexts()
  const isDaily = props.draft.stayDurationType === 'daily'
  const isMonthly = props.draft.stayDurationType === 'monthly'
  const isShown = (field: HideableField) => !hidden.includes(field)
  return (
    <ScrollView>
      {isShown('propertyType') && <PropertyTypeRow {...props} />}
      <View style={styles.fields}>
        {isShown('destination') && <DestinationField {...props} />}
        <TourStep isOn={isMonthly} name="checkinDate" order={1} text={t('searchTour.dates')}>
          <DatesField
            draft={props.draft}
            caption={t('searchBox.dates')}
            onPress={onOpenCalendar}
            accessibilityLabel={`checkin-box-${props.draft.stayDurationType}`}
          />
        </TourStep>
        {!isDaily && <DurationField {...props} />}
        {isShown('flexibleDate') && <FlexibleDatesRow {...props} />}
        {isDaily && <GuestsField {...props} />}
        {isShown('unitType') && <UnitTypeRow {...props} />}
        {isShown('sellType') && (
          <TourStep isOn={isMonthly} name="sellType" order={4} text={t('searchTour.sellType')}>
            <SellTypeRow {...props} />
          </TourStep>
        )}
      </View>
    </ScrollView>
  )
}

const PropertyTypeRow = ({ draft, change }: DraftProps) => (
  <OptionChips
    label="searchBox.propertyType"
    options={[
      { value: 'all', text: 'common.All', name: 'all' },
      { value: 'apartment', text: 'common.apartment', name: 'apartment' },
      { value: 'house', text: 'common.house', name: 'house', badge: 'searchBox.new' },
      { value: 'villa', text: 'common.villa', name: 'villa' },
      { value: 'room', text: 'common.room', name: 'room' },
      { value: 'others', text: 'searchBox.Others', name: 'others' },
    ]}
    chosen={draft.selectedPropertyTypes}
    onChoose={value => change(before => choosePropertyType(before, value))}
    group={`property-types-${draft.stayDurationType}`}
    style={styles.propertyTypes}
  />
)

function DestinationField({ draft: { location, stayDurationType }, change }: DraftProps) {
  const t = useTexts()
  const keyword = location?.name ?? ''
  const onSelectLocation = (chosen: typeof location) => change(before => ({ ...before, location: chosen }))
  return (
    <SearchField
      icon="place"
      caption={t('searchBox.dest')}
      placeholder={t('searchBox.destPlaceholder')}
      value={keyword}
      onPress={() => NavigationService.navigate('autocompleteModal', { keyword, onSelectLocation })}
      accessibilityLabel={`destination-box-${stayDurationType}`}
    />
  )
}

const styles = StyleSheet.create({
  propertyTypes: { gap: Layout.smallMargin, padding: Layout.baseMargin, paddingBottom: Layout.smallMargin },
  fields: { gap: Layout.smallMargin, paddingHorizontal: Layout.baseMargin, paddingBottom: Layout.baseMargin },
})
