import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

import type { BookingView } from '../bookingView'
import { CardFact, CardTitle, StayCard } from '../components/StayCard'
import { hasInternet } from './stayRules'

/** The username and password for the home's internet. */
export function InternetInfo({ bookingDetail: { booking, hotel } }: { bookingDetail: BookingView }) {
  const t = useTexts()
  const { internetInfo } = booking?.hotel ?? hotel
  const isOnline = hasInternet(booking)
  return (
    <StayCard>
      <CardTitle icon="wifi-outline" text={t('myBookings.internetInfo')} />
      {!isOnline && (
        <RumoraText style={{ marginTop: Layout.smallMargin, color: Colors.dimgray }}>
          {t('myBookings.noInternet')}
        </RumoraText>
      )}
      {isOnline && internetInfo && (
        <>
          <CardFact label={t('stay.username')} value={internetInfo.userId} />
          <CardFact label={t('stay.password')} value={internetInfo.password} />
        </>
      )}
    </StayCard>
  )
}
