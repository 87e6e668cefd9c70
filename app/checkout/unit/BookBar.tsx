import { StyleSheet, View } from 'react-native'

import { BottomBar } from '@/components/BottomBar'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useAppSelector } from '@/core/state/redux'
import { useLocale, useTexts } from '@/core/texts/i18n'
import type { PricedRoom } from '@/property/types'

import { findObstacle } from './bookingRules'

interface BookBarProps {
  room: PricedRoom
  /** Books the unit. The button is disabled until the promise settles. */
  onBook: () => Promise<void>
}

/** The button that books the unit, or the reason why the chosen stay cannot be booked. */
export function BookBar({ room, onBook }: BookBarProps) {
  const t = useTexts()
  const locale = useLocale()
  const search = useAppSelector(state => state.searchReducer.search)
  // The button waits for the add-ons, because a bid without them would cost less than the price on the screen.
  const isLoadingAddOn = useAppSelector(state => state.paymentReducer.isLoadingAddOn)
  const obstacle = findObstacle(room, search, t, locale)
  const action = search.parentBookingId ? 'extend' : room.manualOffer ? 'reqToBook' : 'book'
  return (
    <BottomBar>
      {obstacle ? (
        <View style={styles.closed} {...generateTestLabel(obstacle.label)}>
          <RumoraText bold style={styles.reason}>
            {obstacle.reason}
          </RumoraText>
        </View>
      ) : (
        <RumoraButton
          caption={t(`unitDetailPage.${action}`)}
          onPress={onBook}
          disabled={isLoadingAddOn}
          accessibilityLabel="book-button"
        />
      )}
    </BottomBar>
  )
}

const styles = StyleSheet.create({
  closed: {
    justifyContent: 'center',
    minHeight: Layout.controlHeight,
    paddingVertical: Layout.smallMargin,
    paddingHorizontal: Layout.baseMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.dimgray,
  },
  reason: { color: Colors.white, textAlign: 'center' },
})
