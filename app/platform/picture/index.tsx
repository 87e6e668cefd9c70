import { Image } from 'expo-image'

import type { Picture as Control } from './types'

export const Picture: Control = ({ alt = '', onLoad, ...props }) => (
  <Image {...props} accessibilityLabel={alt} transition={150} onLoad={onLoad && (({ source }) => onLoad(source))} />
)
