import type { ComponentProps, ComponentType } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

import { RumoraPressable } from '../buttons/RumoraPressable'
import { FontAwesomeIcon } from '../FontAwesomeIcon'
import { generateTestLabel } from '../generateTestLabel'
import { Colors, Layout } from '../looks/StyleConstants'
import { RumoraText } from '../RumoraText'
import { FieldMessage } from './FieldMessage'

interface RumoraFakeTextboxProps {
  value?: string
  placeholder?: string
  caption?: string
  icon?: ComponentProps<typeof FontAwesomeIcon>['name']
  /** Replaces the icon. */
  IconComponent?: ComponentType
  onPress?: ComponentProps<typeof RumoraPressable>['onPress']
  errorMessage?: string
  style?: StyleProp<ViewStyle>
  textContainerStyle?: StyleProp<ViewStyle>
  /** Replaces the default style of the value. */
  inputStyle?: StyleProp<TextStyle>
  /** Replaces the default style of the placeholder. */
  placeholderStyle?: StyleProp<TextStyle>
  accessibilityLabel?: string
}

/** A field that opens a picker when it is pressed. */
export function RumoraFakeTextbox({
  value = '',
  placeholder = '',
  caption = '',
  icon,
  IconComponent,
  onPress,
  errorMessage = '',
  style,
  textContainerStyle,
  inputStyle = styles.text,
  placeholderStyle = styles.text,
  accessibilityLabel,
}: RumoraFakeTextboxProps) {
  const iconElement = IconComponent ? (
    <IconComponent />
  ) : (
    icon && <FontAwesomeIcon name={icon} size={Layout.tinyIconSize} color={Colors.dimgray} />
  )

  return (
    <>
      <RumoraPressable {...generateTestLabel(accessibilityLabel)} onPress={onPress} style={[styles.row, style]}>
        {iconElement && <View style={[styles.icon, caption !== '' && styles.lower]}>{iconElement}</View>}
        <View style={[styles.column, textContainerStyle]}>
          {caption !== '' && (
            <RumoraText size={12} numberOfLines={1} style={styles.caption}>
              {caption}
            </RumoraText>
          )}
          {value === '' ? (
            <RumoraText numberOfLines={2} style={[styles.placeholder, placeholderStyle]}>
              {placeholder}
            </RumoraText>
          ) : (
            <RumoraText numberOfLines={1} style={[styles.value, inputStyle]}>
              {value}
            </RumoraText>
          )}
        </View>
      </RumoraPressable>
      <FieldMessage message={errorMessage} style={[styles.message, iconElement && styles.indented]} />
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { alignItems: 'center', width: Layout.mediumIconSize },
  lower: { marginTop: Layout.mediumMargin },
  column: {
    flex: 1,
    justifyContent: 'center',
    minHeight: Layout.controlHeight,
    paddingLeft: Layout.smallMargin,
    borderBottomWidth: 1,
    borderColor: Colors.gray,
  },
  caption: { marginTop: Layout.tinyMargin, paddingLeft: Layout.tinyMargin, color: Colors.dimgray },
  value: { color: Colors.black },
  placeholder: { color: Colors.dimgray },
  // Moves the message closer to its own field than to the next one.
  message: { marginTop: -Layout.tinyMargin, paddingLeft: Layout.baseMargin },
  indented: { marginLeft: Layout.mediumIconSize },
  text: { padding: Layout.smallMargin, paddingLeft: Layout.tinyMargin, fontSize: 16 },
})
