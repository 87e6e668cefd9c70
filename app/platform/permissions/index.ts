import { requestCameraPermissionsAsync } from 'expo-image-picker'
import { Linking, PermissionsAndroid, Platform } from 'react-native'

import { askInTurn } from './askInTurn'
import type { AskForCamera, OpenSettings, RequestPermissions } from './types'

const { CAMERA, POST_NOTIFICATIONS } = PermissionsAndroid.PERMISSIONS

const askAtStart = (): Promise<unknown> =>
  Platform.OS === 'android'
    ? PermissionsAndroid.requestMultiple([CAMERA, POST_NOTIFICATIONS])
    : requestCameraPermissionsAsync()

export const requestPermissions: RequestPermissions = () =>
  askInTurn(askAtStart).then(
    () => undefined,
    () => undefined,
  )

export const askForCamera: AskForCamera = async () => {
  const { granted, canAskAgain } = await requestCameraPermissionsAsync()
  if (granted) return 'granted'
  return canAskAgain ? 'denied' : 'blocked'
}

export const openSettings: OpenSettings = () => Linking.openSettings()
