import type { ComponentType } from 'react'
import type { ImageStyle, StyleProp } from 'react-native'

export interface PictureProps {
  /** One of the app's own, or an address. */
  source: number | string
  /** Describes the picture for screen readers; empty for decoration. */
  alt?: string
  contentFit?: 'contain' | 'cover' | 'fill'
  contentPosition?: 'center' | 'left'
  /** Draws its shape in this colour. */
  tintColor?: string
  onLoad?: (size: { width: number; height: number }) => void
  /** The picture cannot be loaded. */
  onError?: () => void
  /** Loads before other pictures. */
  isFirst?: boolean
  style?: StyleProp<ImageStyle>
}

export type Picture = ComponentType<PictureProps>
