import Ionicons from '@expo/vector-icons/Ionicons'
import { StyleSheet, View } from 'react-native'

import { brandColors } from '@/components/brandColors'
import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'

/** How the brands write themselves; all others write their name. */
const words: Partial<Record<string, string>> = {
  visa: 'VISA',
  bca: 'BCA',
  bni: 'BNI',
  bri: 'BRI',
  'cimb niaga': 'CIMB',
  permata: 'Permata',
  gopay: 'GoPay',
  ovo: 'OVO',
  dana: 'DANA',
  shopeepay: 'ShopeePay',
}

/** The signs of a way to pay, in a column of their own. */
export const PaymentSigns = ({ names, isFaint }: { names: readonly string[]; isFaint: boolean }) => (
  <View aria-hidden style={styles.signs}>
    {names.map(name =>
      name in brandColors ? (
        <RumoraText
          key={name}
          size={names.length > 1 ? 12 : 14}
          bold
          numberOfLines={1}
          style={{ color: isFaint ? Colors.dimgray : brandColors[name] }}
        >
          {words[name] ?? name}
        </RumoraText>
      ) : (
        <Ionicons key={name} name="card-outline" size={Layout.smallIconSize} color={Colors.dimgray} />
      ),
    )}
  </View>
)

const BANKS = ['mandiri', 'cimb niaga', 'permata', 'bni', 'bri']

/** The sign of a bank; one that has none is served by BCA. */
export const bankSignOf = (name: string) => BANKS.find(bank => bank === name.toLowerCase()) ?? 'bca'

const styles = StyleSheet.create({
  signs: { width: 85 },
})
