import Ionicons from '@expo/vector-icons/Ionicons'
import { StyleSheet, View } from 'react-native'

import { brandColors, brandName } from '@/components/brands'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

/** The logos of a way to pay, in a column. */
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
          {brandName(name)}
        </RumoraText>
      ) : (
        <Ionicons key={name} name="card-outline" size={Layout.smallIconSize} color={Colors.dimgray} />
      ),
    )}
  </View>
)

const BANKS = ['mandiri', 'cimb niaga', 'permata', 'bni', 'bri']

/** The logo of a bank; banks without one show that of BCA. */
export const bankSignOf = (name: string) => BANKS.find(bank => bank === name.toLowerCase()) ?? 'bca'

const styles = StyleSheet.create({
  signs: { width: 85 },
})
