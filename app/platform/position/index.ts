import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location'

import { withinTime } from '@/core/time/withinTime'

import type { GetPosition } from './types'

const POSITION_TIMEOUT = 10_000

export const getPosition: GetPosition = async () => {
  try {
    await requestForegroundPermissionsAsync()
    const recent = await getLastKnownPositionAsync({ maxAge: POSITION_TIMEOUT })
    const found =
      recent ?? (await withinTime(getCurrentPositionAsync({ accuracy: Accuracy.Balanced }), POSITION_TIMEOUT))
    return found?.coords
  } catch {
    return undefined
  }
}
