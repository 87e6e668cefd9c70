import type { Translate } from '@/core/texts/i18n'

interface NetworkGuests {
  numberOfNights: number
  /** The number of adults. Children are not counted. */
  numberOfGuests: number
  childAges?: number[]
}

/** Describes the guests of a stay: "3 Guest, 2 Night ( 2 Adult 1 Children)" */
export function guestsLine({ numberOfNights, numberOfGuests, childAges = [] }: NetworkGuests, t: Translate): string {
  const children = childAges.length
  const stay = { guests: numberOfGuests + children, nights: numberOfNights, adults: numberOfGuests }
  return children > 0 ? t('expedia.guestsWithChildren', { ...stay, children }) : t('expedia.guests', stay)
}
