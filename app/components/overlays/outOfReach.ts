import { Layout } from '../looks/StyleConstants'

/** Props for a view behind an overlay: its content can neither be focused nor read aloud. */
export const outOfReach = Layout.isAndroid || Layout.isIOS ? { 'aria-hidden': true } : { inert: true }
