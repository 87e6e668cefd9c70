import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'

import { fetchUserData } from '@/account/actions'
import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon, type IconName } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

/** The links to the saved payment data: the bank account for refunds and the credit card. */
export default function MyPaymentsScreen() {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const isLoading = useAppSelector(state => state.userReducer.isLoading)
  useEffect(() => void dispatch(fetchUserData()), [dispatch])
  return (
    <RumoraScreen
      header={<RumoraHeader title={t('userPayment.title')} renderLeftItem={() => <RumoraNavigationButton />} />}
      isBusy={isLoading}
    >
      <View style={styles.rows}>
        <SavedDataLink icon="wallet-outline" label={t('userPayment.bank')} route="myBankAccount" />
        <SavedDataLink icon="card-outline" label={t('userPayment.card')} route="myCard" />
      </View>
    </RumoraScreen>
  )
}

interface SavedDataLinkProps {
  icon: IconName
  label: string
  route: 'myBankAccount' | 'myCard'
}

const SavedDataLink = ({ icon, label, route }: SavedDataLinkProps) => (
  <RumoraPressable {...generateTestLabel(route)} onPress={() => NavigationService.navigate(route)} style={styles.row}>
    <Icon name={icon} size={Layout.smallIconSize} color={Colors.dimgray} />
    <RumoraText size={16} style={styles.label}>
      {label}
    </RumoraText>
    <Icon name="chevron-forward" size={Layout.tinyIconSize} color={Colors.gray} />
  </RumoraPressable>
)

const styles = StyleSheet.create({
  rows: { gap: Layout.baseMargin, padding: Layout.baseMargin },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.baseMargin,
    minHeight: 60,
    padding: Layout.baseMargin,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: Colors.lightGray,
  },
  label: { flex: 1 },
})
