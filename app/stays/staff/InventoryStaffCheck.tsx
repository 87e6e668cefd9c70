import { useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { textColors } from '@/components/looks/textColors'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { RumoraText } from '@/components/RumoraText'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { reasonText } from '@/core/texts/reasonText'

import type { BookingView } from '../bookingView'
import { submitInventoryWithStaff } from './staffActions'

/** After the check-in, asks the guest whether the staff checked the inventory with them. */
export function InventoryStaffCheck({
  bookingDetail: { booking, rpmInventoryChecked },
}: {
  bookingDetail: BookingView
}) {
  const dispatch = useAppDispatch()
  const t = useTexts()
  const isAsked = booking?.rpmCheckinStatus === 2 && rpmInventoryChecked === 'pending'
  const [isAnswered, setIsAnswered] = useState(false)
  const [isSubmitting, setIsSubmitting] = useState(false)
  if (!isAsked || isAnswered) return null
  const { _id, genId } = booking

  async function answer(status: 'yes' | 'no') {
    setIsSubmitting(true)
    const result = await dispatch(submitInventoryWithStaff({ _id, genId }, { status }))
    setIsSubmitting(false)
    if (result.status === 'failed')
      return DropdownHolder.alert('error', reasonText(result.reason, t, t('notif.errorTryAgain')))
    setIsAnswered(true)
    DropdownHolder.alert('success', t('myBookings.thankInventoryCheck'))
  }

  return (
    <View style={styles.box}>
      <RumoraText>{t('myBookings.inventoryCheckWithStaff')}</RumoraText>
      <View style={styles.answers}>
        {isSubmitting ? (
          <ActivityIndicator color={Colors.rumoraRed} aria-label={t('common.pleaseWait')} style={styles.answer} />
        ) : (
          <>
            <RumoraButton
              type="bordered"
              caption={t('common.Yes')}
              noFormatting
              onPress={() => answer('yes')}
              style={[styles.answer, styles.yes]}
              textStyle={styles.yesText}
              accessibilityLabel="inventory-yes"
            />
            <RumoraButton
              type="bordered"
              caption={t('common.No')}
              noFormatting
              onPress={() => answer('no')}
              style={styles.answer}
              accessibilityLabel="inventory-no"
            />
          </>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    gap: Layout.smallMargin,
    padding: Layout.baseMargin,
    borderRadius: Layout.mediumRadius,
    backgroundColor: Colors.pink,
  },
  answers: { flexDirection: 'row', gap: Layout.smallMargin },
  answer: { flex: 1, height: Layout.touchSize, backgroundColor: Colors.white },
  yes: { borderColor: Colors.green },
  yesText: { color: textColors.green },
})
