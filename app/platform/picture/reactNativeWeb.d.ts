import type { ReactElement } from 'react'

declare module 'react-native' {
  /** Creates a DOM element that accepts React Native styles. */
  export function unstable_createElement(type: string, props: object): ReactElement
}
