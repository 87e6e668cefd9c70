import { useId } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { reasonText } from '@/core/texts/reasonText'
import type { ListingProperty } from '@/homes/types'

import { RoomPrice } from '../unitPrices/RoomPrice'
import { fetchAccommodationRooms } from '../unitPrices/roomSearch'
import { ThreePrices } from '../unitPrices/ThreePrices'
import { useRoomOffer } from '../unitPrices/useRoomOffer'
import { canContactHost, getAreRoomsKnown } from './pageSelectors'
import { showUnitList } from './showUnitList'

interface PriceBarProps {
  /** The data of the card that opened the page. Its price is shown until the room prices have loaded. */
  item?: Partial<ListingProperty>
  show3Prices: boolean
  handpicked?: boolean
  onContactHost: () => void
}

/** The bar at the bottom of a home's page, with the price and the button to book. */
export function PriceBar({ item, show3Prices, handpicked, onContactHost }: PriceBarProps) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const errorId = useId()
  const offer = useRoomOffer()
  const areRoomsKnown = useAppSelector(getAreRoomsKnown)
  const error = useAppSelector(state => state.accommodationReducer.accommodationRoomsError)
  const property = useAppSelector(state => state.accommodationReducer.accommodationData) ?? item
  const search = useAppSelector(state => state.searchReducer.search)

  if (error !== null) {
    return (
      <View style={styles.bar}>
        {show3Prices && <ThreePrices item={item} />}
        <RumoraText id={errorId} style={styles.error}>
          {reasonText(error, t)}
        </RumoraText>
        <RumoraButton
          caption={t('common.tryAgain')}
          onPress={() => dispatch(fetchAccommodationRooms(handpicked))}
          aria-describedby={errorId}
          accessibilityLabel="rooms-try-again"
        />
      </View>
    )
  }

  const hasContact =
    canContactHost(property?.propertyManagementType, search) && (show3Prices || offer?.kind !== 'unpriced')
  return (
    <View style={styles.bar}>
      {show3Prices ? <ThreePrices item={item} /> : <RoomPrice offer={offer} item={item} />}
      <View style={styles.buttons}>
        {hasContact && (
          <RumoraButton
            type="bordered"
            caption={t('propPage.contactHost')}
            onPress={onContactHost}
            style={styles.contact}
            accessibilityLabel="contact-host-button"
          />
        )}
        <RumoraButton
          caption={show3Prices || !offer ? t('propPage.selectUnit') : offer.caption}
          disabled={!areRoomsKnown}
          onPress={() => dispatch(showUnitList())}
          style={styles.main}
          accessibilityLabel="select-unit-button"
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    gap: Layout.smallMargin,
    paddingVertical: Layout.smallMargin,
    paddingHorizontal: Layout.baseMargin,
    borderTopWidth: 1,
    borderColor: Colors.lightGray,
    backgroundColor: Colors.white,
  },
  error: { textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: Layout.smallMargin },
  // Does not shrink, because its text is longer in Indonesian.
  contact: { flexShrink: 0, minWidth: 125, paddingHorizontal: Layout.smallMargin },
  main: { flex: 1, paddingHorizontal: Layout.smallMargin },
})
