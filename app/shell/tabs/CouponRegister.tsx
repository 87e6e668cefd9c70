import { StyleSheet, View } from 'react-native'

import type { RegisterCoupon } from '@/account/types'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraFloatingModal } from '@/components/overlays/RumoraFloatingModal'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService, routeNameRef } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'
import { formatDayShort } from '@/core/time/day'
import banner from '@/images/banner-promo-register.svg'
import { Picture } from '@/platform/picture'

import { tabs } from '../routes'

const COUPON_TITLE = 'coupon-title'
const STAY_TYPES = ['daily', 'monthly', 'yearly'] as const

/** Shows new users the coupon that they received for signing up. */
export const showCoupon = (coupon: RegisterCoupon) =>
  RumoraFloatingModal.show({
    content: <CouponRegister coupon={coupon} />,
    titleId: COUPON_TITLE,
    style: styles.box,
    contentStyle: styles.content,
  })

function CouponRegister({ coupon }: { coupon: RegisterCoupon }) {
  const t = useTexts()
  const stayDurationType = STAY_TYPES.filter(type => coupon.stayDurationType.includes(type))
    .map(type => t(`common.${type}`))
    .join(' / ')

  /** Opens the search, unless the guest has registered while looking at homes or booking one. */
  function startSearch() {
    RumoraFloatingModal.hide()
    if (routeNameRef.current && routeNameRef.current in tabs)
      NavigationService.push('searchModal', { from: 'exploreScreen' })
  }

  return (
    <>
      <Picture source={banner} contentFit="cover" style={styles.banner} />
      <RumoraPressable
        style={styles.close}
        hitSlop={7}
        onPress={RumoraFloatingModal.hide}
        aria-label={t('common.Close')}
        {...generateTestLabel('close-button')}
      >
        <Icon name="close" size={Layout.tinyIconSize} color={Colors.white} />
      </RumoraPressable>
      <View style={styles.words}>
        <RumoraText id={COUPON_TITLE} role="heading" size={18} bold>
          {t('newUserCoupon.title')}
        </RumoraText>
        <RumoraText size={28} bold style={styles.red}>
          {t('newUserCoupon.amount')}
        </RumoraText>
        <View>
          <RumoraText size={14}>
            • {t('account.validUntil')} <RumoraText bold>{formatDayShort(coupon.formattedDateExpired)}</RumoraText>
          </RumoraText>
          <RumoraText size={14}>• {t('account.validUser')}</RumoraText>
          <RumoraText size={14}>• {t('account.validRental', { stayDurationType })}</RumoraText>
          <RumoraText size={14}>• {t('account.validOnly')}</RumoraText>
        </View>
        <RumoraText size={12} style={styles.hint}>
          <RumoraText style={styles.star}>*</RumoraText>
          {t('newUserCoupon.hint')}
        </RumoraText>
        <RumoraButton
          caption={t('newUserCoupon.use')}
          style={styles.button}
          onPress={startSearch}
          accessibilityLabel="use-coupon-button"
        />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  box: {
    width: Layout.screenWidth - 2 * Layout.baseMargin,
    height: 570,
    borderRadius: Layout.mediumRadius,
  },
  content: { borderRadius: Layout.mediumRadius },
  banner: { width: '100%', height: 200 },
  close: {
    position: 'absolute',
    top: Layout.smallMargin,
    right: Layout.smallMargin,
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.overlayBlack,
  },
  words: { flex: 1, gap: Layout.smallMargin, padding: Layout.baseMargin },
  red: { color: Colors.rumoraRed },
  star: { color: Colors.rumoraDarkred },
  hint: { color: Colors.dimgray },
  button: { marginTop: 'auto' },
})
