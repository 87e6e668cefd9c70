import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { NavigationService } from '@/core/navigation'
import { useTexts, type PlainTextKey } from '@/core/texts/i18n'
import { toggled } from '@/core/toggled'
import type { Furnishing } from '@/homes/types'
import sofa from '@/images/icon/sofa.svg'
import { Picture } from '@/platform/picture'
import { OptionChips, OptionRow, unitTypes, type Option } from '@/search/shared/OptionChips'
import { PropertyTypeTab } from '@/search/shared/PropertyTypeTab'
import { toggleOption } from '@/search/shared/searchDraft'
import { SearchField } from '@/search/shared/SearchField'

import type { BuySellSearchParams } from '../types'

interface BuyDraftProps {
  draft: BuySellSearchParams
  change: (changes: Partial<BuySellSearchParams>) => void
}

export type HideableBuyField = 'destination' | 'priceType'

const furnishingOptions: Option<Furnishing>[] = [
  { value: 'all', text: 'common.All', name: 'all' },
  { value: 'furnished', text: 'buySell.furnished', name: 'furnished' },
  { value: 'semifurnished', text: 'buySell.semifurnished', name: 'semifurnished' },
  { value: 'unfurnished', text: 'buySell.unfurnished', name: 'unfurnished' },
]

const priceTypeOptions: Option<string>[] = [
  { value: 'all', text: 'common.All', name: 'all' },
  { value: 'fixed', text: 'buySell.fixedPrice', name: 'fixed' },
  { value: 'negotiable', text: 'buySell.negotiablePrice', name: 'negotiable' },
]

interface BuyFieldsProps extends BuyDraftProps {
  hidden?: HideableBuyField[]
  /** An additional style for the rows of chips. */
  chipsStyle?: StyleProp<ViewStyle>
}

/** The fields of a search for homes to buy. */
export function BuyFields({ hidden = [], chipsStyle, ...props }: BuyFieldsProps) {
  const t = useTexts()
  const { selectedPropertyTypes } = props.draft
  return (
    <View style={styles.fields}>
      <View style={styles.types}>
        <PropertyTypeTab
          icon="business-outline"
          name={t('common.apartment')}
          isOn={selectedPropertyTypes.includes('apartment')}
          onPress={() => props.change({ selectedPropertyTypes: toggled(selectedPropertyTypes, 'apartment') })}
          accessibilityLabel="property-type-apartment"
        />
      </View>
      {!hidden.includes('destination') && <SaleDestinationField {...props} />}
      <View style={[styles.fields, chipsStyle]}>
        <OptionChipRow
          {...props}
          field="selectedUnitTypes"
          label="searchBox.bedrooms"
          options={unitTypes}
          group="unit-types-buy"
        >
          <Icon name="bed-outline" size={Layout.tinyIconSize} color={Colors.dimgray} />
        </OptionChipRow>
        <OptionChipRow
          {...props}
          field="selectedSellTypes"
          label="searchPage.furnishType"
          options={furnishingOptions}
          group="sell-types-buy"
        >
          <Picture source={sofa} tintColor={Colors.dimgray} style={styles.sofa} />
        </OptionChipRow>
        {!hidden.includes('priceType') && (
          <OptionChipRow
            {...props}
            field="selectedPriceTypes"
            label="searchPage.price"
            options={priceTypeOptions}
            group="price-types-buy"
          >
            <Icon name="pricetag-outline" size={Layout.tinyIconSize} color={Colors.dimgray} />
          </OptionChipRow>
        )}
      </View>
    </View>
  )
}

function SaleDestinationField({ draft, change }: BuyDraftProps) {
  const t = useTexts()
  const keyword = draft.location?.name ?? ''
  return (
    <SearchField
      icon="place"
      placeholder={t('searchBox.destPlaceholder')}
      value={keyword}
      onPress={() =>
        NavigationService.navigate('buySellAutocompleteModal', {
          keyword,
          onSelectLocation: location => change({ location }),
        })
      }
      accessibilityLabel="destination-box-buy"
    />
  )
}

interface ChipRowProps extends BuyDraftProps {
  field: 'selectedUnitTypes' | 'selectedSellTypes' | 'selectedPriceTypes'
  label: PlainTextKey
  options: Option<string>[]
  group: string
  /** The icon in front of the chips. */
  children: ReactNode
}

const OptionChipRow = ({ draft, change, field, label, options, group, children }: ChipRowProps) => (
  <OptionRow icon={children}>
    <OptionChips
      label={label}
      options={options}
      chosen={draft[field]}
      onChoose={value => change({ [field]: toggleOption(draft[field], value) })}
      group={group}
    />
  </OptionRow>
)

const styles = StyleSheet.create({
  fields: { gap: Layout.smallMargin },
  types: { flexDirection: 'row' },
  sofa: { width: Layout.tinyIconSize, height: Layout.tinyIconSize },
})
