import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'

import { RumoraFakeTextbox } from '@/components/fields/RumoraFakeTextbox'
import { Icon, type IconName } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'

const iconOf = (name: IconName) => () => <Icon name={name} size={Layout.tinyIconSize} color={Colors.dimgray} />

const fieldIcons = {
  place: iconOf('location-outline'),
  dates: iconOf('calendar-outline'),
  duration: iconOf('stopwatch-outline'),
  guests: iconOf('person-outline'),
  building: iconOf('business-outline'),
}

interface SearchFieldProps extends Pick<
  ComponentProps<typeof RumoraFakeTextbox>,
  'caption' | 'placeholder' | 'value' | 'onPress' | 'errorMessage' | 'accessibilityLabel'
> {
  icon: keyof typeof fieldIcons
  /** Whether the field has a border on all sides, not only at the bottom. */
  isBoxed?: boolean
}

/** A field of a search form that opens a picker when pressed. */
export const SearchField = ({ icon, isBoxed, ...field }: SearchFieldProps) => (
  <RumoraFakeTextbox
    {...field}
    IconComponent={fieldIcons[icon]}
    placeholderStyle={styles.placeholder}
    {...(isBoxed && { style: styles.box, textContainerStyle: styles.unlined })}
  />
)

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderRadius: Layout.baseRadius, borderColor: Colors.gray },
  unlined: { borderBottomWidth: 0 },
  placeholder: { padding: Layout.smallMargin, paddingLeft: Layout.tinyMargin, fontSize: 16, color: Colors.dimgray },
})
