import { useEffect, useState } from 'react'
import { Keyboard, Platform } from 'react-native'

import type { DismissKeyboard, UseKeyboardHeight } from './types'

// Only iOS tells beforehand, and moves with the keyboard.
const [showEvent, hideEvent] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const)

export const dismissKeyboard: DismissKeyboard = () => Keyboard.dismiss()

export const useKeyboardHeight: UseKeyboardHeight = () => {
  const [height, setHeight] = useState(() => Keyboard.metrics()?.height ?? 0)

  useEffect(() => {
    const shown = Keyboard.addListener(showEvent, ({ endCoordinates }) => setHeight(endCoordinates.height))
    const hidden = Keyboard.addListener(hideEvent, () => setHeight(0))
    return () => {
      shown.remove()
      hidden.remove()
    }
  }, [])

  return height
}
