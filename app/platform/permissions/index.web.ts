import type { AskForCamera, OpenSettings, RequestPermissions } from './types'

/** Does nothing, because browsers ask for each permission when it is first needed. */
export const requestPermissions: RequestPermissions = () => Promise.resolve()

/** Photos are taken by the system's camera app, so the page needs no permission. */
export const askForCamera: AskForCamera = () => Promise.resolve('granted')

export const openSettings: OpenSettings = () => Promise.resolve()
