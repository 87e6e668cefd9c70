import { StyleSheet, View } from 'react-native'

import { BottomBar } from '@/components/BottomBar'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { RumoraList } from '@/components/lists/RumoraList'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { MessageView } from '@/components/MessageView'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { RumoraText } from '@/components/RumoraText'
import { formatExactPrice } from '@/core/money'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useCurrency } from '@/core/state/currency'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { requestAddOn } from '../../bid/addOnActions'
import { AddOnCard } from './AddOnCard'
import { useAddOnChange } from './useAddOnChange'

/** Lets the guest change the add-ons of the bid that is being paid. */
export default function RumoraAddOnModal({ route }: ScreenProps<'rumoraAddOnModal'>) {
  const t = useTexts()
  const { onConfirm, parentAddOn = [] } = route.params ?? {}
  const { addOns, offer, choiceOf, toggle, choose, total, isSaving, save } = useAddOnChange(parentAddOn)
  const isLoading = useAppSelector(state => state.paymentReducer.isLoadingAddOn)
  const error = useAppSelector(state => state.paymentReducer.addOnError)
  const dispatch = useAppDispatch()
  const currency = useCurrency()

  async function confirm() {
    if (!(await save())) return
    NavigationService.close(route.key)
    onConfirm?.()
  }

  const header = (
    <RumoraHeader
      title={t('addOn.title')}
      showLeftItem={false}
      renderRightItem={() => <RumoraNavigationButton type="close" />}
      centerItemStyle={styles.title}
    />
  )
  return (
    <RumoraScreen header={header} isBusy={isLoading || isSaving}>
      <RumoraList
        data={addOns}
        error={error}
        onRetry={() => dispatch(requestAddOn())}
        renderRow={({ item }) => (
          <AddOnCard
            addOn={item}
            offer={offer}
            choice={choiceOf(item)}
            onPress={() => toggle(item)}
            onChoose={variant => choose(item, variant)}
          />
        )}
        renderEmptyList={() => <MessageView icon="sparkles-outline" message={t('addOn.noAddOn')} />}
        wrapperContainerStyle={styles.cards}
      />
      <BottomBar>
        <View style={styles.total}>
          <RumoraText size={16} bold>
            {t('unitDetailPage.total')}
          </RumoraText>
          <RumoraText size={18} bold style={styles.price} testID="add-on-total">
            {formatExactPrice(total, currency)}
          </RumoraText>
        </View>
        <RumoraButton
          caption={t(onConfirm ? 'common.Continue' : 'common.Confirm')}
          onPress={confirm}
          accessibilityLabel="confirm-add-on-button"
        />
      </BottomBar>
    </RumoraScreen>
  )
}

const styles = StyleSheet.create({
  // Centres the title, because the header only has a button on the right.
  title: { marginLeft: Layout.isIOS ? 0 : 30 },
  cards: { gap: Layout.baseMargin, padding: Layout.baseMargin },
  total: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  price: { color: Colors.rumoraDarkred },
})
