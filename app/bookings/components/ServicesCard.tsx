import { useEffect, useEffectEvent, useRef } from 'react'
import { StyleSheet, View } from 'react-native'

import { generateTestLabel } from '@/components/generateTestLabel'
import { RumoraPressable } from '@/components/RumoraPressable'
import { Layout } from '@/components/StyleConstants'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { requestServicesAddOnSchedule } from '../serviceActions'
import { ServicesAddOnSchedule } from './ServicesAddOnSchedule'
import { CardRule, CardTitle, StayCard } from './StayCard'

interface ServicesCardProps {
  /** Without one there is nobody to come. */
  reservationId?: string
  onPress: () => void
  /** Tells how far down the card stands, once it is as high as it will be. */
  onReady: (top: number) => void
}

/** The way to the services during a stay, with what is planned. */
export function ServicesCard({ reservationId, onPress, onReady }: ServicesCardProps) {
  const dispatch = useAppDispatch()
  const t = useTexts()
  const visits = useAppSelector(state => state.bookingReducer.servicesAddOnSchedule)
  const isLoading = useAppSelector(state => state.bookingReducer.isLoadingServicesAddOnSchedule)
  const top = useRef(0)

  const load = useEffectEvent(async () => {
    if (reservationId) await dispatch(requestServicesAddOnSchedule(reservationId))
    onReady(top.current)
  })
  useEffect(() => void load(), [])

  const hasVisits = visits.length > 0
  return (
    <View onLayout={({ nativeEvent }) => (top.current = nativeEvent.layout.y)}>
      <StayCard>
        <RumoraPressable {...generateTestLabel('open-services')} onPress={onPress} style={styles.way}>
          <CardTitle
            icon="sparkles-outline"
            text={t('myBookings.addAdditionalServices')}
            note={hasVisits ? undefined : t('myBookings.addAdditionalServicesDescription')}
            leadsOn
          />
        </RumoraPressable>
        {hasVisits && (
          <>
            <CardRule style={styles.rule} />
            <ServicesAddOnSchedule servicesAddOnSchedule={visits} isLoading={isLoading} style={styles.visits} />
          </>
        )}
      </StayCard>
    </View>
  )
}

const styles = StyleSheet.create({
  // Easy to hit, and no larger than its words to what is around it.
  way: { margin: -Layout.smallMargin, padding: Layout.smallMargin },
  rule: { marginBottom: 0 },
  visits: { marginBottom: -Layout.smallMargin },
})
