import { dismissKeyboard, useKeyboardHeight } from '@/platform/keyboard'

/** In milliseconds. */
const KEYBOARD_LEAVES_IN = 100

/** Sends the keyboard away and waits for it, so that the panel under it slides out whole. */
export function useKeyboardGone() {
  const isShown = useKeyboardHeight() > 0
  return async () => {
    if (!isShown) return
    dismissKeyboard()
    await new Promise(resolve => setTimeout(resolve, KEYBOARD_LEAVES_IN))
  }
}
