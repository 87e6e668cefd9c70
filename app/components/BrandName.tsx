import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'

import { brandColors, brandSpelling } from './brands'
import { Colors } from './looks/StyleConstants'
import { RumoraText } from './RumoraText'

interface BrandNameProps {
  name: string
  size?: ComponentProps<typeof RumoraText>['size']
  /** Shows the name in white, for coloured backgrounds. */
  isWhite?: boolean
}

/** The name of a bank, card or wallet in its brand colour. */
export const BrandName = ({ name, size = 28, isWhite = false }: BrandNameProps) => (
  <RumoraText
    bold
    size={size}
    style={[styles.name, { color: isWhite ? Colors.white : (brandColors[name.toLowerCase()] ?? Colors.black) }]}
  >
    {brandSpelling(name)}
  </RumoraText>
)

const styles = StyleSheet.create({ name: { textAlign: 'center' } })
