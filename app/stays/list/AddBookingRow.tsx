import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraInfoButton } from '@/components/buttons/RumoraInfoButton'
import { Layout } from '@/components/looks/StyleConstants'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { RumoraSwipeModal } from '@/components/overlays/RumoraSwipeModal'
import { useTexts } from '@/core/texts/i18n'

const HIGHEST = { maxHeight: 350 }

/** The button for adding a booking that was made outside the app, with an explanation. */
export function AddBookingRow({ isDisabled }: { isDisabled: boolean }) {
  const t = useTexts()

  const explain = () =>
    RumoraSwipeModal.show({
      name: 'Information',
      title: t('bookingCard.info'),
      style: HIGHEST,
      html: t('myBookings.addBookingInformation'),
    })

  const addBooking = () =>
    RumoraSwipeModal.show({
      name: 'AddBooking',
      title: t('myBookings.addBooking'),
      style: HIGHEST,
      onSuccess: () => DropdownHolder.alert('success', '', t('myBookings.addBookingSuccess')),
    })

  return (
    <View style={styles.row}>
      <RumoraInfoButton
        aria-label={t('bookingCard.info')}
        onPress={explain}
        size={Layout.tinyIconSize}
        accessibilityLabel="add-booking-info"
      />
      <RumoraButton
        caption={t('myBookings.addBooking')}
        onPress={addBooking}
        disabled={isDisabled}
        hitSlop={Layout.tinyMargin}
        style={styles.button}
        accessibilityLabel="add-booking-button"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: Layout.controlHeight,
    marginTop: Layout.smallMargin,
    paddingHorizontal: Layout.baseMargin,
  },
  button: { height: 35, marginLeft: Layout.tinyMargin, borderRadius: Layout.largeRadius },
})
