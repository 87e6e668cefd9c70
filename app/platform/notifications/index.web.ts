import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { notices } from '@/components/overlays/notices'

import { openLine } from '../live'
import { getPushToken } from '../pushToken'
import type { NotificationData, NotificationPress, Notifications } from './types'

let tellPress: ((press: NotificationPress) => void) | undefined

/** A page hears all messages itself, also in the background, and shows its notifications inside the app. */
export const notifications: Notifications = {
  askPermission: () => Promise.resolve(),

  show({ id = '', title, body, data = {}, buttons = [], isLasting, hiddenOn }) {
    const onPress = (button?: string) => tellPress?.({ id, data, button })
    if (isLasting) notices.show({ id, title, buttons, hiddenOn, data, onPress })
    else DropdownHolder.alert('info', title, body, () => onPress())
    return Promise.resolve()
  },

  dismiss: id => Promise.resolve(notices.dismiss(id)),

  onPress(listener) {
    tellPress = listener
    return () => (tellPress = undefined)
  },

  onMessage(listener) {
    const line = getPushToken().then(token =>
      openLine(token, ({ type, data }) => {
        if (type === 'push') listener(data as NotificationData)
      }),
    )
    return () => void line.then(opened => opened.close())
  },

  takeUnheard: () => Promise.resolve(0),
  listShown: () => Promise.resolve(notices.list().map(({ data = {} }) => data)),
}
