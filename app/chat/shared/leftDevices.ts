import { STORAGE_KEY } from '@/core/constants'
import { createOutbox } from '@/core/http/outbox'
import { removeToken, type PushToken } from '@/platform/chat'

interface LeftDevice extends PushToken {
  /** Of the user who has signed out. */
  accessToken: string
}

const leftDevices = createOutbox<LeftDevice>(STORAGE_KEY.LEFT_DEVICES)

const unregister = ({ accessToken, ...token }: LeftDevice) => removeToken(accessToken, token)

/** Unregisters the device of a user who has signed out, as soon as the service can be reached. */
export const takeOffDevice = (device: LeftDevice) => leftDevices.post(device, unregister)

/** Unregisters the devices of users who signed out while offline. */
export const takeOffLeftDevices = () => leftDevices.sendAll(unregister)
