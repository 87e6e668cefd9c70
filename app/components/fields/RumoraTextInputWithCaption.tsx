import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

import { Icon, type IconName } from '../Icon'
import { Colors, Layout } from '../looks/StyleConstants'
import { RumoraText } from '../RumoraText'
import { FieldInput, type FieldInputProps } from './FieldInput'
import { FieldMessage } from './FieldMessage'

interface RumoraTextInputWithCaptionProps extends Omit<FieldInputProps, 'style' | 'isWrong'> {
  caption: string
  /** The style of the caption. */
  textStyle?: StyleProp<TextStyle>
  icon?: IconName
  bordered?: boolean
  errorMessage?: string
  containerStyle?: StyleProp<ViewStyle>
  textInputStyle?: StyleProp<TextStyle>
}

/** A text field with a fixed caption above it. */
export function RumoraTextInputWithCaption({
  caption,
  textStyle,
  icon,
  bordered = false,
  errorMessage = '',
  containerStyle,
  textInputStyle,
  ...props
}: RumoraTextInputWithCaptionProps) {
  return (
    <View>
      <View style={[styles.row, bordered && styles.bordered, containerStyle]}>
        {icon && <Icon name={icon} size={Layout.tinyIconSize} color={Colors.dimgray} style={styles.icon} />}
        <View style={styles.column}>
          <RumoraText size={12} aria-hidden style={[styles.caption, textStyle]}>
            {caption}
          </RumoraText>
          <FieldInput
            aria-label={caption}
            isWrong={errorMessage !== ''}
            {...props}
            style={[styles.input, textInputStyle]}
          />
        </View>
      </View>
      <FieldMessage message={errorMessage} style={[styles.message, icon && styles.indented]} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', marginBottom: Layout.tinyMargin },
  bordered: { borderWidth: 1, borderColor: Colors.gray },
  icon: { width: Layout.mediumIconSize, paddingBottom: 13, textAlign: 'center' },
  column: { flex: 1, paddingTop: Layout.smallMargin, borderBottomWidth: 1, borderColor: Colors.gray },
  caption: { paddingLeft: Layout.baseMargin, color: Colors.dimgray },
  // The input has the padding, so that the whole field can be pressed.
  input: { minHeight: Layout.touchSize, paddingVertical: Layout.smallMargin, paddingLeft: Layout.baseMargin },
  message: { marginTop: 0, color: Colors.rumoraDarkred },
  indented: { marginLeft: Layout.mediumIconSize },
})
