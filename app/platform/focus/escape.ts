/** In the browser: runs at Escape while nothing lies over the element. Whoever takes the key keeps it from what is below. */
export function listenToEscape(element: Element, handler: () => void) {
  function listen(event: KeyboardEvent) {
    const isCovered = element.closest('[inert]') ?? document.querySelector('dialog[open]')
    if (event.key !== 'Escape' || event.defaultPrevented || isCovered) return
    event.preventDefault()
    handler()
  }
  document.addEventListener('keydown', listen)
  return () => document.removeEventListener('keydown', listen)
}
