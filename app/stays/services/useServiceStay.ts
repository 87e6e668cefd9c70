import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { clock } from '@/core/clock'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { askUser } from '@/platform/systemQuestion'

import { requestAdditionalServices } from '../actions'
import { getBookingDetail } from '../selectors'
import { sayWhyNot } from './buyService'
import type { InStayService } from './types'

/** What all tabs of the services do alike for the open stay. */
export function useServiceStay(showBusy: (isBusy: boolean) => void) {
  const dispatch = useAppDispatch()
  const t = useTexts()
  const stay = useAppSelector(getBookingDetail)

  /** Covers the screen until the work is done. */
  async function cover(work: () => Promise<unknown>) {
    showBusy(true)
    await work().finally(() => showBusy(false))
  }

  const warn = (message: string) => askUser({ title: t('common.Whoops'), message })

  return {
    stay,
    /** On the way out the stay goes before its page does. */
    hasStay: Boolean(stay),
    days: { checkin: stay?.checkin ?? '', checkout: stay?.checkout ?? '' },
    cover,
    warn,
    isLastDay: () => clock.today() === stay?.checkout,
    /** Looks a service up as it is offered now, with its price; says so when it is not. */
    findService: async (type: string): Promise<InStayService | undefined> => {
      if (!stay) return undefined
      const { hotel, stayDurationType } = stay
      const result = await dispatch(requestAdditionalServices({ hotelId: hotel.hotelId, stayDurationType }))
      const service = result.status === 'success' && result.data.find(({ item }) => item?.generalTaskType === type)
      if (!service) sayWhyNot(result.status === 'failed' ? result.reason : undefined)
      return service || undefined
    },
    thankForRequest: () => DropdownHolder.alert('success', t('addOn.thankyou'), t('addOn.pleaseCheckSchedule')),
  }
}
