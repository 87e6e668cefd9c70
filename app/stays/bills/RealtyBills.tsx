import { StyleSheet, View } from 'react-native'

import { Icon, type IconName } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

import { CardRule, CardTitle, StayCard } from '../components/StayCard'
import type { StayHome } from '../types'

interface BillKind {
  icon: IconName
  name?: 'stay.electricity' | 'stay.water'
}

/** Icons and names for kinds of bills. The keys are the backend's names. */
const billKinds: Record<string, BillKind | undefined> = {
  LISTRIK: { icon: 'flash-outline', name: 'stay.electricity' },
  AIR: { icon: 'water-outline', name: 'stay.water' },
}

/** The bank accounts to which a resident pays for electricity, water and building maintenance. */
export function RealtyBills({ accounts }: { accounts: NonNullable<StayHome['iplBankAccount']> }) {
  const t = useTexts()
  return (
    <StayCard>
      <CardTitle icon="receipt-outline" text={t('myBookings.billInfo')} />
      <CardRule />
      <View style={styles.list}>
        {accounts.map(({ _id, type, bank, bankAccountNumber, bankAccountName }) => {
          const label = typeof type === 'string' ? type.toUpperCase() : 'IPL'
          const { icon, name } = billKinds[label] ?? { icon: 'leaf-outline' }
          return (
            <View key={_id}>
              <View style={styles.label}>
                <Icon name={icon} size={Layout.tinyIconSize} color={Colors.rumoraRed} />
                <RumoraText bold>{name ? t(name).toUpperCase() : label}</RumoraText>
              </View>
              <RumoraText selectable>{`${bank} - ${bankAccountNumber}`}</RumoraText>
              <RumoraText>{bankAccountName}</RumoraText>
            </View>
          )
        })}
      </View>
    </StayCard>
  )
}

const styles = StyleSheet.create({
  list: { gap: Layout.baseMargin },
  label: { flexDirection: 'row', alignItems: 'center', gap: Layout.tinyMargin },
})
