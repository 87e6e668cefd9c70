import { Image } from 'expo-image'

import type { Picture as Control } from './types'

export const Picture: Control = ({ alt = '', isFirst = false, onLoad, onError, ...props }) => (
  <Image
    {...props}
    accessibilityLabel={alt}
    priority={isFirst ? 'high' : 'normal'}
    // Pictures that are bundled with the app load at once and do not need to fade in.
    transition={typeof props.source === 'number' ? 0 : 150}
    onLoad={onLoad && (({ source }) => onLoad(source))}
    onError={onError && (() => onError())}
  />
)
