import Ionicons from '@expo/vector-icons/Ionicons'
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'
import { useTexts } from '@/core/texts/i18n'

import { CardRule, CardTitle, StayCard } from '../components/StayCard'
import type { StayHome } from '../types'

const signs: Record<string, ComponentProps<typeof Ionicons>['name']> = {
  LISTRIK: 'flash-outline',
  AIR: 'water-outline',
}

/** The accounts to which a resident pays electricity, water and the grounds. */
export function RealtyBills({ accounts }: { accounts: NonNullable<StayHome['iplBankAccount']> }) {
  const t = useTexts()
  return (
    <StayCard>
      <CardTitle icon="receipt-outline" text={t('myBookings.billInfo')} />
      <CardRule />
      <View style={styles.list}>
        {accounts.map(({ _id, type, bank, bankAccountNumber, bankAccountName }) => {
          const label = typeof type === 'string' ? type.toUpperCase() : 'IPL'
          return (
            <View key={_id}>
              <View style={styles.label}>
                <Ionicons name={signs[label] ?? 'leaf-outline'} size={Layout.tinyIconSize} color={Colors.rumoraRed} />
                <RumoraText bold>{label}</RumoraText>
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
