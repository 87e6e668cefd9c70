import { StyleSheet, View } from 'react-native'

import { Icon } from '../Icon'
import { Colors, Layout } from '../looks/StyleConstants'
import { FieldInput } from './FieldInput'

interface FilterInputProps {
  value: string
  placeholder: string
  onChangeText: (text: string) => void
}

/** A search field above a list. */
export function FilterInput({ value, placeholder, onChangeText }: FilterInputProps) {
  return (
    <View style={styles.strip}>
      <FieldInput
        accessibilityLabel="filter-input"
        style={styles.input}
        value={value}
        placeholder={placeholder}
        aria-label={placeholder}
        onChangeText={onChangeText}
      />
      <Icon name="search" size={Layout.tinyIconSize} color={Colors.dimgray} style={styles.icon} />
    </View>
  )
}

const styles = StyleSheet.create({
  strip: {
    justifyContent: 'center',
    paddingHorizontal: Layout.baseMargin,
    paddingVertical: Layout.smallMargin,
    backgroundColor: Colors.white,
  },
  input: {
    height: Layout.controlHeight,
    paddingLeft: 45,
    borderRadius: Layout.largeRadius,
    backgroundColor: Colors.lightergray,
  },
  icon: { position: 'absolute', left: 30 },
})
