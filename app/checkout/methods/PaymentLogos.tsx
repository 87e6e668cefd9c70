import Ionicons from '@expo/vector-icons/Ionicons'
import { StyleSheet, View } from 'react-native'

import { brandColors, brandSpelling } from '@/components/brands'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

/** The logos of a payment method, one below the other. */
export const PaymentLogos = ({ names, isFaint }: { names: readonly string[]; isFaint: boolean }) => (
  <View aria-hidden style={styles.logos}>
    {names.map(name =>
      name in brandColors ? (
        <RumoraText
          key={name}
          size={names.length > 1 ? 12 : 14}
          bold
          numberOfLines={1}
          style={{ color: isFaint ? Colors.dimgray : brandColors[name] }}
        >
          {brandSpelling(name)}
        </RumoraText>
      ) : (
        <Ionicons key={name} name="card-outline" size={Layout.smallIconSize} color={Colors.dimgray} />
      ),
    )}
  </View>
)

const BANKS = ['mandiri', 'cimb niaga', 'permata', 'bni', 'bri']

/** The name of a bank's logo. Banks without a logo of their own get the logo of BCA. */
export const bankLogoOf = (name: string) => BANKS.find(bank => bank === name.toLowerCase()) ?? 'bca'

const styles = StyleSheet.create({
  logos: { width: 85 },
})
