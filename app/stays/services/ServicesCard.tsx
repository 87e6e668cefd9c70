import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native'

import { Layout } from '@/components/looks/StyleConstants'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { CardFailure } from '../components/CardFailure'
import { CardRule, CardLink, StayCard } from '../components/StayCard'
import { useLoadWithBooking } from '../useRequest'
import { requestServicesAddOnSchedule } from './serviceActions'
import { ServicesAddOnSchedule } from './ServicesAddOnSchedule'

interface ServicesCardProps {
  /** Needed to load the visits. Missing for a stay without services. */
  reservationId?: string
  onPress: () => void
  /** Called with the card's distance from the top of the page, once the visits have loaded. */
  onReady: (top: number) => void
}

/** A card with the scheduled visits of a stay, which opens the screen for ordering services. */
export function ServicesCard({ reservationId, onPress, onReady }: ServicesCardProps) {
  const dispatch = useAppDispatch()
  const t = useTexts()
  const visits = useAppSelector(state => state.bookingReducer.servicesAddOnSchedule)
  const error = useAppSelector(state => state.bookingReducer.servicesAddOnScheduleError)
  const top = useRef(0)
  const [isReady, setIsReady] = useState(false)

  const load = async () => reservationId && (await dispatch(requestServicesAddOnSchedule(reservationId)))
  useLoadWithBooking(() => load().then(() => setIsReady(true)))
  useEffect(() => {
    if (isReady) onReady(top.current)
  }, [isReady, onReady])

  function handleLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // Ignores a height of 0, which browsers report while another screen covers the card.
    if (layout.height > 0) top.current = layout.y
  }

  const hasVisits = visits.length > 0
  return (
    <View onLayout={handleLayout}>
      <StayCard>
        <CardLink
          icon="sparkles-outline"
          text={t('myBookings.addAdditionalServices')}
          note={hasVisits ? undefined : t('myBookings.addAdditionalServicesDescription')}
          onPress={onPress}
          accessibilityLabel="open-services"
        />
        {hasVisits && (
          <>
            <CardRule style={styles.rule} />
            <ServicesAddOnSchedule visits={visits} style={styles.visits} />
          </>
        )}
        {!hasVisits && error !== null && (
          <>
            <CardRule />
            <CardFailure reason={error} onRetry={load} />
          </>
        )}
      </StayCard>
    </View>
  )
}

const styles = StyleSheet.create({
  rule: { marginBottom: 0 },
  visits: { marginBottom: -Layout.smallMargin },
})
