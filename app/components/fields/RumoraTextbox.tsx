import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

import { Icon, type IconName } from '../Icon'
import { Colors, Layout } from '../looks/StyleConstants'
import { FieldInput, type FieldInputProps } from './FieldInput'

interface RumoraTextboxProps extends Omit<FieldInputProps, 'style' | 'isWrong' | 'children'> {
  icon?: IconName
  bordered?: boolean
  isError?: boolean
  containerStyle?: StyleProp<ViewStyle>
  textInputStyle?: StyleProp<TextStyle>
  /** Shown at the end of the text box, for example an icon. */
  children?: ReactNode
}

/** A text box without a label. Screen readers read its placeholder as the name. */
export function RumoraTextbox({
  icon,
  bordered = false,
  isError = false,
  containerStyle,
  textInputStyle,
  children,
  ...props
}: RumoraTextboxProps) {
  return (
    <View style={[styles.box, bordered && styles.bordered, containerStyle, isError && styles.wrong]}>
      {icon && <Icon name={icon} size={25} color={Colors.gray} style={styles.icon} />}
      <FieldInput aria-label={props.placeholder} isWrong={isError} {...props} style={[styles.input, textInputStyle]} />
      {children}
      {isError && <Icon name="close-circle" size={Layout.tinyIconSize} color={Colors.rumoraRed} />}
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: Layout.controlHeight,
    marginBottom: Layout.tinyMargin,
    borderBottomWidth: 1,
    borderColor: Colors.gray,
  },
  bordered: { borderWidth: 1 },
  wrong: { borderBottomWidth: 2, borderBottomColor: Colors.rumoraRed },
  icon: { width: 40, textAlign: 'center' },
  input: { flex: 1, minWidth: 0, height: Layout.controlHeight, paddingHorizontal: Layout.smallMargin },
})
