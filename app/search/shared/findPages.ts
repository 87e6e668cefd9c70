import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import type { QueryValue } from '@/core/http/query'
import { joinPages, type Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'
import type { Point } from '@/homes/readPoint'

import type { SearchLocation } from '../types'
import { findPoint } from './findPoint'

/** The maximum number of pages that are loaded one after another. */
const MAX_CHAIN = 10

export interface ResultPages<Home, FilterCap> {
  /** The homes of all pages loaded so far. */
  accommodationList: Home[]
  /** The number of the last loaded page. */
  page: number
  hasMore: boolean
  filterCap?: FilterCap
}

interface PageSearch<Home, FilterCap> {
  location: SearchLocation | null
  /** Additional query parameters for looking up the coordinates of the destination. */
  placeQuery: Record<string, QueryValue>
  page: number
  /** The homes that are already listed. */
  listed: Home[]
  /** Pages are loaded until the list has this many homes. */
  enough: number
  /** Loads one page of homes, around the given point if there is one. */
  getPage: (asked: Partial<Point> & { page: number }) => Promise<Result<Omit<ResultPages<Home, FilterCap>, 'page'>>>
}

/**
 * Loads pages of results until there are enough homes to show. Also returns the point around which they were searched.
 */
export const findPages =
  <Home extends { _id: string }, FilterCap>(
    { location, placeQuery, page: first, listed, enough, getPage }: PageSearch<Home, FilterCap>,
    signal: AbortSignal,
    isWanted: () => boolean,
    bring: (pages: ResultPages<Home, FilterCap>) => void,
  ): AppThunk<Promise<Result<ResultPages<Home, FilterCap>> & { point?: Point }>> =>
  async dispatch => {
    const point = await dispatch(findPoint(location, placeQuery, signal))
    if (point === 'unknown') return noAnswer

    let accommodationList = listed
    for (let page = first; page < first + MAX_CHAIN && isWanted(); page++) {
      const result = await getPage({ ...point, page })
      if (result.status === 'failed') return result
      const { accommodationList: homes, hasMore } = result.data
      accommodationList = joinPages(accommodationList, homes)
      const pages = { ...result.data, accommodationList, page }
      if (!hasMore || (homes.length > 0 && accommodationList.length >= enough)) {
        return { status: 'success', data: pages, point }
      }
      bring(pages)
    }
    return noAnswer
  }

export const noAnswer = { status: 'failed', reason: DEFAULT_ERROR_MESSAGE } as const
