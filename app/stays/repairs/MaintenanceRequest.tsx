import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'

import { NavigationService } from '@/core/navigation'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { CardFailure } from '../components/CardFailure'
import { CardRule, CardLink, StayCard } from '../components/StayCard'
import { useRequest } from '../useRequest'
import { requestMaintenanceRequest } from './maintenanceActions'

/** A card that says whether the home has repairs, and opens the list of them. */
export function MaintenanceRequest({ bookingGenId }: { bookingGenId: string }) {
  const dispatch = useAppDispatch()
  const t = useTexts()
  const { result, reload } = useRequest(() => dispatch(requestMaintenanceRequest(bookingGenId)))

  const isFocused = useIsFocused()
  const isStale = useRef(false)
  const comeToFront = useEffectEvent(() => {
    if (isStale.current) reload()
    isStale.current = false
  })
  useEffect(() => {
    if (isFocused) comeToFront()
  }, [isFocused])

  function open() {
    isStale.current = NavigationService.navigate('maintenanceRequest', { bookingGenId })
  }

  const hasRequests = result?.status === 'success' && result.data.length > 0
  const note = hasRequests ? t('myBookings.maintenanceReqExist') : t('myBookings.noMaintenanceReq')
  return (
    <StayCard>
      <CardLink
        icon="construct-outline"
        text={t('myBookings.maintenanceRequest')}
        note={result?.status === 'success' ? note : undefined}
        onPress={open}
        isBusy={!result}
        accessibilityLabel="open-maintenance"
      />
      {result?.status === 'failed' && (
        <>
          <CardRule />
          <CardFailure reason={result.reason} onRetry={reload} />
        </>
      )}
    </StayCard>
  )
}
