import { Layout } from '../looks/StyleConstants'

/** Props for a view behind an overlay. They keep its content from being focused or read aloud. */
export const outOfReach = Layout.isAndroid || Layout.isIOS ? { 'aria-hidden': true } : { inert: true }
