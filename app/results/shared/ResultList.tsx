import type { ComponentProps } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Divider } from '@/components/Divider'
import { RumoraList } from '@/components/lists/RumoraList'

import { NextPage } from './NextPage'
import { ShareResultsButton } from './ShareResultsButton'

/** The loaded results of a search, and the functions that load more of them. */
interface LoadedResults<Row> {
  rows: Row[]
  /** Whether the first rows are still loading. */
  isLoading: boolean
  isFetching: boolean
  hasNextPage: boolean
  error: string | null
  /** Missing while no further page can be loaded. */
  loadNextPage?: () => void
  /** Loads the page that has failed again. */
  retry: () => unknown
}

interface ResultListProps<Row> extends Pick<
  ComponentProps<typeof RumoraList<Row>>,
  'renderRow' | 'renderEmptyList' | 'onViewableItemsChanged' | 'viewabilityConfig'
> {
  results: LoadedResults<Row>
  separatorColor: string
}

/** The results of a search. The next page loads when the user comes near the end. */
export function ResultList<Row>({ results, separatorColor, ...list }: ResultListProps<Row>) {
  const { bottom } = useSafeAreaInsets()
  return (
    <RumoraList
      {...list}
      arePaintedApart
      data={results.rows}
      renderSeparator={() => <Divider color={separatorColor} />}
      isLoading={results.isLoading}
      listFooterComponent={results.hasNextPage ? <NextPage isLoading={results.isFetching} /> : undefined}
      error={results.error}
      onRetry={results.retry}
      onEndReached={results.loadNextPage}
      onEndReachedThreshold={0.5}
      // As many as fit on the screen, so that the first photos come soon.
      initialListSize={3}
      pageSize={5}
      batchPeriod={50}
      windowSize={5}
      wrapperContainerStyle={{ paddingBottom: bottom + ShareResultsButton.room }}
    />
  )
}
