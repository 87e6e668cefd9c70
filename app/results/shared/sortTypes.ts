import { SORT_TYPE } from '@/core/constants'
import type { PlainTextKey } from '@/core/texts/i18n'
import type { SortType } from '@/search/types'

export const sortTypes: { value: SortType; label: PlainTextKey }[] = [
  { value: SORT_TYPE.PRICE_ASCENDING, label: 'searchPage.lowestPrice' },
  { value: SORT_TYPE.PRICE_DESCENDING, label: 'searchPage.highestPrice' },
  { value: SORT_TYPE.RATING_DESCENDING, label: 'searchPage.bestRating' },
]
