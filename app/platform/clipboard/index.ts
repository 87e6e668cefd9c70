import { setStringAsync } from 'expo-clipboard'

import type { Copy } from './types'

export const copy: Copy = text => setStringAsync(text).catch(() => false)
