import type { BookingItem } from '../selectors'

export type CardButton = 'status' | 'message' | 'call' | 'checkIn' | 'doorCode' | 'detail' | 'extend'

type CardStay = Pick<BookingItem, 'status' | 'booking' | 'network' | 'opsId' | 'extendable'>

/** Whether the guest has added a booking that somebody else had made. */
export const isClaimed = ({ booking }: Pick<CardStay, 'booking'>) => booking?.claimData !== undefined

/** Whether the guest can say now when they come and go. */
export const canSetTimes = (stay: Pick<CardStay, 'status' | 'booking' | 'network'>) =>
  stay.status === 'approved' && stay.booking?.rpmCheckinStatus === 1 && !stay.network && !isClaimed(stay)

/** What the card of a running booking offers, in its order. */
export function buttonsOf(stay: CardStay): CardButton[] {
  const { status, booking, network, opsId, extendable } = stay
  if (isClaimed(stay)) return []
  if (status !== 'approved' || !booking) return ['status']
  const all: [CardButton, unknown][] = network
    ? [
        ['message', network.messageCenter],
        ['detail', true],
      ]
    : [
        ['call', opsId && booking.rpmCheckinStatus !== 2],
        ['checkIn', !isCheckedIn(booking.rpmCheckinStatus)],
        ['doorCode', isCheckedIn(booking.rpmCheckinStatus) && booking.rpmRoomKey],
        ['detail', true],
        ['extend', extendable],
      ]
  return all.filter(([, isOffered]) => isOffered).map(([button]) => button)
}

const isCheckedIn = (status?: number) => status === 2 || status === 5
