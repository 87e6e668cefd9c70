import { Image } from 'expo-image'
import { useRef } from 'react'

import { onNextReturn } from '../network/onNextReturn'
import type { Picture as Control } from './types'

export const Picture: Control = ({ alt = '', isFirst = false, onLoad, onError, ...props }) => {
  const image = useRef<Image>(null)
  return (
    <Image
      {...props}
      ref={image}
      accessibilityLabel={alt}
      priority={isFirst ? 'high' : 'normal'}
      // Pictures that are bundled with the app load at once and do not need to fade in.
      transition={typeof props.source === 'number' ? 0 : 150}
      onLoad={onLoad && (({ source }) => onLoad(source))}
      onError={() => {
        onNextReturn(() => void image.current?.reloadAsync())
        onError?.()
      }}
    />
  )
}
