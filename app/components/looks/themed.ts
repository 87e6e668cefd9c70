import type { TextStyle } from 'react-native'

import { Theme } from './Theme'

type Token = `$${string}`
type ThemedStyle = { [Property in keyof TextStyle]: TextStyle[Property] | Token } & {
  mb?: Token | number
  paddingX?: Token | number
  paddingY?: Token | number
}

const longNames: Record<string, string> = {
  mb: 'marginBottom',
  paddingX: 'paddingHorizontal',
  paddingY: 'paddingVertical',
}

/** Replaces the tokens of `Theme` in a style: `themed({ color: '$primary', fontSize: '$1', mb: '$2' })`. */
export const themed = (style: ThemedStyle): TextStyle =>
  Object.fromEntries(
    Object.entries(style).map(([name, value]) => [longNames[name] ?? name, scaleOf(name)[value as Token] ?? value]),
  )

function scaleOf(property: string): Record<Token, string | number> {
  if (/color$/i.test(property)) return Theme.colors
  return property === 'fontSize' ? Theme.fontSizes : Theme.space
}
