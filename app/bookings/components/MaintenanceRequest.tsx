import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { ActivityIndicator } from 'react-native'

import { generateTestLabel } from '@/components/generateTestLabel'
import { RumoraPressable } from '@/components/RumoraPressable'
import { Colors, Layout } from '@/components/StyleConstants'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { requestMaintenanceRequest } from '../maintenanceActions'
import { useAnswer } from '../useAnswer'
import { CardTitle, StayCard } from './StayCard'

/** The way to the repairs in the home. */
export function MaintenanceRequest() {
  const dispatch = useAppDispatch()
  const t = useTexts()
  const { answer, askAgain } = useAnswer(() => dispatch(requestMaintenanceRequest()))
  const title = t('myBookings.maintenanceRequest')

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
    if (!answer) return
    const onClose = () => void NavigationService.goBack()
    // There are several ways back, and each may bring news.
    isStale.current = NavigationService.navigate('maintenanceRequest', { title, onClose })
  }

  const hasRequests = answer?.status === 'success' && answer.data.length > 0
  const note = hasRequests ? t('myBookings.maintenanceReqExist') : t('myBookings.noMaintenanceReq')
  return (
    <RumoraPressable
      {...generateTestLabel('open-maintenance')}
      pressedOpacity={0.9}
      aria-busy={!answer}
      aria-disabled={!answer}
      onPress={open}
    >
      <StayCard>
        <CardTitle
          icon="construct-outline"
          text={title}
          // Whether there are any is not known without an answer.
          note={answer?.status === 'success' ? note : undefined}
          leadsOn
        />
        {!answer && <ActivityIndicator aria-hidden color={Colors.rumoraRed} style={{ height: Layout.mediumMargin }} />}
      </StayCard>
    </RumoraPressable>
  )
}
