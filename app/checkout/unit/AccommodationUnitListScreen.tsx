/*
 * Shows the bookable units of one home as cards and lets the guest change the stay without leaving
 * the screen. Units, loading flag and error come from the store, and pressing a card dispatches
 * `chooseUnit` with that unit. The header bar and the empty list share one function from
 * `useStayChange`, which opens the search form; a change there dispatches new requests, whose
 * results reach the screen through the selectors and not through a return value.
 */
import { StyleSheet } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Deferred } from '@/components/Deferred'
import { RumoraList } from '@/components/lists/RumoraList'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { MessageView } from '@/components/MessageView'
import { RumoraScreen } from '@/components/RumoraScreen'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { formatDay } from '@/core/time/day'
import noRooms from '@/images/kwe-no-book.svg'
import { firebase } from '@/platform/firebase'
import { fetchAccommodationRooms, findCoupon } from '@/property/actions'
import { getAccommodationData, getAccommodationRoomAvailability, getAccommodationRooms } from '@/property/selectors'
import { ResultsBar } from '@/results/shared/ResultsBar'

import { chooseUnit } from './chooseUnit'
import { UnitCard } from './UnitCard'

/** The units of the open home, with their prices for the chosen stay. */
export default function AccommodationUnitListScreen() {
  const locale = useLocale()
  const dispatch = useAppDispatch()
  const rooms = useAppSelector(getAccommodationRooms)
  const isLoading = useAppSelector(state => state.accommodationReducer.isLoadingRooms)
  const error = useAppSelector(state => state.accommodationReducer.accommodationRoomsError)
  // Stays undefined while the store holds no data for the home. The header then gets no place,
  // because `name?.toUpperCase()` passes the undefined on.
  const name = useAppSelector(getAccommodationData).data?.name
  const { checkInDate, checkOutDate, stayDurationType } = useAppSelector(state => state.searchReducer.search)
  const openSearch = useStayChange()

  // Both days come from the search state, so the header follows the stored stay and not what the
  // guest is still picking in the form.
  const dates = `${formatDay(checkInDate, locale)} - ${formatDay(checkOutDate, locale)}`
  return (
    <RumoraScreen header={<ResultsBar isRed place={name?.toUpperCase()} dates={dates} onSearch={openSearch} />}>
      <Deferred>
        <RumoraList
          data={rooms}
          keyOf={room => room.roomId}
          renderRow={({ item }) => (
            <UnitCard room={item} stay={stayDurationType} onPress={() => dispatch(chooseUnit(item))} />
          )}
          isLoading={isLoading}
          error={error}
          // `false` means that the chosen dates must not change.
          onRetry={() => dispatch(fetchAccommodationRooms(false))}
          renderEmptyList={() => <NoRooms onSearch={openSearch} />}
          wrapperStyle={styles.list}
          wrapperContainerStyle={styles.cards}
        />
      </Deferred>
    </RumoraScreen>
  )
}

/** Returns a function that opens the search form. A change of the stay loads the units and the coupon again. */
function useStayChange() {
  // Turns a null from the selector into undefined, so that the search form sees a missing
  // availability as a parameter that was not given.
  const availableDates = useAppSelector(getAccommodationRoomAvailability) ?? undefined
  const dispatch = useAppDispatch()
  // Starts both requests without waiting for either, so the coupon may arrive before the units.
  // `void` marks the promises as deliberately not awaited.
  const findRooms = () => {
    void dispatch(fetchAccommodationRooms(false))
    void dispatch(findCoupon())
  }
  return () => {
    // The callback travels to the form as a navigation parameter and runs there. The blacklist
    // names the fields that this use of the form excludes, among them the destination, since the
    // list belongs to one home.
    const hasOpened = NavigationService.push('searchModal', {
      from: 'unitListScreen',
      onChange: findRooms,
      blacklist: ['destination', 'propertyType', 'sellType', 'unitType', 'flexibleDate'],
      availableDates,
    })
    // A press that does not open the form is not counted as a click.
    if (hasOpened) firebase.analytics().logEvent('click_item', { name: 'search' })
  }
}

function NoRooms({ onSearch }: { onSearch: () => void }) {
  const t = useTexts()
  // The empty object keeps the destructuring from throwing while the home has no data. The extra
  // line needs the type 'REALTY' and a completion flag that is false or missing, so without data
  // only the general message and the button appear.
  const { propertyManagementType, isCompletedRealtyData } = useAppSelector(getAccommodationData).data ?? {}
  return (
    <MessageView icon={noRooms} message={t('unitDetailPage.notAvail')}>
      {propertyManagementType === 'REALTY' && !isCompletedRealtyData && (
        <RumoraText bold>*{t('unitDetailPage.notAvailRealty')}</RumoraText>
      )}
      <RumoraButton
        caption={t('unitDetailPage.anotherDate')}
        onPress={onSearch}
        accessibilityLabel="change-date-button"
      />
    </MessageView>
  )
}

const styles = StyleSheet.create({
  list: { backgroundColor: Colors.lightergray },
  cards: { gap: Layout.baseMargin, padding: Layout.baseMargin },
})
