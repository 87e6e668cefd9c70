import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { shadows } from '@/components/looks/shadows'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

import { PropertyImage } from '../PropertyImage'

interface CarouselCardProps {
  name: string
  photo?: string
  width: number
  photoHeight: number
  onPress: () => void
  /** The URL of the home's page, for links in browsers. */
  url?: string
  accessibilityLabel: string
  photoOverlay: ReactNode
  /** Drawn outside the pressable area, so that pressing the heart does not open the page. */
  heart?: ReactNode
  children: ReactNode
}

/** The common layout of cards in a horizontal row: a photo and a name, with `children` below. */
export const CarouselCard = ({
  name,
  photo,
  width,
  photoHeight,
  photoOverlay,
  heart,
  children,
  ...card
}: CarouselCardProps) => (
  <View>
    <RumoraPressable
      onPress={card.onPress}
      url={card.url}
      pressedOpacity={0.9}
      style={[styles.card, { width }]}
      {...generateTestLabel(card.accessibilityLabel)}
    >
      <PropertyImage imageURI={photo} style={[styles.photo, { height: photoHeight }]}>
        {photoOverlay}
      </PropertyImage>
      <RumoraText bold numberOfLines={1}>
        {name}
      </RumoraText>
      {children}
    </RumoraPressable>
    {heart}
  </View>
)

const styles = StyleSheet.create({
  card: {
    gap: Layout.smallMargin,
    padding: Layout.baseMargin,
    borderRadius: Layout.baseMargin,
    backgroundColor: Colors.white,
    boxShadow: shadows.raised,
  },
  photo: { borderRadius: Layout.mediumRadius },
})
