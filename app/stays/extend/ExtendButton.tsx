import { useEffect, useEffectEvent, useRef } from 'react'

import { RumoraButton } from '@/components/RumoraButton'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import type { BookingView } from '../selectors'
import { extendStay, prepareExtension } from './homeActions'

interface ExtendButtonProps {
  booking: BookingView
  /** Whether the booking is still what the guest looks at. */
  isInFront: () => boolean
}

/** Opens the home for the time after a stay. What it costs then is asked for as soon as the button shows. */
export function ExtendButton({ booking, isInFront }: ExtendButtonProps) {
  const dispatch = useAppDispatch()
  const t = useTexts()
  const isLoading = useAppSelector(
    ({ accommodationReducer: { isLoading, isLoadingRooms } }) => isLoading || isLoadingRooms,
  )

  const isShown = useRef(true)
  const prepare = useEffectEvent(() => void dispatch(prepareExtension(booking, () => isShown.current && isInFront())))
  useEffect(() => {
    isShown.current = true
    prepare()
    return () => {
      isShown.current = false
    }
  }, [])

  return (
    <RumoraButton
      caption={t('myBookings.extendBooking')}
      isLoading={isLoading}
      onPress={() => dispatch(extendStay(booking))}
      accessibilityLabel="extend-button"
    />
  )
}
