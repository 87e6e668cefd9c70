import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native'

import btnAudioOff from '@/images/sendbird-calls/btnAudioOff.svg'
import btnAudioOffDisabled from '@/images/sendbird-calls/btnAudioOffDisabled.svg'
import btnAudioOffSelected from '@/images/sendbird-calls/btnAudioOffSelected.svg'
import btnBluetooth from '@/images/sendbird-calls/btnBluetooth.svg'
import btnBluetoothDisabled from '@/images/sendbird-calls/btnBluetoothDisabled.svg'
import btnBluetoothSelected from '@/images/sendbird-calls/btnBluetoothSelected.svg'
import btnCallEnd from '@/images/sendbird-calls/btnCallEnd.svg'
import btnCallVoiceAccept from '@/images/sendbird-calls/btnCallVoiceAccept.svg'
import btnCallVoiceDisabled from '@/images/sendbird-calls/btnCallVoiceDisabled.svg'
import btnCallVoiceTertiaryDisabled from '@/images/sendbird-calls/btnCallVoiceTertiaryDisabled.svg'
import btnSpeaker from '@/images/sendbird-calls/btnSpeaker.svg'
import btnSpeakerDisabled from '@/images/sendbird-calls/btnSpeakerDisabled.svg'
import btnSpeakerSelected from '@/images/sendbird-calls/btnSpeakerSelected.svg'
import Call from '@/images/sendbird-calls/icCall.svg'
import CallFilled from '@/images/sendbird-calls/icCallFilled.svg'
import CallFilled_3 from '@/images/sendbird-calls/icCallFilled_3.svg'
import AudioOff from '@/images/sendbird-calls/iconAudioOff.svg'
import Avatar from '@/images/sendbird-calls/iconAvatar.svg'
import Bluetooth from '@/images/sendbird-calls/iconBluetooth.svg'
import Speaker from '@/images/sendbird-calls/iconSpeaker.svg'
import User from '@/images/sendbird-calls/icUser.svg'
import { Picture } from '@/platform/picture'

/** The icons of the call screens. */
const Assets = {
  btnAudioOff,
  btnAudioOffDisabled,
  btnAudioOffSelected,
  btnBluetooth,
  btnBluetoothDisabled,
  btnBluetoothSelected,
  btnCallEnd,
  btnCallVoiceAccept,
  btnCallVoiceDisabled,
  btnCallVoiceTertiaryDisabled,
  btnSpeaker,
  btnSpeakerDisabled,
  btnSpeakerSelected,
  Call,
  CallFilled,
  CallFilled_3,
  AudioOff,
  Avatar,
  Bluetooth,
  Speaker,
  User,
}

interface SBIconProps {
  icon: keyof typeof Assets
  size?: number
  color?: string
  containerStyle?: StyleProp<ViewStyle>
  style?: ImageStyle
}

export const SBIcon = ({ icon, size = 24, color, containerStyle, style }: SBIconProps) => (
  <View style={[styles.container, containerStyle]}>
    <Picture
      source={Assets[icon]}
      contentFit="contain"
      tintColor={color}
      style={{ width: size, height: size, ...style }}
    />
  </View>
)

const styles = StyleSheet.create({ container: { alignItems: 'center', justifyContent: 'center' } })
