import type { PhoneParts } from '../phone'
import { shownChildren, type ScreenElement } from './element'

/**
 * The colour of the clock and the other signs at the top. On iPhones, the visible screen of a stack decides, and
 * `StatusBar` only has an effect outside of stacks.
 */
export function clockColour({ screen, system, bars }: PhoneParts) {
  const style = (system.name === 'ios' && styleOfScreen(screen.getRoots())) || bars.style
  return style.startsWith('light') ? 'white' : 'black'
}

/** The innermost screen that has a style counts. */
function styleOfScreen(elements: ScreenElement[]): string | undefined {
  for (const element of elements) {
    const style = styleOfScreen(shownChildren(element)) || element.props.statusBarStyle
    if (style) return style
  }
  return undefined
}
