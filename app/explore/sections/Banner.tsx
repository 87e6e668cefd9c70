import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraImage } from '@/components/RumoraImage'

interface BannerProps {
  picture: number | string
  /** The text in the picture, for screen readers. */
  title: string
  onPress: () => void
  accessibilityLabel: string
  /** The colour that is shown until the picture has loaded. */
  background?: string
  /** Content over the picture. */
  children?: ReactNode
}

/** A pressable picture. */
export const Banner = ({
  picture,
  title,
  onPress,
  accessibilityLabel,
  background = Colors.bgGray,
  children,
}: BannerProps) => (
  <RumoraPressable onPress={onPress} pressedOpacity={0.8} aria-label={title} {...generateTestLabel(accessibilityLabel)}>
    <RumoraImage source={picture} resizeMode="cover" style={[styles.picture, { backgroundColor: background }]}>
      {children}
    </RumoraImage>
  </RumoraPressable>
)

const styles = StyleSheet.create({
  picture: { width: 300, height: 150, borderRadius: Layout.baseMargin },
})
