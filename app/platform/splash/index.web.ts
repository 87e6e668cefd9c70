import type { HideSplash } from './types'

export const hideSplash: HideSplash = () => document.getElementById('splash')?.remove()
