import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraImage } from '@/components/RumoraImage'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import { voiceCalls, type Call, type CallStatus } from '@/platform/voiceCalls'

import { AudioDeviceButton } from './AudioDeviceButton'
import { CallButton } from './CallButton'
import { SBIcon } from './SBIcon'
import { StatusLine, StatusView } from './StatusView'

/** Shows a ringing or running call with its buttons. */
export function DirectCallControllerView({ call, status }: { call: Call; status: CallStatus }) {
  const { top } = useSafeAreaInsets()
  const isInProgress = status !== 'pending' && status !== 'ended'
  return (
    <View style={[styles.frame, { paddingTop: top }]}>
      <ScrollView style={styles.background} contentContainerStyle={styles.content}>
        {isInProgress && call.isVideoCall ? <View /> : <CallPartner call={call} status={status} />}
        {status !== 'ended' && <Controls call={call} isInProgress={isInProgress} />}
      </ScrollView>
    </View>
  )
}

function CallPartner({ call, status }: { call: Call; status: CallStatus }) {
  const t = useTexts()
  const { role, caller, callee, remoteUser } = call
  const other = role === 'callee' ? caller : role === 'caller' ? callee : undefined
  const name = other?.nickname || t('call.noName')
  const isInProgress = status !== 'pending' && status !== 'ended'
  return (
    <View style={styles.person}>
      {remoteUser?.profileUrl ? (
        <RumoraImage source={remoteUser.profileUrl} resizeMode="cover" style={styles.photo} />
      ) : (
        <SBIcon icon="Avatar" size={120} containerStyle={styles.photo} />
      )}
      <RumoraText role="heading" size={28} bold numberOfLines={2} style={styles.name}>
        {name}
      </RumoraText>
      {status === 'pending' ? (
        <StatusLine text={role === 'caller' ? t('call.calling') : t('call.incoming')} />
      ) : (
        <StatusView call={call} statusInProgress={isInProgress} />
      )}
      {isInProgress && call.isRemoteAudioEnabled === false && (
        <View style={styles.muted}>
          <SBIcon icon="AudioOff" size={20} />
          <RumoraText style={styles.mutedText}>{t('call.isMuted', { name })}</RumoraText>
        </View>
      )}
    </View>
  )
}

function Controls({ call, isInProgress }: { call: Call; isInProgress: boolean }) {
  const t = useTexts()
  const { callId, role, audioDevice, availableAudioDevices } = call
  const isMuted = call.isLocalAudioEnabled === false
  const isRinging = role === 'callee' && !isInProgress

  const mute = (
    <CallButton
      icon={isMuted ? 'btnAudioOffSelected' : 'btnAudioOff'}
      name={t('call.mute')}
      isOn={isMuted}
      onPress={() => voiceCalls.setMuted(callId, !isMuted)}
      accessibilityLabel="mute-button"
    />
  )
  return (
    <View style={styles.controls}>
      {isInProgress && (
        <View style={styles.row}>
          {mute}
          <AudioDeviceButton
            currentAudioDevice={audioDevice}
            availableAudioDevices={availableAudioDevices}
            onSelectAudioDevice={device => voiceCalls.selectAudioDevice(callId, device)}
          />
        </View>
      )}
      <View style={styles.row}>
        {isRinging && (
          <CallButton
            icon="btnCallVoiceAccept"
            name={t('call.accept')}
            onPress={() => voiceCalls.accept(callId)}
            accessibilityLabel="accept-call-button"
          />
        )}
        {!isInProgress && mute}
        <CallButton
          icon="btnCallEnd"
          name={isRinging ? t('call.decline') : t('call.end')}
          onPress={() => voiceCalls.end(callId)}
          accessibilityLabel="end-call-button"
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: Colors.rumoraRed },
  background: { backgroundColor: '#2C2C2C' },
  content: { flexGrow: 1, justifyContent: 'space-between', paddingTop: 120, paddingBottom: 80 },
  person: { alignItems: 'center', gap: Layout.tinyMargin, paddingHorizontal: Layout.baseMargin },
  photo: { width: 120, height: 120, marginBottom: Layout.baseMargin, borderRadius: 60, overflow: 'hidden' },
  name: { color: Colors.white, textAlign: 'center' },
  muted: { flexDirection: 'row', gap: Layout.tinyMargin, marginTop: Layout.hugeMargin },
  mutedText: { color: Colors.white },
  controls: { gap: 40, paddingTop: 40 },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 40 },
})
