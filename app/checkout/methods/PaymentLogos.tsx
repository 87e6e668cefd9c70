import { StyleSheet, View } from 'react-native'

import { brands, findBrand, type Brand } from '@/components/brands'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

interface PaymentLogosProps {
  logos: readonly Brand[]
  isFaint: boolean
  /** Whether screen readers read the logos. Leave it out if the name beside them says the same. */
  areRead?: boolean
}

/** The logos of a payment method, one below the other, or the icon of a card. */
export const PaymentLogos = ({ logos, isFaint, areRead = false }: PaymentLogosProps) => (
  <View aria-hidden={!areRead} style={styles.logos}>
    {logos.length === 0 && <Icon name="card-outline" size={Layout.smallIconSize} color={Colors.dimgray} />}
    {logos.map(({ name, color }) => (
      <RumoraText
        key={name}
        size={logos.length > 1 ? 12 : 14}
        bold
        numberOfLines={1}
        style={{ color: isFaint ? Colors.dimgray : color }}
      >
        {name}
      </RumoraText>
    ))}
  </View>
)

const BANKS = ['mandiri', 'cimb niaga', 'permata', 'bni', 'bri']

/** The logo of a bank. Banks without a logo of their own get the logo of BCA. */
export const bankLogoOf = (name: string): Brand => (BANKS.includes(name.toLowerCase()) && findBrand(name)) || brands.bca

const styles = StyleSheet.create({
  logos: { width: 85 },
})
