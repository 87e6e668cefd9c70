import { StyleSheet, View } from 'react-native'

import { NavigationService, type ScreenProps } from '@/core/navigation'

import { DirectCallControllerView } from './DirectCallControllerView'
import { useDirectCall } from './useDirectCall'

/** The screen of a call. It closes when the call has ended. */
export default function DialerScreen({ route: { key, params } }: ScreenProps<'dialer'>) {
  const call = useDirectCall(params?.callId, () => NavigationService.close(key))
  return call ? <DirectCallControllerView call={call} status={call.status} /> : <View style={styles.empty} />
}

const styles = StyleSheet.create({ empty: { flex: 1, backgroundColor: '#2C2C2C' } })
