import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location'

import { withinTime } from '@/core/time/withinTime'

import type { GetPosition } from './types'

const TIME_OUT = 10_000

export const getPosition: GetPosition = async () => {
  try {
    await requestForegroundPermissionsAsync()
    const recent = await getLastKnownPositionAsync({ maxAge: TIME_OUT })
    const found = recent ?? (await withinTime(getCurrentPositionAsync({ accuracy: Accuracy.Balanced }), TIME_OUT))
    return found?.coords
  } catch {
    return undefined
  }
}
