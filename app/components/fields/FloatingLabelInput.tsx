import { useEffect, useState } from 'react'
import { Animated, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native'

import { Colors } from '../looks/StyleConstants'
import { slide } from '../overlays/slide'
import { RumoraText } from '../RumoraText'
import { useReducedMotion } from '../useReducedMotion'
import { FieldInput, type FieldInputProps } from './FieldInput'

export interface FloatingLabelInputProps extends Omit<FieldInputProps, 'style'> {
  label?: string
  /** The colour of the line and the cursor while the field has the focus. */
  labelColor?: string
  labelStyle?: StyleProp<TextStyle>
  textInputStyle?: StyleProp<TextStyle>
}

/** An underlined text field. Its label moves up while the field has the focus or contains a text. */
export function FloatingLabelInput({
  value = '',
  label = '',
  labelColor = Colors.rumoraOrange,
  labelStyle,
  textInputStyle,
  isWrong = false,
  editable = true,
  placeholder,
  onFocus,
  onBlur,
  ...props
}: FloatingLabelInputProps) {
  const [isFocused, setIsFocused] = useState(false)
  const isFloating = isFocused || value !== ''
  const [rise] = useState(() => new Animated.Value(isFloating ? 1 : 0))
  const isReduced = useReducedMotion()

  useEffect(() => {
    const height = isFloating ? 1 : 0
    if (isReduced) rise.setValue(height)
    else slide(rise, height).start()
  }, [rise, isFloating, isReduced])

  const between = (resting: number, floating: number) =>
    rise.interpolate({ inputRange: [0, 1], outputRange: [resting, floating] })

  return (
    <View>
      <View
        style={[
          styles.line,
          !editable && styles.fixedLine,
          isWrong && styles.wrongLine,
          isFocused && { borderBottomWidth: 2, borderColor: labelColor },
        ]}
      />
      <FieldInput
        {...props}
        isWrong={isWrong}
        aria-label={label}
        value={value}
        placeholder={isFloating ? placeholder : undefined}
        editable={editable}
        selectionColor={labelColor}
        onFocus={event => {
          setIsFocused(true)
          onFocus?.(event)
        }}
        onBlur={event => {
          setIsFocused(false)
          onBlur?.(event)
        }}
        style={[styles.input, textInputStyle, !editable && styles.fixedText]}
      />
      <Animated.View
        style={[
          styles.label,
          { transform: [{ translateY: between(LABEL_HEIGHT + 5, 0) }, { scale: between(1, 12 / 14) }] },
        ]}
      >
        <RumoraText size={14} aria-hidden numberOfLines={1} style={[styles.labelText, labelStyle]}>
          {label}
        </RumoraText>
      </Animated.View>
    </View>
  )
}

const LABEL_HEIGHT = 20

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    top: LABEL_HEIGHT,
    right: 0,
    bottom: 0,
    left: 0,
    borderBottomWidth: 1,
    borderColor: '#E0E0E0',
  },
  fixedLine: { backgroundColor: Colors.lightergray },
  wrongLine: { borderColor: Colors.rumoraRed, backgroundColor: Colors.bgRed },
  // The input also covers the area of the label, so that a press on the label focuses the field. In browsers,
  // `position` keeps the underline from covering the input.
  input: { position: 'relative', minHeight: 50, padding: 0, paddingTop: LABEL_HEIGHT + 2 },
  fixedText: { color: Colors.dimgray },
  label: { position: 'absolute', maxWidth: '100%', transformOrigin: 'left', pointerEvents: 'none' },
  labelText: { color: Colors.dimgray },
})
