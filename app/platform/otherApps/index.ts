import { Linking } from 'react-native'

import type { OpenOutside } from './types'

export const openOutside: OpenOutside = address =>
  Linking.openURL(address).then(
    () => true,
    () => false,
  )
