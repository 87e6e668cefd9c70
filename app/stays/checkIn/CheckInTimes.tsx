import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { FieldMessage } from '@/components/fields/FieldMessage'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraSwipeModal } from '@/components/overlays/RumoraSwipeModal'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

import type { CheckinDetail } from '../types'

type Field = 'rpmCheckinTime' | 'rpmCheckoutTime'

interface CheckInTimesProps {
  booking: NonNullable<CheckinDetail['booking']>
  /** Whether it is too late to choose an arrival time. */
  isLate: boolean
  /** Saves a new time. Missing while the times cannot be changed. */
  onSave?: (change: Partial<Record<Field, string>>) => unknown
  errorMessage?: string
}

/** The arrival and departure times. Pressing a time opens a sheet to change it. */
export function CheckInTimes({ booking, isLate, onSave, errorMessage = '' }: CheckInTimesProps) {
  const t = useTexts()
  const { rpmCheckinTime, rpmCheckoutTime, formattedCheckinDate, stayDurationType } = booking

  const choose = (field: Field) =>
    RumoraSwipeModal.show({
      name: 'EditTime',
      style: { height: '50%' },
      title: t(field === 'rpmCheckinTime' ? 'myBookings.editTime.CITime' : 'myBookings.editTime.COTime'),
      useNewCustomHeader: true,
      data: {
        selectedTime: booking[field],
        formattedCheckinDate,
        stayDurationType,
        editTimeFor: field === 'rpmCheckinTime' ? 'checkinTime' : 'checkoutTime',
      },
      onSuccess: time => time && onSave?.({ [field]: time }),
    })

  return (
    <>
      <View style={styles.boxes}>
        <TimeBox
          name={t('stay.checkin')}
          time={rpmCheckinTime || (isLate ? '-' : '')}
          onPress={isLate ? undefined : onSave && (() => choose('rpmCheckinTime'))}
          label="check-in-time"
        />
        <TimeBox
          name={t('stay.checkout')}
          time={rpmCheckoutTime}
          onPress={onSave && (() => choose('rpmCheckoutTime'))}
          label="check-out-time"
        />
      </View>
      <FieldMessage message={errorMessage} />
    </>
  )
}

interface TimeBoxProps {
  name: string
  time?: string
  onPress?: () => void
  label: string
}

function TimeBox({ name, time, onPress, label }: TimeBoxProps) {
  const t = useTexts()
  const text = time || t('common.selectTime')
  return (
    <RumoraPressable
      {...generateTestLabel(label)}
      aria-label={`${name}: ${text}`}
      onPress={onPress}
      disabled={!onPress}
      style={styles.box}
    >
      <RumoraText numberOfLines={1} style={[styles.time, !time && styles.missing]}>
        {text}
      </RumoraText>
      <Icon name="chevron-down" size={Layout.tinyIconSize} color={Colors.dimgray} />
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', gap: Layout.smallMargin },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: Layout.controlHeight,
    paddingHorizontal: Layout.smallMargin,
    borderWidth: 1,
    borderRadius: Layout.baseRadius,
    borderColor: Colors.lightGray,
  },
  time: { flex: 1 },
  missing: { color: Colors.dimgray },
})
