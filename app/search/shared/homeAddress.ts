import { homePath, makeQuery, type AddressedHome } from '@/core/address'

import { dashed } from '../shareLink'
import type { SearchParams } from '../types'

/** Where the browser app opens a home for a stay, also in another tab. */
export function homeAddress(home: AddressedHome, stay: SearchParams): string | undefined {
  const { nights, numberOfGuests: guest, stayDurationType: searchType, checkInDate } = stay
  const path = homePath('property', home)
  return path && path + makeQuery({ nights, guest, searchType, checkIn: dashed(checkInDate) })
}
