const controls = 'a, button, input, textarea, [tabindex]'

/**
 * Ignores the second click of a double click if it hits another control than the first one. The first click has then
 * opened or closed something, and the user did not mean the new control.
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
