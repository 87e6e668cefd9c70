import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { textColors } from '@/components/looks/textColors'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import couponIcon from '@/images/icon/coupon-icon.svg'
import { firebase } from '@/platform/firebase'
import { Picture } from '@/platform/picture'
import { removePublicCoupon } from '@/property/actions'
import { getAccommodationRoomDetail, getPublicCoupon } from '@/property/selectors'

const logPress = (name: string) => firebase.analytics().logEvent(name, { screen_name: 'room_selection' })

/** The applied coupon, or a button that opens the list of coupons. */
export function CouponBox() {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const coupon = useAppSelector(getPublicCoupon)
  const priced = useAppSelector(getAccommodationRoomDetail)?.publicCoupon
  const isLoggedIn = useAppSelector(state => state.userReducer.isLoggedIn)

  function openCoupons() {
    const open = () => NavigationService.navigate('rumoraCouponModal', { fromScreen: 'unitDetail' })
    if (!isLoggedIn) {
      const customMessage = t('unitDetailPage.loginForCoupon')
      NavigationService.navigate('login', { customMessage, callback: open })
    } else if (open()) logPress('click_use_coupon')
  }

  function remove() {
    logPress('click_remove_coupon')
    dispatch(removePublicCoupon())
  }

  if (!coupon) {
    return (
      <RumoraPressable style={styles.box} onPress={openCoupons} {...generateTestLabel('use-coupon')}>
        <Picture source={couponIcon} style={styles.icon} />
        <RumoraText numberOfLines={2} style={styles.words}>
          {t('paymentPage.coupon.label')}
        </RumoraText>
        <Icon name="chevron-forward" size={Layout.tinyIconSize} color={Colors.dimgray} />
      </RumoraPressable>
    )
  }

  const saved = priced?.convertedAmount.replace(/^- /, '')
  return (
    <View style={styles.box}>
      {coupon.type === 'coupon' && <Picture source={couponIcon} style={styles.icon} />}
      {coupon.type === 'point' && <Icon name="person-circle" size={Layout.tinyIconSize} color={Colors.dimgray} />}
      <View style={styles.words}>
        <View style={styles.title}>
          <RumoraText bold numberOfLines={1} style={styles.code} {...generateTestLabel('used-coupon')}>
            {coupon.title ?? coupon.code}
          </RumoraText>
          <Icon name="checkmark" size={15} color={textColors.green} />
        </View>
        {coupon.type === 'coupon' && saved && (
          <RumoraText size={12} style={styles.saved}>
            {t('paymentPage.coupon.youSave', { amount: saved })}
          </RumoraText>
        )}
      </View>
      <RumoraPressable style={styles.remove} onPress={remove} {...generateTestLabel('remove-coupon')}>
        <RumoraText bold style={styles.removeText}>
          {t('common.remove')}
        </RumoraText>
      </RumoraPressable>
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
    borderWidth: 1,
    borderRadius: Layout.baseRadius,
    borderColor: Colors.gray,
  },
  icon: { width: 20, height: 20 },
  words: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: Layout.tinyMargin },
  code: { flexShrink: 1 },
  saved: { color: textColors.green },
  remove: { justifyContent: 'center', minHeight: Layout.touchSize },
  removeText: { color: Colors.rumoraDarkred },
})
