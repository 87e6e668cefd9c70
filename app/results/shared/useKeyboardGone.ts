import { dismissKeyboard, useKeyboardHeight } from '@/platform/keyboard'

/** In milliseconds. */
const KEYBOARD_LEAVES_IN = 100

/** Hides the keyboard and waits for it, so that the panel slides out completely. */
export function useKeyboardGone() {
  const isShown = useKeyboardHeight() > 0
  return async () => {
    if (!isShown) return
    dismissKeyboard()
    await new Promise(resolve => setTimeout(resolve, KEYBOARD_LEAVES_IN))
  }
}
