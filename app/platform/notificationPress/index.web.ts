import type { OnNotificationPress } from './types'

export const onNotificationPress: OnNotificationPress = () => () => undefined
