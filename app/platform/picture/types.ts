import type { ComponentType } from 'react'
import type { ImageStyle, StyleProp } from 'react-native'

export interface PictureProps {
  /** A picture of the app, or an address. */
  source: number | string
  /** Describes the picture for screen readers; empty for decoration. */
  alt?: string
  contentFit?: 'contain' | 'cover' | 'fill'
  contentPosition?: 'center' | 'left'
  /** Fills the shape of the picture with this colour. */
  tintColor?: string
  onLoad?: (size: { width: number; height: number }) => void
  /** Called when the picture cannot be loaded. */
  onError?: () => void
  /** Whether it is loaded before other pictures. */
  isFirst?: boolean
  style?: StyleProp<ImageStyle>
}

export type Picture = ComponentType<PictureProps>
