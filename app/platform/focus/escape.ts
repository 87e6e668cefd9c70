/** Calls the handler when Escape is pressed and nothing covers the element. For browsers only. */
export function listenToEscape(element: Element, handler: () => void) {
  function listen(event: KeyboardEvent) {
    const isCovered = element.closest('[inert]') ?? document.querySelector('dialog[open]')
    if (event.key !== 'Escape' || event.isComposing || event.defaultPrevented || isCovered) return
    event.preventDefault()
    handler()
  }
  // Listens in the capture phase, because fields of react-native-web do not pass keys on.
  document.addEventListener('keydown', listen, { capture: true })
  return () => document.removeEventListener('keydown', listen, { capture: true })
}
