import { BackHandler } from 'react-native'

import type { GoBackPastReload, LeaveApp, OnHardwareBack } from './types'

export const onHardwareBack: OnHardwareBack = handler => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler)
  return () => subscription.remove()
}

export const goBackPastReload: GoBackPastReload = () => false

export const leaveApp: LeaveApp = () => BackHandler.exitApp()
