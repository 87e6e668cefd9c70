import { Alert } from 'react-native'

import type { AskUser } from './types'

export const askUser: AskUser = ({ title = '', message, buttons, isDismissible = true, onDismiss }) =>
  Alert.alert(title, message, buttons, { cancelable: isDismissible, onDismiss })
