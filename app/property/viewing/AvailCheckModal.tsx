import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { BottomBar } from '@/components/BottomBar'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { FormFrame } from '@/components/fields/FormFrame'
import { RumoraTextInputWithCaption } from '@/components/fields/RumoraTextInputWithCaption'
import { useForm } from '@/components/fields/useForm'
import { Layout } from '@/components/looks/StyleConstants'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { makeQuery } from '@/core/links/urls'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { clock } from '@/core/time/clock'
import { daysBetween, formatDayDashed } from '@/core/time/day'
import { useClock } from '@/core/time/useClock'
import { toPossibleDates, type CheckDates } from '@/search/shared/possibleDates'
import { SearchField } from '@/search/shared/SearchField'

import { getAccommodationData, getAccommodationRoomDetail } from '../selectors'
import { checkAvailRoom } from './leadActions'
import { Outcome } from './Outcome'
import { StayField } from './StayField'
import { useContact, type Contact } from './useContact'

/** The form to ask the staff whether the chosen room is free. */
export default function AvailCheckModal() {
  const t = useTexts()
  const { contact, change, form, stay, setStay, guests, openGuests, isSending, isSent, send } = useEnquiry()

  return (
    <RumoraScreen
      header={
        <RumoraHeader title={t('availCheck.title')} renderRightItem={() => <RumoraNavigationButton type="close" />} />
      }
      isBusy={isSending}
    >
      {isSent ? (
        <Outcome heading={t('common.thankyou')} message={t('common.willContact')} />
      ) : (
        <>
          <FormFrame handle={form.frame} style={styles.form}>
            <StayField stay={stay} onChange={setStay} />
            <SearchField
              icon="guests"
              caption={t('availCheck.guest.caption')}
              value={t('common.guests', { count: guests })}
              onPress={openGuests}
              accessibilityLabel="guests-box"
            />
            <RumoraTextInputWithCaption
              caption={t('requestViewing.email')}
              icon="mail-outline"
              value={contact.email}
              autoComplete="email"
              autoCapitalize="none"
              keyboardType="email-address"
              {...form.field('email', email => change({ email }))}
              {...form.leadTo('phone')}
              accessibilityLabel="email-input"
            />
            <RumoraTextInputWithCaption
              caption={t('availCheck.phone')}
              icon="call-outline"
              value={contact.phone}
              autoComplete="tel"
              keyboardType="phone-pad"
              {...form.field('phone', phone => change({ phone }))}
              accessibilityLabel="phone-input"
            />
          </FormFrame>
          <BottomBar>
            <RumoraButton
              caption={t('availCheck.title')}
              onPress={send}
              accessibilityLabel="check-availability-button"
            />
          </BottomBar>
        </>
      )}
    </RumoraScreen>
  )
}

function useEnquiry() {
  const dispatch = useAppDispatch()
  const { data: property } = useAppSelector(getAccommodationData)
  const room = useAppSelector(getAccommodationRoomDetail)
  const search = useAppSelector(state => state.searchReducer.search)
  const [chosen, setStay] = useState<CheckDates>(search)
  const firstDay = useClock(clock.firstCheckIn)
  // An extension keeps its first day, even if a new stay could not begin on it.
  const stay = search.parentBookingId ? chosen : toPossibleDates(chosen, firstDay)
  const [guests, setGuests] = useState(search.numberOfGuests)
  const [isSending, setIsSending] = useState(false)
  const [isSent, setIsSent] = useState(false)
  const { contact, change, faults } = useContact()
  const form = useForm<keyof Contact>()

  const openGuests = () =>
    NavigationService.navigate('guestModal', {
      maxGuests: room?.maxCapacity ?? guests,
      selectedGuest: guests,
      onSelectGuest: count => NavigationService.goBack() && setGuests(count),
    })

  async function send() {
    if (!form.check({ email: faults.email })) return
    const { checkInDate, checkOutDate } = stay
    const roomName = room?.roomName ?? ''
    const nights = daysBetween(checkInDate, checkOutDate)
    const link = {
      checkIn: formatDayDashed(checkInDate),
      checkOut: formatDayDashed(checkOutDate),
      nights,
      guest: guests,
      roomName,
    }
    setIsSending(true)
    const result = await dispatch(
      checkAvailRoom({
        email: contact.email.trim(),
        phone: contact.phone,
        genId: property?.genId ?? '',
        hotelName: property?.name ?? '',
        roomName,
        formattedCheckInDate: checkInDate,
        formattedCheckOutDate: checkOutDate,
        numberOfGuests: guests,
        url: `${property?.pageUrl ?? ''}${makeQuery(link)}`,
      }),
    )
    setIsSending(false)
    if (result.status === 'success') setIsSent(true)
    else DropdownHolder.alert('error', '', result.reason)
  }

  return { contact, change, form, stay, setStay, guests, openGuests, isSending, isSent, send }
}

const styles = StyleSheet.create({ form: { gap: Layout.baseMargin } })
