import type { ComponentProps } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewProps, type ViewStyle } from 'react-native'

import { RumoraPressable } from '../buttons/RumoraPressable'
import { FontAwesomeIcon } from '../FontAwesomeIcon'
import { generateTestLabel } from '../generateTestLabel'
import { Colors, Layout } from '../looks/StyleConstants'
import { RumoraText } from '../RumoraText'
import { FieldMessage } from './FieldMessage'

interface RumoraTextboxPickerProps {
  label: string
  labelStyle?: StyleProp<TextStyle>
  /** The selected value, or "" when nothing is selected. */
  value?: string
  /** Props of the element that shows the value. */
  textProps?: ComponentProps<typeof RumoraText>
  onPress: ComponentProps<typeof RumoraPressable>['onPress']
  editable?: boolean
  errorMessage?: string
  style?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
  onLayout?: ViewProps['onLayout']
  accessibilityLabel?: string
}

/** A form field that opens a picker when it is pressed. */
export function RumoraTextboxPicker({
  label,
  labelStyle,
  value = '',
  textProps,
  onPress,
  editable = true,
  errorMessage = '',
  style,
  containerStyle,
  onLayout,
  accessibilityLabel,
}: RumoraTextboxPickerProps) {
  const isEmpty = value === ''
  return (
    <RumoraPressable
      {...generateTestLabel(accessibilityLabel)}
      onPress={onPress}
      onLayout={onLayout}
      style={containerStyle}
    >
      <RumoraText size={12} numberOfLines={1} style={[styles.label, labelStyle]}>
        {!isEmpty && label}
      </RumoraText>
      <View style={[styles.line, !editable && styles.fixed, errorMessage !== '' && styles.wrong, style]}>
        <RumoraText
          size={14}
          numberOfLines={2}
          {...textProps}
          style={[styles.text, isEmpty && styles.empty, !editable && styles.fixedText]}
        >
          {isEmpty ? label : value}
        </RumoraText>
        {editable && <FontAwesomeIcon name="angle-down" size={Layout.tinyIconSize} color={Colors.rumoraDarkgray} />}
      </View>
      <FieldMessage message={errorMessage} />
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  // The label takes up the same height while it is empty, so that the form does not move when a value is selected.
  label: { minHeight: 20, lineHeight: 20, color: Colors.dimgray },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 30,
    paddingTop: 2,
    borderBottomWidth: 1,
    borderColor: Colors.gray,
  },
  fixed: { backgroundColor: Colors.lightergray },
  wrong: { borderColor: Colors.rumoraRed, backgroundColor: Colors.bgRed },
  text: { flex: 1, color: Colors.black },
  empty: { color: Colors.dimgray },
  fixedText: { color: Colors.dimgray },
})
