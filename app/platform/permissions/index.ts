import { requestCameraPermissionsAsync } from 'expo-image-picker'
import { PermissionsAndroid, Platform } from 'react-native'

import type { RequestPermissions } from './types'

const { CAMERA, RECORD_AUDIO, BLUETOOTH_CONNECT, POST_NOTIFICATIONS } = PermissionsAndroid.PERMISSIONS

export const requestPermissions: RequestPermissions = async () => {
  const request =
    Platform.OS === 'android'
      ? PermissionsAndroid.requestMultiple([CAMERA, RECORD_AUDIO, BLUETOOTH_CONNECT, POST_NOTIFICATIONS])
      : requestCameraPermissionsAsync()
  await request.catch(() => undefined)
}
