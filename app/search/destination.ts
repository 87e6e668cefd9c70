import type { HomeCard, SearchLocation } from './types'

/** An entry of the destination search. */
export interface Destination {
  id: string
  name: string
  /** With what was typed marked up. */
  hl_name?: string
  sub_name?: string
  category: string
  hotelCount?: number
  urlName?: string
  cityUrlName?: string
  expediaId?: string
}

const isProperty = (category: string) => category === 'Property' || category === 'Hotel'

export function readLocation(destination: Destination): SearchLocation {
  const {
    id,
    name,
    hl_name = name,
    sub_name = '',
    category,
    hotelCount = 0,
    urlName = '',
    cityUrlName = '',
  } = destination
  return {
    id,
    name: [hl_name, sub_name].map(removeTags).filter(Boolean).join(', '),
    hl_name,
    subName: sub_name,
    propertiesNearby: category === 'Landmark' || category === 'Property' ? 0 : hotelCount,
    category,
    urlName: isProperty(category) ? urlName : '',
    isExpedia: Boolean(destination.expediaId),
    ...(isProperty(category) && { city: { urlName: cityUrlName } }),
  }
}

/** A home that the user has looked at, as the destination of a search. */
export const toLocation = ({ id, name, urlName, city, isExpedia }: HomeCard): SearchLocation => ({
  id,
  name,
  category: 'Property',
  urlName,
  city: { urlName: city.urlName },
  isExpedia,
})

const removeTags = (text = '') =>
  text
    .replace(/<[^>]*>/g, '')
    .replace(/\s{2,}/g, ' ')
    .trim()
