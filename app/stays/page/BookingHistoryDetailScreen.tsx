import { StyleSheet } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Layout } from '@/components/looks/StyleConstants'
import type { ScreenProps } from '@/core/navigation'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { DepositInfo } from '../bills/DepositInfo'
import { openStayHome } from '../extend/openStayHome'
import { BookingHeader } from './BookingHeader'
import { DetailFooter } from './DetailFooter'
import { StayPage } from './StayPage'
import { useOpenBooking } from './useOpenBooking'

/** A past stay, with its deposit and a button for booking the same home again. */
export default function BookingHistoryDetailScreen({ route }: ScreenProps<'bookingHistoryDetail'>) {
  const { id } = route.params
  const dispatch = useAppDispatch()
  const t = useTexts()
  const open = useOpenBooking(id, 'booking')
  return (
    <StayPage
      open={open}
      renderSections={booking => (
        <>
          <BookingHeader data={booking}>
            <RumoraButton
              type="bordered"
              caption={t('myBookings.bookAgain')}
              onPress={() => dispatch(openStayHome(booking.hotel))}
              style={styles.again}
              accessibilityLabel="book-again"
            />
          </BookingHeader>
          <DepositInfo depositType="refund" />
        </>
      )}
      renderFooter={() => <DetailFooter />}
    />
  )
}

const styles = StyleSheet.create({
  again: { marginTop: Layout.baseMargin },
})
