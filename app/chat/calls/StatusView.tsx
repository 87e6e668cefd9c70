import { StyleSheet } from 'react-native'

import { Colors } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import type { Call } from '@/platform/voiceCalls'

import { useDirectCallDuration } from './useDirectCall'

/** Shows the duration of a running call, or how the call has ended. */
export const StatusView = ({ call, statusInProgress }: { call: Call; statusInProgress: boolean }) =>
  statusInProgress ? <Duration call={call} /> : <StatusLine text={call.endResult ?? ''} />

const Duration = ({ call }: { call: Call }) => <StatusLine text={useDirectCallDuration(call)} />

export const StatusLine = ({ text }: { text: string }) => (
  <RumoraText size={16} style={styles.line}>
    {text}
  </RumoraText>
)

const styles = StyleSheet.create({ line: { color: Colors.gray } })
