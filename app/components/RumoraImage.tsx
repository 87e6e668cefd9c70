import { useState, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Picture } from '@/platform/picture'

import { Layout } from './looks/StyleConstants'

const fits = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const

interface RumoraImageProps {
  source: number | string
  resizeMode?: keyof typeof fits
  /** Without a height in `style`, the picture is as wide as the app and keeps its proportions. */
  style?: StyleProp<ViewStyle>
  /** The description for screen readers. Leave it out for decorative pictures. */
  alt?: string
  onError?: () => void
  /** Drawn over the picture. */
  children?: ReactNode
}

export function RumoraImage({ source, resizeMode = 'contain', style, alt, onError, children }: RumoraImageProps) {
  // Starts with a height of 1, because phones do not load a picture that has no size.
  const [height, setHeight] = useState(1)
  const hasHeight = StyleSheet.flatten(style)?.height !== undefined
  const fit = ({ width, height }: { width: number; height: number }) =>
    width > 0 && setHeight(Math.round((Layout.screenWidth * height) / width))

  return (
    <View style={[styles.frame, { height }, style]}>
      <Picture
        source={source}
        contentFit={fits[resizeMode]}
        alt={alt}
        onLoad={hasHeight ? undefined : fit}
        onError={onError}
        style={styles.picture}
      />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
})
