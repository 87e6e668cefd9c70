import type { ReactElement } from 'react'

declare module 'react-native' {
  /** An element of the browser that takes the styles of the app. */
  export function unstable_createElement(type: string, props: object): ReactElement
}
