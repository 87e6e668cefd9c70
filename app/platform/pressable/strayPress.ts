const controls = 'a, button, input, textarea, [tabindex]'

/**
 * Ignores the second half of a double press when the first half has opened or closed something, so that it does not hit
 * what is there now.
 */
export function ignoreStrayPresses() {
  let pressed: Element | null = null
  const check = (event: MouseEvent) => {
    const control = (event.target as Element).closest(controls)
    // `detail` is the number of quick presses at the same place.
    if (event.detail < 2 || control === pressed) {
      pressed = control
      return
    }
    event.preventDefault()
    event.stopImmediatePropagation()
  }
  addEventListener('click', check, { capture: true })
}
