import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '../looks/StyleConstants'
import { RumoraText } from '../RumoraText'
import { FieldInput } from './FieldInput'

export const CODE_LENGTH = 6

interface CodeInputProps {
  value: string
  onChange: (code: string) => void
  /** The border colour of the next empty cell. */
  activeColor?: string
  'aria-label': string
  accessibilityLabel?: string
}

/**
 * Six cells for a one-time code. A single transparent text field covers them, so that the phone can fill in the code
 * and users can paste it.
 */
export function CodeInput({ value, onChange, activeColor = Colors.rumoraRed, ...label }: CodeInputProps) {
  const [isFocused, setIsFocused] = useState(false)

  function change(text: string) {
    const digits = text.replace(/\D/g, '')
    const added = digits.slice(value.length)
    // When a complete code is pasted, it replaces the previous digits.
    onChange((added.length < CODE_LENGTH ? digits : added).slice(0, CODE_LENGTH))
  }

  return (
    <View style={styles.cells}>
      {Array.from({ length: CODE_LENGTH }, (_, index) => (
        <View
          key={index}
          aria-hidden
          style={[styles.cell, isFocused && index === value.length && { borderWidth: 2, borderColor: activeColor }]}
        >
          <RumoraText size={18} bold>
            {value[index]}
          </RumoraText>
        </View>
      ))}
      <FieldInput
        {...label}
        value={value}
        onChangeText={change}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        keyboardType="phone-pad"
        autoComplete="one-time-code"
        caretHidden
        selectionColor={Colors.transparent}
        style={styles.input}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  cells: { alignSelf: 'center', flexDirection: 'row', gap: Layout.smallMargin },
  cell: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 45,
    height: 50,
    borderWidth: 1,
    borderRadius: Layout.baseRadius,
    borderColor: Colors.gray,
  },
  // Only the text is transparent, because iPhones cannot focus or fill in a completely invisible field.
  input: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, padding: 0, color: Colors.transparent },
})
