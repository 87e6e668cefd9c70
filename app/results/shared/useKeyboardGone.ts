import { wait } from '@/core/time/wait'
import { dismissKeyboard, useKeyboardHeight } from '@/platform/keyboard'

/** Milliseconds until the keyboard has slid out. */
const KEYBOARD_TIME = 100

/** Hides the keyboard and waits for it, so that the panel slides out completely. */
export function useKeyboardGone() {
  const isShown = useKeyboardHeight() > 0
  return async () => {
    if (!isShown) return
    dismissKeyboard()
    await wait(KEYBOARD_TIME)
  }
}
