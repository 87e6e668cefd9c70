import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Colors, Layout } from '@/components/looks/StyleConstants'

interface TintedButtonProps extends ComponentProps<typeof RumoraButton> {
  tint: 'orange' | 'green' | 'red'
}

/** A small button in a pale colour. */
export const TintedButton = ({ tint, style, ...props }: TintedButtonProps) => (
  <RumoraButton
    {...props}
    type="bordered"
    hitSlop={Layout.tinyMargin}
    textStyle={tint === 'red' ? styles.redWords : styles.words}
    style={[styles.button, styles[tint], style]}
  />
)

const styles = StyleSheet.create({
  button: { height: 35, paddingHorizontal: Layout.smallMargin },
  orange: { borderColor: Colors.rumoraOrange, backgroundColor: '#FDEFDD' },
  green: { borderColor: Colors.green, backgroundColor: Colors.lighterGreen },
  red: { borderColor: Colors.rumoraRed, backgroundColor: Colors.bgRed },
  words: { color: Colors.black },
  redWords: { color: Colors.rumoraDarkred },
})
