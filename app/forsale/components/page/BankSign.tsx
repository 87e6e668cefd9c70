import { StyleSheet } from 'react-native'

import { brandColors } from '@/components/brandColors'
import { RumoraText } from '@/components/RumoraText'

export const BankSign = ({ name }: { name: string }) =>
  name.toLowerCase() in brandColors && (
    <RumoraText
      size={28}
      bold
      aria-hidden
      numberOfLines={1}
      style={[styles.sign, { color: brandColors[name.toLowerCase()] }]}
    >
      {name}
    </RumoraText>
  )

const styles = StyleSheet.create({ sign: { height: 55, fontStyle: 'italic', lineHeight: 55 } })
