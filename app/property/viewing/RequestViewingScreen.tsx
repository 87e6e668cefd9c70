import { useEffect, useState } from 'react'

import { useForm } from '@/components/fields/useForm'
import { DEFAULT_SELECTED_GUEST, MAX_GUEST } from '@/core/constants'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { clock } from '@/core/time/clock'
import { useClock } from '@/core/time/useClock'
import { SearchField } from '@/search/shared/SearchField'

import { requestBuildingList } from './buildingActions'
import { CheckInField } from './CheckInField'
import { ContactFields } from './ContactFields'
import { useContact, type Contact } from './useContact'
import { ViewingForm } from './ViewingForm'

/** The form to request a viewing in a building that the user chooses. */
export default function RequestViewingScreen() {
  const t = useTexts()
  const { buildings, isLoading, failure, retry } = useBuildings()
  const [position, setPosition] = useState<number>()
  const building = position === undefined ? undefined : buildings[position]
  const firstDay = useClock(clock.firstCheckIn)
  const [chosenDay, setChosenDay] = useState(firstDay)
  const checkIn = chosenDay < firstDay ? firstDay : chosenDay
  const [isCalendarOpen, setIsCalendarOpen] = useState(false)
  const [duration, setDuration] = useState(3)
  const [numberOfGuests, setNumberOfGuests] = useState(DEFAULT_SELECTED_GUEST)
  const { contact, change, faults } = useContact()
  const form = useForm<'building' | keyof Contact>({
    building: () =>
      NavigationService.navigate('rumoraSelectionModal', {
        title: 'choose.apartment',
        itemList: buildings.map(({ name }) => name),
        selectedIndex: position,
        onSelect: setPosition,
        canBeFiltered: true,
      }),
  })

  const getRequest = () =>
    form.check({ building: !building && t('common.apartmentReq'), ...faults })
      ? {
          ...contact,
          email: contact.email.trim(),
          building: building?._id,
          formattedCheckInDate: checkIn,
          duration,
          numberOfGuests,
        }
      : undefined

  return (
    <ViewingForm
      frame={form.frame}
      caption={t('requestViewing.send')}
      isLoading={isLoading}
      failure={failure}
      onRetry={retry}
      getRequest={getRequest}
    >
      <SearchField
        icon="building"
        caption={t('common.apartment')}
        placeholder={t('common.Choose')}
        value={building?.name}
        {...form.picker('building')}
        errorMessage={building ? '' : form.errors.building}
        accessibilityLabel="building-box"
      />
      <CheckInField
        day={checkIn}
        onChange={setChosenDay}
        onPress={() => setIsCalendarOpen(true)}
        isCalendarOpen={isCalendarOpen}
        onCalendarClose={() => setIsCalendarOpen(false)}
      />
      <SearchField
        icon="duration"
        caption={t('requestViewing.duration.caption')}
        value={String(duration)}
        onPress={() =>
          NavigationService.navigate('durationModal', {
            durationType: 'month',
            universal: true,
            selectedDuration: duration,
            onSelectDuration: setDuration,
          })
        }
        accessibilityLabel="duration-box"
      />
      <SearchField
        icon="guests"
        caption={t('availCheck.guest.caption')}
        value={String(numberOfGuests)}
        onPress={() =>
          NavigationService.navigate('guestModal', {
            maxGuests: MAX_GUEST,
            selectedGuest: numberOfGuests,
            onSelectGuest: count => NavigationService.goBack() && setNumberOfGuests(count),
          })
        }
        accessibilityLabel="guests-box"
      />
      <ContactFields contact={contact} change={change} field={form.field} />
    </ViewingForm>
  )
}

type BuildingReply = Awaited<ReturnType<ReturnType<typeof requestBuildingList>>>

/** Loads the buildings to choose from. */
function useBuildings() {
  const dispatch = useAppDispatch()
  const [reply, setReply] = useState<BuildingReply>()
  const isLoading = reply === undefined
  useEffect(() => {
    if (isLoading) void dispatch(requestBuildingList()).then(setReply)
  }, [dispatch, isLoading])
  return {
    buildings: reply?.status === 'success' ? reply.data : [],
    isLoading,
    failure: reply?.status === 'failed' ? reply.reason : undefined,
    retry: () => setReply(undefined),
  }
}
