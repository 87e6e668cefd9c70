import { useTexts } from '@/core/texts/i18n'
import type { AudioDevice } from '@/platform/voiceCalls'

import { CallButton } from './CallButton'

interface AudioDeviceButtonProps {
  currentAudioDevice?: AudioDevice
  availableAudioDevices?: AudioDevice[]
  onSelectAudioDevice: (device: AudioDevice) => void
}

/** Two buttons that switch a call to the speaker or to Bluetooth, and back to the earpiece. */
export function AudioDeviceButton(props: AudioDeviceButtonProps) {
  const { currentAudioDevice, availableAudioDevices = [], onSelectAudioDevice } = props
  const t = useTexts()
  const isSpeaker = currentAudioDevice === 'SPEAKERPHONE'
  const isBluetooth = currentAudioDevice === 'BLUETOOTH'
  const hasBluetooth = availableAudioDevices.includes('BLUETOOTH')
  const bluetoothIcon = hasBluetooth ? 'btnBluetooth' : 'btnBluetoothDisabled'
  return (
    <>
      <CallButton
        icon={isSpeaker ? 'btnSpeakerSelected' : 'btnSpeaker'}
        name={t('call.speaker')}
        isOn={isSpeaker}
        disabled={availableAudioDevices.length === 0}
        onPress={() => onSelectAudioDevice(isSpeaker ? 'EARPIECE' : 'SPEAKERPHONE')}
        accessibilityLabel="speaker-button"
      />
      <CallButton
        icon={isBluetooth ? 'btnBluetoothSelected' : bluetoothIcon}
        name={t('call.bluetooth')}
        isOn={isBluetooth}
        disabled={!hasBluetooth}
        onPress={() => onSelectAudioDevice(isBluetooth ? 'EARPIECE' : 'BLUETOOTH')}
        accessibilityLabel="bluetooth-button"
      />
    </>
  )
}
