import type { AskForCamera, OpenSettings, RequestPermissions } from './types'

/** A browser wants to be asked at the moment of need only. */
export const requestPermissions: RequestPermissions = () => Promise.resolve()

/** Photos are taken by the camera app of the system, which needs none. */
export const askForCamera: AskForCamera = () => Promise.resolve('granted')

export const openSettings: OpenSettings = () => Promise.resolve()
