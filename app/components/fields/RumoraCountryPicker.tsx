import type { StyleProp, ViewProps, ViewStyle } from 'react-native'

import { NavigationService } from '@/core/navigation'
import { useAppSelector } from '@/core/state/redux'
import { getCountries } from '@/core/state/selectors'
import { useTexts } from '@/core/texts/i18n'
import type { Country } from '@/core/types'
import { dismissKeyboard } from '@/platform/keyboard'

import { generateTestLabel } from '../generateTestLabel'
import { RumoraTextboxPicker } from './RumoraTextboxPicker'

interface RumoraCountryPickerProps {
  /** The selected country, or an object without a name when none is selected. */
  country: Partial<Country>
  onChange: (country: Country) => void
  /** The countries to choose from. An empty list stands for all countries. */
  customCountries?: Country[]
  label?: string
  /** Shows the dial code instead of the name. */
  showDialCode?: boolean
  editable?: boolean
  errorMessage?: string
  style?: StyleProp<ViewStyle>
  onLayout?: ViewProps['onLayout']
}

export function RumoraCountryPicker({
  country,
  onChange,
  customCountries = [],
  label,
  showDialCode = false,
  editable = true,
  ...props
}: RumoraCountryPickerProps) {
  const t = useTexts()
  const countries = useOfferedCountries(customCountries)

  function open() {
    dismissKeyboard()
    if (!editable) return
    NavigationService.navigate('rumoraSelectionModal', {
      title: showDialCode ? 'choose.dialCode' : 'choose.country',
      placeholder: 'choose.country',
      itemList: countries.map(({ name, dialCode, urlName }) => ({
        text: `${name} (${dialCode})`,
        accessibilityLabel: `${urlName}-option`,
      })),
      selectedIndex: countries.findIndex(({ name }) => name === country.name),
      onSelect: index => countries[index] && onChange(countries[index]),
      canBeFiltered: true,
      filterPlaceholder: t('filterPlaceholder.searchCountry'),
      initialListSize: 100,
    })
  }

  return (
    <RumoraTextboxPicker
      {...props}
      label={label ?? t('common.country')}
      value={country.name && (showDialCode ? country.dialCode : country.name)}
      textProps={{ ...generateTestLabel('country-picker'), size: showDialCode ? 16 : 14 }}
      editable={editable}
      onPress={open}
    />
  )
}

/** Returns the given countries, or all countries if none are given. */
export function useOfferedCountries(own: Country[]): Country[] {
  const all = useAppSelector(state => getCountries(state.persistedReducer))
  return own.length > 0 ? own : all
}
