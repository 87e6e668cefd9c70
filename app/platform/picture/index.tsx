import { Image } from 'expo-image'

import type { Picture as Control } from './types'

export const Picture: Control = ({ alt = '', isFirst = false, onLoad, onError, ...props }) => (
  <Image
    {...props}
    accessibilityLabel={alt}
    priority={isFirst ? 'high' : 'normal'}
    // The app's own pictures are there at once.
    transition={typeof props.source === 'number' ? 0 : 150}
    onLoad={onLoad && (({ source }) => onLoad(source))}
    onError={onError && (() => onError())}
  />
)
