import { device } from '../device'
import type { GetPushToken } from './types'

export const getPushToken: GetPushToken = async () => `sandbox-${await device.getUniqueId()}`
