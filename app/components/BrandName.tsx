import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'

import { findBrand } from './brands'
import { Colors } from './looks/StyleConstants'
import { RumoraText } from './RumoraText'

interface BrandNameProps {
  name: string
  /** By default the colour of the bank or card with this name. */
  color?: string
  size?: ComponentProps<typeof RumoraText>['size']
}

/** The name of a bank, card or wallet in its brand colour. */
export function BrandName({ name, color, size = 28 }: BrandNameProps) {
  const brand = findBrand(name)
  return (
    <RumoraText bold size={size} style={[styles.name, { color: color ?? brand?.color ?? Colors.black }]}>
      {brand?.name ?? name}
    </RumoraText>
  )
}

const styles = StyleSheet.create({ name: { textAlign: 'center' } })
