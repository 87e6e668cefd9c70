import { RumoraSafeAreaView } from '@/account/shared/RumoraSafeAreaView'
import { HalvesTab } from '@/components/HalvesTab'
import { TabPage } from '@/components/RumoraTab'
import { useTexts } from '@/core/texts/i18n'

import { ActiveBookings } from './ActiveBookings'
import { HistoryBookings } from './HistoryBookings'

/** What the guest has booked: what is to come, and what is over. */
export default function MyBookingsScreen() {
  const t = useTexts()
  return (
    <RumoraSafeAreaView>
      <HalvesTab>
        <TabPage id="activeBooking" title={t('myBookings.activeBooking')}>
          <ActiveBookings />
        </TabPage>
        <TabPage id="bookingHistory" title={t('myBookings.bookingHistory')}>
          <HistoryBookings />
        </TabPage>
      </HalvesTab>
    </RumoraSafeAreaView>
  )
}
