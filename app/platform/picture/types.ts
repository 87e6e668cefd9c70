import type { ComponentType } from 'react'
import type { ImageStyle, StyleProp } from 'react-native'

export interface PictureProps {
  /** An imported picture of the app, or a URL. */
  source: number | string
  /** Describes the picture for screen readers; empty for decoration. */
  alt?: string
  contentFit?: 'contain' | 'cover' | 'fill'
  contentPosition?: 'center' | 'left'
  /** Fills the shape of the picture with this colour. */
  tintColor?: string
  onLoad?: (size: { width: number; height: number }) => void
  /** Called when the picture has failed to load. It is loaded again when the device is back online. */
  onError?: () => void
  /** Whether this picture is loaded before others. */
  isFirst?: boolean
  style?: StyleProp<ImageStyle>
}

export type Picture = ComponentType<PictureProps>
