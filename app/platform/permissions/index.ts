import { requestCameraPermissionsAsync } from 'expo-image-picker'
import { Linking, PermissionsAndroid, Platform } from 'react-native'

import type { AskForCamera, OpenSettings, RequestPermissions } from './types'

const { CAMERA, RECORD_AUDIO, BLUETOOTH_CONNECT, POST_NOTIFICATIONS } = PermissionsAndroid.PERMISSIONS

export const requestPermissions: RequestPermissions = async () => {
  const request =
    Platform.OS === 'android'
      ? PermissionsAndroid.requestMultiple([CAMERA, RECORD_AUDIO, BLUETOOTH_CONNECT, POST_NOTIFICATIONS])
      : requestCameraPermissionsAsync()
  await request.catch(() => undefined)
}

export const askForCamera: AskForCamera = async () => {
  const { granted, canAskAgain } = await requestCameraPermissionsAsync()
  if (granted) return 'granted'
  return canAskAgain ? 'denied' : 'blocked'
}

export const openSettings: OpenSettings = () => Linking.openSettings()
