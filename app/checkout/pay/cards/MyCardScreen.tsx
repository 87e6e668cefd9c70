import { StyleSheet, View } from 'react-native'

import { removeSavedCard } from '@/account/actions'
import { getUserData } from '@/account/selectors'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { Layout } from '@/components/looks/StyleConstants'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { askToRemove } from '../askToRemove'
import { NothingSaved } from '../NothingSaved'
import { SavedCard } from './SavedCard'

export default function MyCardScreen() {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const user = useAppSelector(getUserData)
  const isRemoving = useAppSelector(state => state.userReducer.isLoadingRemoveSavedCard)
  const card = user.isLoggedIn ? user.ccInfo : undefined
  const isUsable = card && ![card.maskedCC, card.midtransToken, card.xenditToken].includes('')

  async function remove() {
    const result = await dispatch(removeSavedCard())
    if (result.status === 'success') DropdownHolder.alert('success', t('addUserCard.message.successRemove'))
    else DropdownHolder.alert('error', result.reason || t('addUserCard.message.failedRemove'))
  }

  return (
    <RumoraScreen
      header={<RumoraHeader title={t('userCard.title')} renderLeftItem={() => <RumoraNavigationButton />} />}
      isBusy={isRemoving}
    >
      {isUsable ? (
        <View style={styles.content}>
          <SavedCard maskedCC={card.maskedCC} />
          <RumoraButton
            caption={t('userCard.remove')}
            onPress={() => askToRemove(t('addUserCard.message.alert1'), remove)}
            accessibilityLabel="remove-card-button"
          />
        </View>
      ) : (
        <NothingSaved
          icon="card-outline"
          message={t('userCard.notyet')}
          caption={t('userCard.add')}
          onAdd={() => NavigationService.navigate('addCreditCard', { onClose: () => void NavigationService.goBack() })}
        />
      )}
    </RumoraScreen>
  )
}

const styles = StyleSheet.create({ content: { gap: Layout.baseMargin, padding: Layout.baseMargin } })
