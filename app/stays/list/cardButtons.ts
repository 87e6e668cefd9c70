import type { BookingItem } from '../selectors'

export type CardButton = 'status' | 'message' | 'call' | 'checkIn' | 'doorCode' | 'detail' | 'extend'

type CardStay = Pick<BookingItem, 'status' | 'booking' | 'network' | 'opsId' | 'extendable'>

/** Whether the person who stays there has taken the booking over from this user. */
export const isClaimed = ({ booking }: Pick<CardStay, 'booking'>) => booking?.claimData !== undefined

/** Whether the guest can set the times of arrival and departure now. */
export const canSetTimes = (stay: Pick<CardStay, 'status' | 'booking' | 'network'>) =>
  stay.status === 'approved' && stay.booking?.rpmCheckinStatus === 1 && !stay.network && !isClaimed(stay)

/** The buttons on the card of a current booking, from the first to the last. */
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
