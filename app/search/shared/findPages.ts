import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { joinPages, type Result } from '@/core/result'

/** So many pages are asked for in a row at most. */
const MAX_CHAIN = 10

/** What a list of results has loaded. */
export interface ResultPages<Home, FilterCap> {
  /** All pages so far. */
  accommodationList: Home[]
  /** The last one of them. */
  page: number
  hasMore: boolean
  filterCap?: FilterCap
}

interface Search<Home, FilterCap> {
  page: number
  /** The homes that are listed already. */
  listed: Home[]
  /** A list with fewer homes gets the next page at once. */
  enough: number
  /** Gives the homes of one page alone. */
  getPage: (page: number) => Promise<Result<Omit<ResultPages<Home, FilterCap>, 'page'>>>
  isWanted: () => boolean
  bring: (pages: ResultPages<Home, FilterCap>) => void
}

/** Adds pages to a list of results until there is something new to see. */
export async function findPages<Home extends { _id: string }, FilterCap>({
  page: first,
  listed,
  enough,
  getPage,
  isWanted,
  bring,
}: Search<Home, FilterCap>): Promise<Result<ResultPages<Home, FilterCap>>> {
  let accommodationList = listed
  for (let page = first; page < first + MAX_CHAIN && isWanted(); page++) {
    const result = await getPage(page)
    if (result.status === 'failed') return result
    const { accommodationList: homes, hasMore } = result.data
    accommodationList = joinPages(accommodationList, homes)
    const pages = { ...result.data, accommodationList, page }
    if (!hasMore || (homes.length > 0 && accommodationList.length >= enough)) return { status: 'success', data: pages }
    bring(pages)
  }
  return { status: 'failed', reason: DEFAULT_ERROR_MESSAGE }
}
