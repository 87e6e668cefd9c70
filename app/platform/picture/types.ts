import type { ComponentType } from 'react'
import type { ImageStyle, StyleProp } from 'react-native'

export interface PictureProps {
  /** One of the app's own, or an address. */
  source: number | string
  /** What it shows, when it is not there for its looks alone. */
  alt?: string
  contentFit?: 'contain' | 'cover' | 'fill'
  contentPosition?: 'center' | 'left'
  /** Draws its shape in this colour. */
  tintColor?: string
  onLoad?: (size: { width: number; height: number }) => void
  /** It does not come, or is no picture. */
  onError?: () => void
  /** Loads before the pictures around it. */
  isFirst?: boolean
  style?: StyleProp<ImageStyle>
}

export type Picture = ComponentType<PictureProps>
