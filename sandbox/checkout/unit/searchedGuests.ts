import { collection } from '../../core/collection'

interface SearchedGuests {
  adults: number
  childAges: number[]
}

/** The guests in the latest search of each session. Bids do not contain the guests, except for partner hotels. */
const searched = collection<SearchedGuests & { sesId: string }>('searchedGuests', () => [], 'sesId')

export function rememberGuests(sesId: string, guests: SearchedGuests) {
  const known = searched.find(search => search.sesId === sesId)
  if (known) Object.assign(known, guests)
  else searched.push({ sesId, ...guests })
}

interface GuestsOfBid {
  sesId: string
  numberOfGuests?: number
  childAges?: number[]
}

export function guestsOf({ sesId, numberOfGuests, childAges = [] }: GuestsOfBid): SearchedGuests {
  if (numberOfGuests !== undefined) return { adults: numberOfGuests, childAges }
  return searched.find(search => search.sesId === sesId) ?? { adults: 1, childAges: [] }
}
