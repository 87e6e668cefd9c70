import { StyleSheet } from 'react-native'

import { RumoraText } from '@/components/RumoraText'

/** The banks whose sign people know, with its colour. */
const colours: Partial<Record<string, string>> = {
  BCA: '#0066AE',
  BTN: '#00549A',
  BNI: '#00606B',
  BRI: '#00529C',
  Permata: '#00805A',
  Danamon: '#B85400',
  Mandiri: '#003D79',
  'Mandiri Syariah': '#00695C',
}

export const BankSign = ({ name }: { name: string }) =>
  name in colours && (
    <RumoraText size={28} bold aria-hidden numberOfLines={1} style={[styles.sign, { color: colours[name] }]}>
      {name}
    </RumoraText>
  )

const styles = StyleSheet.create({ sign: { height: 55, fontStyle: 'italic', lineHeight: 55 } })
