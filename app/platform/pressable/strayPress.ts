const controls = 'a, button, input, textarea, [tabindex]'

/**
 * The second half of a double press is meant for what the first has hit. Where that has opened or closed something,
 * whatever now lies there gets no press.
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
