import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { clock } from '@/core/time/clock'
import { minuteOf } from '@/core/time/day'
import { askUser } from '@/platform/systemQuestion'

import type { BookingView } from '../bookingView'
import { showServiceError } from './buyService'
import { inStayServices, type InStayServiceName } from './inStayServices'
import { requestAdditionalServices } from './serviceActions'
import type { InStayService } from './types'
import { visitWindow, type acWindow } from './visitWindow'

export interface ServiceTabProps {
  stay: BookingView
  /** Shows or hides the overlay that blocks the screen during a request. */
  showBusy: (isBusy: boolean) => void
}

/** Returns functions that the pages of all services share. */
export function useServiceStay({ stay, showBusy }: ServiceTabProps) {
  const dispatch = useAppDispatch()
  const t = useTexts()

  /** Blocks the screen until `work` has ended. */
  async function blockWhile(work: () => Promise<unknown>) {
    showBusy(true)
    await work().finally(() => showBusy(false))
  }
  const warn = (message: string) => askUser({ title: t('common.Whoops'), message })

  return {
    rpmReservationId: stay.booking?.rpmReservationId ?? '',
    blockWhile,
    warn,
    isLastDay: () => clock.today() === stay.checkout,
    /** Returns the days on which a visit is possible. Shows a message when there are none. */
    findVisitDays: (findWindow: typeof acWindow = visitWindow) => {
      const days = findWindow(stay, clock.today(), minuteOf(clock.now()))
      if (!days) warn(t('addOn.alert.noVisitLeft'))
      return days
    },
    /** Loads a service with its current price. Shows a message when it is not offered. */
    findService: async (name: InStayServiceName): Promise<InStayService | undefined> => {
      const { hotel, stayDurationType } = stay
      const { taskType } = inStayServices[name]
      const result = await dispatch(requestAdditionalServices({ hotelId: hotel.hotelId, stayDurationType }))
      const service = result.status === 'success' && result.data.find(({ item }) => item?.generalTaskType === taskType)
      if (!service) showServiceError(result.status === 'failed' ? result.reason : undefined)
      return service || undefined
    },
    thankForRequest: () => DropdownHolder.alert('success', t('addOn.thankyou'), t('addOn.pleaseCheckSchedule')),
  }
}
