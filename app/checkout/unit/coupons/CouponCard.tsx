import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { shadows } from '@/components/looks/shadows'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraSwipeModal } from '@/components/overlays/RumoraSwipeModal'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import couponIcon from '@/images/icon/coupon-icon-red.svg'
import { Picture } from '@/platform/picture'

import type { CouponRow } from './couponRow'

interface CouponCardProps {
  coupon: CouponRow
  onUse: () => unknown
}

/** A coupon with a button to use it. Pressing anywhere else on the card shows the terms. */
export function CouponCard({ coupon, onUse }: CouponCardProps) {
  const t = useTexts()
  const { code, displayText, expiryText, minStayText, maxDiscountText } = coupon
  const showTerms = () =>
    RumoraSwipeModal.show({
      name: 'CouponDetail',
      'aria-label': t('paymentPage.coupon.tnc'),
      style: styles.sheet,
      data: coupon,
    })

  return (
    <View style={styles.card}>
      {/* For touch only. Keyboards and screen readers use the link at the bottom of the card. */}
      <RumoraPressable
        accessible={false}
        tabIndex={-1}
        role="none"
        pressedOpacity={0.9}
        style={styles.content}
        onPress={showTerms}
      >
        <View style={styles.words}>
          <Line text={displayText} size={16} bold />
          <Line text={minStayText} />
          <Line text={maxDiscountText} />
          <View style={styles.code}>
            <Picture source={couponIcon} style={styles.icon} />
            <RumoraText bold numberOfLines={1} style={styles.codeText}>
              {code}
            </RumoraText>
          </View>
        </View>
        <View style={styles.side}>
          <Line text={expiryText} />
          <RumoraButton
            caption={t('paymentPage.coupon.label')}
            aria-label={`${t('paymentPage.coupon.label')} ${code}`}
            onPress={onUse}
            accessibilityLabel={`use-coupon-${code}`}
          />
        </View>
      </RumoraPressable>
      <RumoraPressable
        style={styles.foot}
        onPress={showTerms}
        aria-label={`${t('common.see')} ${t('couponDiscount.terms')} ${code}`}
        {...generateTestLabel(`coupon-terms-${code}`)}
      >
        <RumoraText size={12} style={styles.terms}>
          {t('common.see')} {t('couponDiscount.terms')} {'>'}
        </RumoraText>
      </RumoraPressable>
    </View>
  )
}

const Line = ({ text, size = 12, bold }: { text: string; size?: 12 | 16; bold?: boolean }) =>
  text === '' ? null : (
    <RumoraText size={size} bold={bold} style={!bold && styles.quiet}>
      {text}
    </RumoraText>
  )

const styles = StyleSheet.create({
  sheet: { height: '50%' },
  card: { borderRadius: Layout.mediumRadius, backgroundColor: Colors.white, boxShadow: shadows.raised },
  content: { flexDirection: 'row', gap: Layout.smallMargin, padding: Layout.baseMargin },
  words: { flex: 1 },
  quiet: { color: Colors.dimgray },
  code: { flexDirection: 'row', alignItems: 'center', gap: Layout.tinyMargin, marginTop: Layout.tinyMargin },
  icon: { width: 20, height: 20 },
  codeText: { flexShrink: 1, color: Colors.rumoraDarkred },
  side: { alignItems: 'flex-end', justifyContent: 'space-between', gap: Layout.smallMargin },
  foot: {
    height: Layout.touchSize,
    justifyContent: 'center',
    paddingHorizontal: Layout.baseMargin,
    borderTopWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.gray,
  },
  terms: { color: Colors.rumoraDarkgray },
})
