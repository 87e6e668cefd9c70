import type { IconName } from '@/components/Icon'
import { listOf } from '@/core/http/result'
import { formatExactPrice } from '@/core/money'
import type { Locale, Translate } from '@/core/texts/i18n'
import type { Currency } from '@/core/types'
import { textIn } from '@/stays/shared/hotel/textIn'
import type { HotelRoom } from '@/stays/shared/hotel/types'

interface RoomFact {
  icon: IconName
  label: string
}

interface Viewer {
  numberOfNights: number
  currency: Currency
  locale: Locale
  t: Translate
}

/** Higher numbers of free rooms are not shown. */
const MAX_SHOWN_ROOMS = 5

/** Converts a room to what its card shows. An unknown price becomes "". */
export function viewRoom(room: HotelRoom, { numberOfNights, currency, locale, t }: Viewer) {
  const { size = 0, roomCapacity = 0, roomsAvailable = Infinity } = room
  const rate = room.externalInfo ?? {}
  const { expediaPriceExcludeTax: beforeTax = 0 } = rate
  const priceOf = (amount = 0) => (amount > 0 ? formatExactPrice(amount, currency) : '')
  const beds = listOf(rate.bedGroup).map(({ description }) => description)

  const facts: (RoomFact | false)[] = [
    size > 0 && { icon: 'home-outline', label: t('expedia.room.size', { size }) },
    roomCapacity > 0 && { icon: 'people-outline', label: t('expedia.room.sleeps', { guests: roomCapacity }) },
    beds.length > 0 && { icon: 'bed-outline', label: beds.join(` ${t('expedia.room.or')} `) },
    ...[...listOf(rate.valueAddPromotions), t('expedia.room.freeWifi'), t('expedia.room.freeParking')].map(
      (label): RoomFact => ({ icon: 'checkmark', label }),
    ),
  ]
  return {
    name: room.roomName,
    photos: listOf(room.images).flatMap(({ c_url }) => c_url ?? []),
    facts: facts.filter(fact => fact !== false),
    /** The beds that the guest can choose from. Empty when there is only one option. */
    beds: beds.length > 1 ? beds : [],
    amenities: listOf(room.otherFacilities).flatMap(({ name }) => textIn(name, locale) || []),
    promotion: rate.promotions ?? '',
    roomsLeft: roomsAvailable <= MAX_SHOWN_ROOMS ? roomsAvailable : undefined,
    price: priceOf(room.priceExcludeTax),
    formerPrice: priceOf(room.priceStrikeThrough),
    total: priceOf(rate.expediaSellPrice),
    totalBeforeTax: priceOf(beforeTax),
    averagePerNight: priceOf(beforeTax / numberOfNights),
    taxes: priceOf(rate.expediaTax),
    numberOfNights,
  }
}

export type RoomView = ReturnType<typeof viewRoom>
