import { StyleSheet, View } from 'react-native'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { CustomActivityIndicator } from '@/components/CustomActivityIndicator'
import { RumoraList } from '@/components/lists/RumoraList'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { MessageView } from '@/components/MessageView'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { RumoraText } from '@/components/RumoraText'
import type { ScreenProps } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'

import { CodeBar } from './CodeBar'
import { CouponCard } from './CouponCard'
import { useCoupons } from './useCoupons'

/** Lets the guest choose a coupon from the list, or type its code. */
export default function RumoraCouponModal({ route }: ScreenProps<'rumoraCouponModal'>) {
  const t = useTexts()
  const { list, retry, code, type, use, error, isApplying } = useCoupons(
    route.params?.fromScreen ?? 'payment',
    route.key,
  )

  const header = (
    <RumoraHeader
      title={t('common.coupon')}
      showLeftItem={false}
      renderRightItem={() => <RumoraNavigationButton type="close" />}
      centerItemStyle={styles.title}
    />
  )
  return (
    <RumoraScreen header={header} isBusy={isApplying}>
      <CodeBar code={code} error={error} isDisabled={!list} onType={type} onApply={() => use(code)} />
      <RumoraList
        data={list?.status === 'success' ? list.data : []}
        keyOf={coupon => coupon._id || coupon.code}
        renderRow={({ item }) => <CouponCard coupon={item} onUse={() => use(item.code, item._id)} />}
        isLoading={!list}
        renderPlaceholder={<Searching />}
        error={list?.status === 'failed' ? list.reason : null}
        onRetry={retry}
        renderEmptyList={() => (
          <MessageView icon="pricetags-outline" message={t('paymentPage.coupon.noAvailableCoupon')} />
        )}
        wrapperStyle={styles.list}
        wrapperContainerStyle={styles.cards}
      />
    </RumoraScreen>
  )
}

function Searching() {
  const t = useTexts()
  return (
    <View style={styles.searching}>
      <View>
        <CustomActivityIndicator />
      </View>
      <RumoraText size={16}>{t('paymentPage.coupon.loadingAvailableCoupon')}</RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  // Centres the title, because the header only has a button on the right.
  title: { marginLeft: Layout.isIOS ? 0 : 30 },
  list: { backgroundColor: Colors.lightergray },
  cards: { gap: Layout.baseMargin, padding: Layout.baseMargin },
  searching: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Layout.baseMargin },
})
