import { useEffect, useState } from 'react'
import { StatusBar, StyleSheet, View } from 'react-native'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'

import { Colors } from '@/components/looks/StyleConstants'
import { leaveApp } from '@/platform/hardwareBack'
import { notifications } from '@/platform/notifications'
import { voiceCalls } from '@/platform/voiceCalls'

import { callIdOf } from './callData'
import { DirectCallControllerView } from './DirectCallControllerView'
import { useDirectCall } from './useDirectCall'

/** The screen that a phone shows for an incoming call, in a separate window outside the app. */
export default function IncomingCallScreen() {
  const [callId, setCallId] = useState<string>()

  useEffect(() => {
    void findCall()
      .catch(() => undefined)
      .then(found => (found ? setCallId(found) : leaveApp()))
  }, [])

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <StatusBar barStyle="light-content" />
      {callId ? <IncomingCall callId={callId} /> : <View style={styles.empty} />}
    </SafeAreaProvider>
  )
}

/** Finds the newest call that has a notification and has not ended. */
async function findCall(): Promise<string | undefined> {
  const shown = await notifications.listShown()
  return shown.flatMap(data => callIdOf(data) ?? []).find(id => !voiceCalls.isEnded(id))
}

function IncomingCall({ callId }: { callId: string }) {
  const call = useDirectCall(callId, leaveApp)
  return call ? <DirectCallControllerView call={call} status={call.status} /> : <View style={styles.empty} />
}

const styles = StyleSheet.create({ empty: { flex: 1, backgroundColor: Colors.rumoraRed } })
