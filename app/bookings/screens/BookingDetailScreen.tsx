import { useRef } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { CustomActivityIndicator } from '@/components/CustomActivityIndicator'
import { FailureView } from '@/components/FailureView'
import { RumoraButton } from '@/components/RumoraButton'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraNavigationButton } from '@/components/RumoraNavigationButton'
import { RumoraScreen } from '@/components/RumoraScreen'
import { Colors, Layout } from '@/components/StyleConstants'
import { useHardwareBack } from '@/components/useHardwareBack'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { RefreshControl } from '@/platform/refreshControl'

import { DetailFooter } from '../components/DetailFooter'
import { ExtendButton } from '../components/ExtendButton'
import { StaySections } from '../components/StaySections'
import type { BookingView } from '../selectors'
import { canPay, openPayment } from '../stayPayment'
import { useOpenBooking, type OpenBooking } from '../useOpenBooking'

/** One booking, or the bid that may become one: where a guest manages the stay. */
export default function BookingDetailScreen({ route }: ScreenProps<'bookingDetail'>) {
  const { id = '', type, isModal, scrollToAddon, onClose } = route.params
  const t = useTexts()
  const isOffering = useAppSelector(state => state.offerReducer.isLoading)
  // Anybody can write an address.
  const open = useOpenBooking(id, type === 'booking' ? 'booking' : 'bid')
  const { booking, isLoading, reload } = open

  const page = useRef<ScrollView>(null)
  const mustShowServices = useRef(scrollToAddon === true)
  function handleServicesReady(top: number) {
    if (mustShowServices.current) page.current?.scrollTo({ y: top - Layout.baseMargin })
    mustShowServices.current = false
  }

  useHardwareBack(() => {
    if (onClose) onClose()
    else NavigationService.goBack()
    return true
  })
  const way = <RumoraNavigationButton type={isModal ? 'close' : 'back'} onPress={onClose} />

  return (
    <RumoraScreen
      isBusy={isOffering}
      header={
        <RumoraHeader
          title={t('myBookings.bookingInfo')}
          renderLeftItem={() => !isModal && way}
          renderRightItem={() => isModal && way}
        />
      }
    >
      {isLoading && <CustomActivityIndicator />}
      {!isLoading && !booking && <FailureView reason={t('notif.errorTryAgain')} onRetry={reload} />}
      {booking && (
        <>
          <ScrollView
            ref={page}
            refreshControl={<RefreshControl refreshing={false} onRefresh={() => void reload()} />}
            style={styles.ground}
            contentContainerStyle={styles.sections}
          >
            <StaySections open={open} booking={booking} onServicesReady={handleServicesReady} />
          </ScrollView>
          <Footer booking={booking} open={open} isInFront={() => NavigationService.isInFront(route.key)} />
        </>
      )}
    </RumoraScreen>
  )
}

interface FooterProps {
  booking: BookingView
  open: OpenBooking
  isInFront: () => boolean
}

function Footer({ booking, open, isInFront }: FooterProps) {
  const dispatch = useAppDispatch()
  const t = useTexts()
  const { status, paymentType, network } = booking
  const isExtendable = Boolean(booking.booking && booking.extendable && !network)
  const pay = () => open.openAndReload(() => dispatch(openPayment({ ...booking, record: booking })))
  return (
    <DetailFooter extension={isExtendable && <ExtendButton booking={booking} isInFront={isInFront} />}>
      {status === 'needPayment' && canPay(booking) && (
        <RumoraButton
          caption={t(paymentType === 'bank_transfer' ? 'myBookings.confPayment' : 'myBookings.payNow')}
          onPress={pay}
          accessibilityLabel="pay-button"
        />
      )}
    </DetailFooter>
  )
}

const styles = StyleSheet.create({
  ground: { backgroundColor: Colors.lightergray },
  sections: { gap: Layout.baseMargin, padding: Layout.baseMargin },
})
