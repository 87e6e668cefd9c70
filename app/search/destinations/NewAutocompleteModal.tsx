import { Fragment } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { Divider } from '@/components/Divider'
import { KeywordInput } from '@/components/fields/KeywordInput'
import { shadows } from '@/components/looks/shadows'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraScreen } from '@/components/RumoraScreen'
import { RumoraText } from '@/components/RumoraText'
import type { ScreenProps } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'

import { DestinationList } from '../shared/DestinationList'
import { CityTiles } from './CityTiles'
import { toLocation } from './destination'
import { RecentItem } from './RecentItem'
import { RumoraNewHeader } from './RumoraNewHeader'
import { popularCities, groupByCategory } from './suggestions'
import { useDestinationPicker } from './useDestinationPicker'

export default function NewAutocompleteModal({ route }: ScreenProps<'newAutocompleteModal'>) {
  const t = useTexts()
  const picker = useDestinationPicker(route.params)
  const { keyword, locations, isDefault, recent, select } = picker

  return (
    <RumoraScreen>
      <View style={styles.page}>
        <RumoraNewHeader
          title="Rumora"
          titleColor={Colors.white}
          forceInset={{ top: 'never' }}
          renderLeftItem={() => <RumoraNavigationButton onPress={picker.close} />}
        />
        <View style={[styles.card, styles.search]}>
          <RumoraText role="heading" size={18} bold style={styles.title}>
            {t('searchBox.title')}
          </RumoraText>
          <KeywordInput {...picker.input} style={styles.input} />
          {keyword.trim() === '' && (
            <CityTiles
              cities={isDefault ? popularCities(locations) : []}
              onSelect={select}
              isFindingMe={picker.isFindingMe}
              onSelectNearMe={picker.selectNearMe}
            />
          )}
          {!isDefault && (
            <DestinationList
              picker={picker}
              isOnCard
              entries={groupByCategory(locations).flatMap(({ category, data }) => [category, ...data])}
            />
          )}
        </View>
        {isDefault && recent.length > 0 && (
          <View style={[styles.card, styles.recent]}>
            <ScrollView keyboardShouldPersistTaps="handled">
              {recent.map((property, index) => (
                <Fragment key={property.id}>
                  {index > 0 && <Divider size="tiny" color={Colors.lightGray} />}
                  <RecentItem property={property} isOnCard onPress={() => select(toLocation(property))} />
                </Fragment>
              ))}
            </ScrollView>
          </View>
        )}
      </View>
    </RumoraScreen>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.lightergray },
  card: {
    flexShrink: 1,
    alignSelf: 'center',
    width: '85%',
    marginBottom: Layout.baseMargin,
    borderRadius: 15,
    backgroundColor: Colors.white,
    boxShadow: shadows.raised,
  },
  search: { zIndex: 2, gap: Layout.smallMargin, maxHeight: '85%', marginTop: -75, paddingVertical: Layout.baseMargin },
  title: { marginHorizontal: Layout.baseMargin },
  input: { marginHorizontal: Layout.baseMargin, borderWidth: 1, borderColor: Colors.gray },
  recent: { maxHeight: '60%', paddingVertical: Layout.tinyMargin, paddingHorizontal: Layout.baseMargin },
})
