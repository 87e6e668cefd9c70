import { Layout } from '../looks/StyleConstants'

/** On a view: nothing in it can be touched, focused or read aloud. */
export const outOfReach = Layout.isAndroid || Layout.isIOS ? { 'aria-hidden': true } : { inert: true }
