import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'

import { NavigationService } from '@/core/navigation'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { CardFailure } from '../components/CardFailure'
import { CardRule, CardLink, StayCard } from '../components/StayCard'
import { useAnswer } from '../useAnswer'
import { requestMaintenanceRequest } from './maintenanceActions'

/** The card that leads to the repairs in the home, and says whether there are any. */
export function MaintenanceRequest({ bookingGenId }: { bookingGenId: string }) {
  const dispatch = useAppDispatch()
  const t = useTexts()
  const { answer, askAgain } = useAnswer(() => dispatch(requestMaintenanceRequest(bookingGenId)))

  const isFocused = useIsFocused()
  const isStale = useRef(false)
  const comeToFront = useEffectEvent(() => {
    if (isStale.current) askAgain()
    isStale.current = false
  })
  useEffect(() => {
    if (isFocused) comeToFront()
  }, [isFocused])

  function open() {
    isStale.current = NavigationService.navigate('maintenanceRequest', { bookingGenId })
  }

  const hasRequests = answer?.status === 'success' && answer.data.length > 0
  const note = hasRequests ? t('myBookings.maintenanceReqExist') : t('myBookings.noMaintenanceReq')
  return (
    <StayCard>
      <CardLink
        icon="construct-outline"
        text={t('myBookings.maintenanceRequest')}
        note={answer?.status === 'success' ? note : undefined}
        onPress={open}
        isBusy={!answer}
        accessibilityLabel="open-maintenance"
      />
      {answer?.status === 'failed' && (
        <>
          <CardRule />
          <CardFailure onRetry={askAgain} />
        </>
      )}
    </StayCard>
  )
}
