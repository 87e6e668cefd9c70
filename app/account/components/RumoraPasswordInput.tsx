import Ionicons from '@expo/vector-icons/Ionicons'
import { useState, type ComponentProps } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { FieldMessage } from '@/components/fields/FieldMessage'
import { FloatingLabelInput } from '@/components/fields/FloatingLabelInput'
import { RumoraPressable } from '@/components/RumoraPressable'
import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'
import { useTexts } from '@/core/texts/i18n'

interface RumoraPasswordInputProps extends Omit<ComponentProps<typeof FloatingLabelInput>, 'isWrong'> {
  errorMessage?: string
  /** What a password has to be like. It takes the place of the message. */
  validationMessage?: string
  containerStyle?: StyleProp<ViewStyle>
}

/** A password, which can be seen. */
export function RumoraPasswordInput({
  errorMessage = '',
  validationMessage = '',
  containerStyle,
  textInputStyle,
  ...props
}: RumoraPasswordInputProps) {
  const t = useTexts()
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
        <RumoraPressable
          style={styles.eye}
          onPress={() => setIsVisible(!isVisible)}
          aria-label={t(isVisible ? 'password.hide' : 'password.show')}
        >
          <Ionicons
            name={isVisible ? 'eye-outline' : 'eye-off-outline'}
            size={Layout.tinyIconSize}
            color={Colors.dimgray}
          />
        </RumoraPressable>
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
  // Easy to hit, with its sign at the end of the line.
  eye: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    width: Layout.touchSize,
    height: Layout.touchSize,
    paddingBottom: 5,
  },
  hint: { marginTop: Layout.tinyMargin, color: Colors.dimgray },
})
