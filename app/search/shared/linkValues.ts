import { SORT_TYPE } from '@/core/constants'

import type { SearchLocation, SortType } from '../types'

/** Returns the query parameters for a sort order, used in requests and links. */
export const toSortQuery = (type: SortType): { sortBy: string; sortOrder: number | '' } =>
  ({
    [SORT_TYPE.DEFAULT]: { sortBy: '', sortOrder: '' as const },
    [SORT_TYPE.PRICE_ASCENDING]: { sortBy: 'price', sortOrder: 1 },
    [SORT_TYPE.PRICE_DESCENDING]: { sortBy: 'price', sortOrder: -1 },
    [SORT_TYPE.RATING_DESCENDING]: { sortBy: 'rating', sortOrder: -1 },
  })[type]

/** Returns the query parameters for a destination. A point on the map has its coordinates in place of an id. */
export function toPlaceQuery(location: SearchLocation | null) {
  const { name = '', category = '', id = '', urlName = '', latitude, longitude } = location ?? {}
  const isPoint = latitude !== undefined && longitude !== undefined
  return {
    destination: name,
    destinationCategory: isPoint ? 'others' : category,
    destinationId: isPoint ? `${longitude},${latitude}` : id,
    destinationUrlName: urlName,
  }
}

export const lowerCased = (values: string[]) => values.join(',').toLowerCase()

const knownSorts: SortType[] = [SORT_TYPE.PRICE_ASCENDING, SORT_TYPE.PRICE_DESCENDING, SORT_TYPE.RATING_DESCENDING]

export const readSort = (query: { sortBy?: string; sortOrder?: string }) =>
  knownSorts.find(type => {
    const { sortBy, sortOrder } = toSortQuery(type)
    return sortBy === query.sortBy && String(sortOrder) === query.sortOrder
  })

/** Splits a list in a link, such as "a,b". */
export const splitList = (text = '') => text.split(',').filter(Boolean)
