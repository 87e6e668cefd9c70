import { useState, type ComponentProps } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { FieldMessage } from '@/components/fields/FieldMessage'
import { FloatingLabelInput } from '@/components/fields/FloatingLabelInput'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

import { PasswordEye } from './PasswordEye'

interface RumoraPasswordInputProps extends Omit<ComponentProps<typeof FloatingLabelInput>, 'isWrong'> {
  errorMessage?: string
  /** The rules for the password, shown in place of the error message. */
  validationMessage?: string
  containerStyle?: StyleProp<ViewStyle>
}

/** A password field with a button that shows or hides the password. */
export function RumoraPasswordInput({
  errorMessage = '',
  validationMessage = '',
  containerStyle,
  textInputStyle,
  ...props
}: RumoraPasswordInputProps) {
  const [isVisible, setIsVisible] = useState(false)

  return (
    <View style={containerStyle}>
      <View>
        <FloatingLabelInput
          autoCapitalize="none"
          autoComplete="current-password"
          maxLength={48}
          selectTextOnFocus
          {...props}
          secureTextEntry={!isVisible}
          isWrong={errorMessage !== ''}
          textInputStyle={[styles.input, textInputStyle]}
        />
        <PasswordEye isVisible={isVisible} onChange={setIsVisible} style={styles.eye} />
      </View>
      {validationMessage ? (
        <RumoraText size={12} style={styles.hint}>
          {validationMessage}
        </RumoraText>
      ) : (
        <FieldMessage message={errorMessage} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  input: { paddingRight: 30 },
  // Places the icon in the corner of the button, whose touch area is larger.
  eye: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    paddingBottom: 5,
  },
  hint: { marginTop: Layout.tinyMargin, color: Colors.dimgray },
})
