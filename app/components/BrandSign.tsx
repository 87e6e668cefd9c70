import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'

import { brandColors, brandName } from './brands'
import { Colors } from './looks/StyleConstants'
import { RumoraText } from './RumoraText'

interface BrandSignProps {
  name: string
  size?: ComponentProps<typeof RumoraText>['size']
  /** Whether the name is white, for a coloured background. */
  isWhite?: boolean
}

/** The name of a bank, card or wallet in its brand colour. */
export const BrandSign = ({ name, size = 28, isWhite = false }: BrandSignProps) => (
  <RumoraText
    bold
    size={size}
    style={[styles.sign, { color: isWhite ? Colors.white : (brandColors[name.toLowerCase()] ?? Colors.black) }]}
  >
    {brandName(name)}
  </RumoraText>
)

const styles = StyleSheet.create({ sign: { textAlign: 'center' } })
