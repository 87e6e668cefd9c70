import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { FieldMessage } from './FieldMessage'
import { FloatingLabelInput, type FloatingLabelInputProps } from './FloatingLabelInput'

interface RumoraTextInputProps extends Omit<FloatingLabelInputProps, 'isWrong'> {
  errorMessage?: string
  containerStyle?: StyleProp<ViewStyle>
}

/** The usual text field in forms. An error message is shown below it. */
export function RumoraTextInput({ errorMessage = '', containerStyle, onLayout, ...props }: RumoraTextInputProps) {
  return (
    <View onLayout={onLayout} style={[styles.field, containerStyle]}>
      <FloatingLabelInput {...props} isWrong={errorMessage !== ''} />
      <FieldMessage message={errorMessage} />
    </View>
  )
}

const styles = StyleSheet.create({
  // Shares the width with other fields in a row.
  field: { flexShrink: 1, width: '100%' },
})
