import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'

import { callStaff } from '@/chat/shared/startCall'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { typeText } from '@/homes/card/typeText'

import { canPay } from '../bills/stayPayment'
import { TintedButton } from '../components/TintedButton'
import type { BookingItem } from '../selectors'
import { BookingCard } from './BookingCard'
import { extendItem, openItem, payItem, showDoorCode } from './cardActions'
import { buttonsOf, canSetTimes, isClaimed, type CardButton } from './cardButtons'
import { DirectionsButton } from './DirectionsButton'
import { PaymentBox } from './PaymentBox'

/** The card of a current booking, with buttons for the next steps. */
export function ActiveCard({ stay }: { stay: BookingItem }) {
  const isTakenOver = isClaimed(stay)
  const openCheckIn = () => NavigationService.navigate('bookingCheckIn', { bookingGenId: stay.booking?.genId ?? '' })
  const buttons = buttonsOf(stay)
  return (
    <BookingCard
      stay={stay}
      onPress={isTakenOver ? undefined : () => openItem(stay)}
      onSetTime={canSetTimes(stay) ? openCheckIn : undefined}
      directions={<DirectionsButton coordinates={stay.hotel.loc?.coordinates} />}
      cover={isTakenOver ? <ClaimedCover /> : undefined}
    >
      {buttons.length > 0 && (
        <View style={styles.buttons}>
          {buttons.map(name => (
            <StayButton key={name} name={name} stay={stay} openCheckIn={openCheckIn} />
          ))}
        </View>
      )}
    </BookingCard>
  )
}

interface StayButtonProps {
  name: CardButton
  stay: BookingItem
  openCheckIn: () => void
}

function StayButton({ name, stay, openCheckIn }: StayButtonProps): ReactElement | null {
  const t = useTexts()
  const dispatch = useAppDispatch()
  switch (name) {
    case 'status':
      return (
        <View style={styles.wide}>
          <PaymentBox
            stay={stay}
            onPay={canPay({ ...stay, bidGenId: stay.genId }) ? () => dispatch(payItem(stay)) : undefined}
          />
        </View>
      )
    case 'message':
      return <MessageButton stay={stay} />
    case 'call':
      return (
        <TintedButton
          tint="orange"
          aria-label={t('call.staff')}
          onPress={() => dispatch(callStaff(`ops_${stay.opsId}`, stay.booking?.genId ?? ''))}
          style={styles.call}
          accessibilityLabel="call-staff-button"
        >
          <Icon name="call-outline" size={18} color={Colors.black} />
        </TintedButton>
      )
    case 'checkIn':
      return (
        <TintedButton
          tint="green"
          caption={t('myBookings.howToGetKey')}
          onPress={openCheckIn}
          style={styles.button}
          accessibilityLabel="check-in-button"
        />
      )
    case 'doorCode':
      return (
        <TintedButton
          tint="green"
          caption={t('myBookings.doorCode')}
          onPress={() => showDoorCode(stay)}
          style={styles.button}
          accessibilityLabel="door-code-button"
        />
      )
    case 'detail':
      return (
        <TintedButton
          tint="orange"
          caption={t('myBookings.bookingDetail')}
          onPress={() => openItem(stay)}
          style={styles.button}
          accessibilityLabel="detail-button"
        />
      )
    case 'extend':
      return (
        <TintedButton
          tint="red"
          caption={t('myBookings.extendBooking')}
          noFormatting
          onPress={() => dispatch(extendItem(stay))}
          style={styles.button}
          accessibilityLabel="extend-button"
        />
      )
  }
}

/** A button that opens the web page for messages to a partner hotel. */
function MessageButton({ stay }: { stay: BookingItem }) {
  const t = useTexts()
  const title = t('myBookings.expediaChat', { type: typeText(stay.hotel.propertyType ?? 'Villa', t) })
  return (
    <RumoraButton
      type="bordered"
      icon="external-link"
      caption={title}
      onPress={() => NavigationService.navigate('rumoraWebView', { title, webViewURL: stay.network?.messageCenter })}
      style={styles.wide}
      accessibilityLabel="message-button"
    />
  )
}

/** Covers the card of a booking that somebody else has taken over. */
function ClaimedCover() {
  const t = useTexts()
  return (
    <View style={styles.cover}>
      <RumoraText size={16} bold style={styles.coverText}>
        {t('myBookings.isClaimed')}
      </RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Layout.tinyMargin, rowGap: Layout.smallMargin },
  // The narrow padding lets four buttons fit side by side.
  button: { flexGrow: 1, paddingHorizontal: Layout.tinyMargin },
  call: { width: 40 },
  wide: { width: '100%' },
  // Lets presses through, so that the directions button under the cover still works.
  cover: {
    position: 'absolute',
    top: 75,
    left: 0,
    right: 0,
    height: 150,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Layout.largeIconSize,
    backgroundColor: Colors.overlayDarkerblack,
    pointerEvents: 'none',
  },
  coverText: { color: Colors.white, textAlign: 'center' },
})
