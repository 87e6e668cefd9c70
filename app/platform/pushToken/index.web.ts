import { device } from '../device'
import type { GetPushToken, OnNewPushToken } from './types'

export const getPushToken: GetPushToken = async () => `sandbox-${await device.getUniqueId()}`

export const onNewPushToken: OnNewPushToken = () => () => undefined
