import { SORT_TYPE } from '@/core/constants'

import type { SortType } from '../types'

/** A price and a rating are sorted by name and direction. */
export const toSortQuery = (type: SortType): { sortBy: string; sortOrder: number | '' } =>
  ({
    [SORT_TYPE.DEFAULT]: { sortBy: '', sortOrder: '' as const },
    [SORT_TYPE.PRICE_ASCENDING]: { sortBy: 'price', sortOrder: 1 },
    [SORT_TYPE.PRICE_DESCENDING]: { sortBy: 'price', sortOrder: -1 },
    [SORT_TYPE.RATING_DESCENDING]: { sortBy: 'rating', sortOrder: -1 },
  })[type]

export const lowerCased = (values: string[]) => values.join(',').toLowerCase()

const knownSorts: SortType[] = [SORT_TYPE.PRICE_ASCENDING, SORT_TYPE.PRICE_DESCENDING, SORT_TYPE.RATING_DESCENDING]

/** The same read back from a link. */
export const readSort = (query: { sortBy?: string; sortOrder?: string }) =>
  knownSorts.find(type => {
    const { sortBy, sortOrder } = toSortQuery(type)
    return sortBy === query.sortBy && String(sortOrder) === query.sortOrder
  })
