import type { AskForCamera, OpenSettings, RequestPermissions } from './types'

/** Browsers ask when something is used for the first time. */
export const requestPermissions: RequestPermissions = () => Promise.resolve()

/** Photos are taken by the system's camera app, so the page needs no permission. */
export const askForCamera: AskForCamera = () => Promise.resolve('granted')

export const openSettings: OpenSettings = () => Promise.resolve()
