import { Linking } from 'react-native'

import type { OpenOutside } from './types'

export const openOutside: OpenOutside = url =>
  Linking.openURL(url).then(
    () => true,
    () => false,
  )
