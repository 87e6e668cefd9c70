import { STORAGE_KEY } from '@/core/constants'
import { createOutbox } from '@/core/outbox'
import { removeToken, type PushToken } from '@/platform/chat'

interface LeftDevice extends PushToken {
  /** Of the user who has signed out. */
  accessToken: string
}

const leftDevices = createOutbox<LeftDevice>(STORAGE_KEY.LEFT_DEVICES, ({ accessToken, ...token }) =>
  removeToken(accessToken, token),
)

/** Neither messages nor calls of that user reach this device any more, as soon as the service can be told. */
export const takeOffDevice = (device: LeftDevice) => leftDevices.post(device)

/** Does so for users who have signed out without a connection. */
export const takeOffLeftDevices = () => leftDevices.sendAll()
