import { StyleSheet, View } from 'react-native'

import { BrandName } from '@/components/BrandName'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

/** A card with a masked number, such as "4811 11●● ●●●● 1114". */
export function SavedCard({ maskedCC }: { maskedCC: string }) {
  const number = maskedCC
    .replace(/\s/g, '')
    .replace(/X/gi, '●')
    .replace(/(.{4})(?=.)/g, '$1 ')
  const brand = { 4: 'VISA', 5: 'Mastercard' }[maskedCC[0] ?? '']
  return (
    <View style={styles.card}>
      <RumoraText size={18} bold style={styles.number}>
        {number}
      </RumoraText>
      {brand && <BrandName name={brand} size={14} />}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    padding: Layout.baseMargin,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: Colors.lightGray,
  },
  number: { flex: 1, color: Colors.dimgray },
})
