import { hide, preventAutoHideAsync } from 'expo-splash-screen'

import type { HideSplash } from './types'

preventAutoHideAsync().catch(() => undefined)

export const hideSplash: HideSplash = hide
