import { RumoraSafeAreaView } from '@/account/shared/RumoraSafeAreaView'
import { InvitationPage } from '@/account/shared/SignInInvitation'
import { TabPage } from '@/components/buttons/RumoraTab'
import { SegmentedTabs } from '@/components/buttons/SegmentedTabs'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import picture from '@/images/kwe-no-book.svg'

import { ActiveBookings } from './ActiveBookings'
import { HistoryBookings } from './HistoryBookings'

/** The "My Bookings" tab, with the current and the past bookings. */
export default function MyBookingsScreen({ route }: ScreenProps<'My Bookings'>) {
  const t = useTexts()
  const isLoggedIn = useAppSelector(state => state.userReducer.isLoggedIn)
  if (!isLoggedIn)
    return (
      <RumoraSafeAreaView>
        <InvitationPage picture={picture} />
      </RumoraSafeAreaView>
    )
  return (
    <RumoraSafeAreaView>
      <SegmentedTabs
        // After a payment, the list opens without a tab. The new booking is among the active ones.
        selectedTab={route.params?.tab ?? 'activeBooking'}
        onChangeTab={tab => NavigationService.setParams({ tab })}
      >
        <TabPage id="activeBooking" title={t('myBookings.activeBooking')}>
          <ActiveBookings />
        </TabPage>
        <TabPage id="bookingHistory" title={t('myBookings.bookingHistory')}>
          <HistoryBookings />
        </TabPage>
      </SegmentedTabs>
    </RumoraSafeAreaView>
  )
}
