/** In the browser: runs at Escape while nothing lies over the element. Whoever takes the key keeps it from what is below. */
export function listenToEscape(element: Element, handler: () => void) {
  function listen(event: KeyboardEvent) {
    const isCovered = element.closest('[inert]') ?? document.querySelector('dialog[open]')
    if (event.key !== 'Escape' || event.isComposing || event.defaultPrevented || isCovered) return
    event.preventDefault()
    handler()
  }
  // Fields of react-native-web keep their keys to themselves, so the page listens before they do.
  document.addEventListener('keydown', listen, { capture: true })
  return () => document.removeEventListener('keydown', listen, { capture: true })
}
