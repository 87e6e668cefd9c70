/** Calls the handler when the user presses Escape and no dialog covers the element. Works only in browsers. */
export function listenToEscape(element: Element, handler: () => void) {
  function listen(event: KeyboardEvent) {
    const isCovered = element.closest('[inert]') ?? document.querySelector('dialog[open]')
    if (event.key !== 'Escape' || event.isComposing || event.defaultPrevented || isCovered) return
    event.preventDefault()
    handler()
  }
  // Listens in the capture phase, because text fields of react-native-web stop the propagation of key events.
  document.addEventListener('keydown', listen, { capture: true })
  return () => document.removeEventListener('keydown', listen, { capture: true })
}
