import { PROPERTY_MANAGEMENT_TYPE } from '@/core/constants'
import { useAppSelector } from '@/core/state/redux'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { WEEKDAY_NAMES, weekdayOf } from '@/core/time/day'

import { getAreRoomsKnown } from '../page/pageSelectors'
import { getAccommodationData, getPublicCoupon } from '../selectors'

interface RoomOffer {
  /** "free" if a room is available, "rentedOut" if not, "unpriced" if the home is not offered for this type of stay. */
  kind: 'free' | 'rentedOut' | 'unpriced'
  price: string
  /** What the price includes, or why there is no price. */
  note: string
  campaign?: string
  /** Why the stay cannot be booked. */
  warning?: string
  /** The text of the main button. */
  caption: string
}

/** Returns the offer for the searched stay, or undefined until the rooms have loaded. */
export function useRoomOffer(): RoomOffer | undefined {
  const t = useTexts()
  const locale = useLocale()
  const { data, rooms } = useAppSelector(getAccommodationData)
  const { campaign } = useAppSelector(getPublicCoupon) ?? {}
  const { stayDurationType: stay, checkInDate } = useAppSelector(state => state.searchReducer.search)
  const areRoomsKnown = useAppSelector(getAreRoomsKnown)
  if (!data || !areRoomsKnown) return undefined

  const changeDate = t('propPage.changeDate')
  const [room] = rooms
  if (room && room.isNotAvailable !== stay) {
    const closed = room.notAvailableForCheckInDay ?? []
    const isClosed = closed.includes(weekdayOf(checkInDate))
    const days = closed.map(day => WEEKDAY_NAMES[locale][day]).join(', ')
    return {
      kind: 'free',
      price: room.convertedDirectBookPrice,
      note: room.type,
      campaign,
      warning: isClosed ? t('propPage.checkInNotAllowedOn', { days }) : undefined,
      caption: isClosed ? changeDate : t(data.isHotel ? 'propPage.selectRoom' : 'propPage.selectUnit'),
    }
  }

  if (!data.displayPriceText) return { kind: 'unpriced', price: '', note: data.noDisplayPriceText, caption: changeDate }
  const isNewRealty = data.propertyManagementType === PROPERTY_MANAGEMENT_TYPE.REALTY && !data.isCompletedRealtyData
  return {
    kind: 'rentedOut',
    price: data.displayPriceText,
    note: '',
    warning: t(isNewRealty ? 'propPage.rentedOutRealty' : 'propPage.rentedOutV2'),
    caption: changeDate,
  }
}
