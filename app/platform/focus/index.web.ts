import { listenToEscape } from './escape'
import type { FocusedField, FocusPages, TakeFocus } from './types'

export const takeFocus: TakeFocus = (view, onEscape, onPressBeside) => {
  const before = document.activeElement as HTMLElement | null
  const element = view as unknown as HTMLElement
  // A text field inside the view may already have the focus.
  const isInside = element.contains(before)

  // Works even when nothing has the focus, for example after a press has disabled the focused button.
  const ignoreEscape = listenToEscape(element, onEscape)
  const listen = ({ target }: MouseEvent) => {
    const isBeside = target !== element && (target as Element).contains(element)
    if (isBeside && !element.closest('[inert]')) onPressBeside?.()
  }
  document.addEventListener('click', listen)

  if (!isInside) element.focus({ preventScroll: true })
  return () => {
    ignoreEscape()
    document.removeEventListener('click', listen)
    if (!isInside && before) giveFocusBack(before)
  }
}

/**
 * Moves the focus back to an element. If the element is disabled, it gets the focus once it is enabled again, unless
 * the user has focused something else by then.
 */
function giveFocusBack(element: HTMLElement) {
  element.focus({ preventScroll: true })
  if (!element.matches(':disabled')) return
  const observer = new MutationObserver(() => {
    observer.disconnect()
    if (document.activeElement === document.body) element.focus({ preventScroll: true })
  })
  observer.observe(element, { attributeFilter: ['disabled'] })
}

export const focusedField: FocusedField = () => {
  const element = document.activeElement
  // Text fields of react-native-web have the methods of a native view.
  return element?.matches('input, textarea') ? (element as unknown as ReturnType<FocusedField>) : null
}

export const focusPages: FocusPages = row => (row as unknown as HTMLElement | null)?.focus({ preventScroll: true })
