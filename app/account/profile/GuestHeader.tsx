import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraImage } from '@/components/RumoraImage'
import wave from '@/images/wave.svg'

import { SignInInvitation } from '../shared/SignInInvitation'
import { SocialButtons } from '../signIn/SocialButtons'

/** The top of the Profile tab for guests: all ways to sign in or register. */
export function GuestHeader({ onSocialSignIn }: { onSocialSignIn: ComponentProps<typeof SocialButtons>['onPress'] }) {
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.header, { paddingTop: Math.max(WAVE_HEIGHT, top) + Layout.smallMargin }]}>
      <RumoraImage source={wave} resizeMode="stretch" style={styles.wave} />
      <SignInInvitation isOnRed />
      <SocialButtons onPress={onSocialSignIn} />
    </View>
  )
}

const WAVE_HEIGHT = 45

const styles = StyleSheet.create({
  header: {
    gap: Layout.smallMargin,
    paddingHorizontal: Layout.baseMargin,
    paddingBottom: Layout.mediumMargin,
    backgroundColor: Colors.rumoraRed,
  },
  wave: { position: 'absolute', top: 0, right: 0, left: 0, height: WAVE_HEIGHT },
})
