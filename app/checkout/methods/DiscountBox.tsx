import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { firebase } from '@/platform/firebase'
import { togglePublicCoupon } from '@/property/actions'
import { getPublicCoupon } from '@/property/selectors'

import type { PricedOffer } from '../pricedOffer'
import { getOffer } from '../selectors'
import { setDiscount } from '../updates'
import { getPointSelection } from './pointOptions'

const icons = { coupon: 'ticket-outline', point: 'person-circle-outline' } as const

/** The discount of an order, or the buttons for choosing one. */
export function DiscountBox({ offer }: { offer: PricedOffer }) {
  if (!offer.discountable) return null
  return offer.discount ? <AppliedDiscount discount={offer.discount} /> : <DiscountChoice offer={offer} />
}

function AppliedDiscount({ discount }: { discount: NonNullable<PricedOffer['discount']> }) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const publicCoupon = useAppSelector(getPublicCoupon)
  const { type, title, convertedAmount } = discount
  const isFromHome = type === 'coupon' && publicCoupon?.isUsed && publicCoupon._id === discount.couponId

  function remove() {
    firebase.analytics().logEvent('click_remove_coupon', { screen_name: 'payment' })
    dispatch(setDiscount())
    if (isFromHome) dispatch(togglePublicCoupon())
  }

  return (
    <View>
      <View style={styles.box}>
        {type && <Icon name={icons[type]} size={Layout.smallIconSize} color={Colors.black} />}
        <View style={styles.words}>
          <View style={styles.title}>
            <RumoraText bold numberOfLines={2} style={styles.shrinking}>
              {title}
            </RumoraText>
            <Icon name="checkmark-circle" size={Layout.tinyIconSize} color={Colors.green} />
          </View>
          {type === 'coupon' && (
            <RumoraText size={12} style={styles.quiet}>
              {t('paymentPage.coupon.youSave', { amount: convertedAmount })}
            </RumoraText>
          )}
        </View>
        <RumoraPressable onPress={remove} style={styles.remove} testID="remove-discount">
          <RumoraText bold style={styles.red}>
            {t('common.remove')}
          </RumoraText>
        </RumoraPressable>
      </View>
      {isFromHome && !publicCoupon.isEntered && (
        <RumoraText size={12} style={[styles.red, styles.note]}>
          {t('paymentPage.coupon.autoApplied')}
        </RumoraText>
      )}
    </View>
  )
}

function DiscountChoice({ offer }: { offer: PricedOffer }) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const options = useAppSelector(getPointSelection)
  const { guestInfo } = useAppSelector(getOffer)

  function findCoupon() {
    firebase.analytics().logEvent('click_use_coupon', { screen_name: 'payment' })
    NavigationService.navigate('rumoraCouponModal', { fromScreen: 'payment' })
  }

  function choosePoints() {
    const { genId, name } = offer.accommodation
    firebase
      .analytics()
      .logEvent('click_use_rumora_point', { screen_name: 'payment', gen_id: genId, property_name: name })
    NavigationService.navigate('rumoraSelectionModal', {
      title: 'paymentPage.point.title',
      placeholder: 'paymentPage.point.dontHave',
      itemList: options,
      onSelect(index) {
        const { point, text, value } = options[index] ?? {}
        if (text && value) dispatch(setDiscount({ type: 'point', point: Number(point), amount: value, title: text }))
      },
    })
  }

  return (
    <View style={styles.choice}>
      <RumoraButton
        type="bordered"
        caption={t('paymentPage.coupon.label')}
        onPress={findCoupon}
        style={styles.button}
        accessibilityLabel="use-coupon-button"
      />
      {guestInfo && guestInfo.name === guestInfo.guestName && (
        <RumoraButton
          type="bordered"
          caption={t('paymentPage.point.label')}
          onPress={choosePoints}
          style={styles.button}
          accessibilityLabel="use-point-button"
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.smallMargin,
    minHeight: 60,
    paddingHorizontal: Layout.baseMargin,
    paddingVertical: Layout.tinyMargin,
    borderWidth: 1,
    borderColor: Colors.lightGray,
    borderRadius: Layout.baseRadius,
  },
  words: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: Layout.tinyMargin },
  shrinking: { flexShrink: 1 },
  quiet: { color: Colors.dimgray },
  red: { color: Colors.rumoraDarkred },
  remove: { justifyContent: 'center', height: Layout.controlHeight },
  note: { marginTop: Layout.tinyMargin },
  // The buttons wrap if they do not fit side by side.
  choice: { flexDirection: 'row', flexWrap: 'wrap', gap: Layout.smallMargin },
  button: { flexGrow: 1 },
})
