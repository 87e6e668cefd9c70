import { useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'

import { CallStaffButton } from '@/chat/shared/CallStaffButton'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { ModalBox } from '@/components/overlays/ModalBox'
import { RumoraActionsSheet } from '@/components/overlays/RumoraActionsSheet'
import { RumoraText } from '@/components/RumoraText'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { CardFailure } from '../components/CardFailure'
import { CardRule, CardTitle, StayCard } from '../components/StayCard'
import type { BookingRecord } from '../types'
import { useRequest } from '../useRequest'
import { ChatIcon } from './ChatIcon'
import ReportRoomboy from './ReportRoomboy'
import { reportIn, requestOpsData } from './staffActions'
import { StaffPhoto } from './StaffPhoto'

interface RoomBoyProps {
  booking: BookingRecord
  /** Whether the booking may have changed, so that it is unknown whether the guest can send a report. */
  isOutdated?: boolean
  /** Called after the report is sent. The rating is only passed if it is at least four stars. */
  onSuccessReport: (rating?: number) => void
}

/** The staff member who hands over the home. Guests can call before the check-in, and send a report afterwards. */
export function RoomBoy({ booking, isOutdated = false, onSuccessReport }: RoomBoyProps) {
  const { genId: bookingGenId = '', rpmCheckinStatus } = booking
  const dispatch = useAppDispatch()
  const t = useTexts()
  const { result, reload } = useRequest(() => dispatch(requestOpsData(bookingGenId)))

  if (!result)
    return (
      <StayCard>
        <ActivityIndicator color={Colors.rumoraRed} aria-label={t('common.pleaseWait')} />
      </StayCard>
    )
  if (result.status === 'failed')
    return (
      <StayCard>
        <CardTitle icon="person-outline" text={t('myBookings.roomBoy')} />
        <CardRule />
        <CardFailure reason={result.reason} onRetry={reload} />
      </StayCard>
    )
  const staff = result.data
  if (Object.keys(staff).length === 0) return null
  return (
    <StayCard style={styles.card}>
      <StaffPhoto photo={staff.staffPhoto} size={48} />
      <View style={styles.words}>
        <RumoraText size={12} style={styles.quiet}>
          {t('myBookings.roomBoy')}
        </RumoraText>
        <RumoraText bold numberOfLines={2} style={styles.name}>
          {staff.staffName}
        </RumoraText>
      </View>
      {rpmCheckinStatus !== 2 && (
        <>
          <CallStaffButton staff={staff} bookingGenId={bookingGenId} />
          <ChatIcon />
        </>
      )}
      {rpmCheckinStatus === 2 && !reportIn(booking) && !isOutdated && (
        <ReportButton booking={booking} onSuccessReport={onSuccessReport} />
      )}
    </StayCard>
  )
}

/** Milliseconds that the form takes to close. The thank-you dialog can only open afterwards. */
const THANKS_DELAY = 500

/** A button that opens the report form. After a rating below four stars, a dialog thanks the guest. */
function ReportButton({ booking, onSuccessReport }: RoomBoyProps) {
  const t = useTexts()
  const [isThanking, setIsThanking] = useState(false)

  function handleReported(rating: number) {
    RumoraActionsSheet.hide()
    if (rating < 4) setTimeout(() => setIsThanking(true), THANKS_DELAY)
    else onSuccessReport(rating)
  }

  function handleThanked() {
    setIsThanking(false)
    onSuccessReport()
  }

  const openForm = () =>
    RumoraActionsSheet.show({
      'aria-label': t('myBookings.checkInExp'),
      snapPoints: [150, '90%'],
      content: <ReportRoomboy booking={booking} onSuccess={handleReported} />,
    })

  return (
    <>
      <RumoraButton
        type="bordered"
        caption={t('stay.report')}
        noFormatting
        onPress={openForm}
        style={styles.report}
        accessibilityLabel="report-housekeeper"
      />
      <Thanks isVisible={isThanking} onClose={handleThanked} />
    </>
  )
}

function Thanks({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const t = useTexts()
  const message = t('stay.thankReport')
  return (
    <ModalBox isOpen={isVisible} onClose={onClose} position="center" aria-label={message} style={styles.thanks}>
      <Icon name="thumbs-up-outline" size={Layout.hugeIconSize} color={Colors.rumoraRed} />
      <RumoraText size={16} bold style={styles.thanksText}>
        {message}
      </RumoraText>
    </ModalBox>
  )
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: Layout.smallMargin },
  words: { flex: 1 },
  quiet: { color: Colors.dimgray },
  name: { textTransform: 'capitalize' },
  report: { height: Layout.touchSize, paddingHorizontal: Layout.smallMargin },
  thanks: {
    alignItems: 'center',
    width: '80%',
    gap: Layout.baseMargin,
    padding: Layout.largeMargin,
    borderRadius: Layout.mediumRadius,
  },
  thanksText: { textAlign: 'center' },
})
