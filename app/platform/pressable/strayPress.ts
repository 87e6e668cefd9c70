const controls = 'a, button, input, textarea, [tabindex]'

/**
 * Ignores the second click of a double click if the first one has opened or closed something, so that another control
 * is now under the mouse.
 */
export function ignoreStrayPresses() {
  let pressed: Element | null = null
  const check = (event: MouseEvent) => {
    const control = (event.target as Element).closest(controls)
    // `detail` is the number of clicks in quick succession at the same position.
    if (event.detail < 2 || control === pressed) {
      pressed = control
      return
    }
    event.preventDefault()
    event.stopImmediatePropagation()
  }
  addEventListener('click', check, { capture: true })
}
