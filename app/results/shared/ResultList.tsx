import type { ComponentProps } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Divider } from '@/components/Divider'
import { RumoraList } from '@/components/lists/RumoraList'

import { NextPage } from './NextPage'
import { ShareResultsButton } from './ShareResultsButton'

interface LoadedResults<Row> {
  rows: Row[]
  /** Whether the first rows are still loading. */
  isLoading: boolean
  isFetching: boolean
  hasNextPage: boolean
  error: string | null
  /** Missing while no more pages can be loaded. */
  loadNextPage?: () => void
  /** Retries the page that failed to load. */
  retry: () => unknown
}

interface ResultListProps<Row> extends Pick<
  ComponentProps<typeof RumoraList<Row>>,
  'renderRow' | 'renderEmptyList' | 'onViewableItemsChanged' | 'viewabilityConfig'
> {
  results: LoadedResults<Row>
  separatorColor: string
}

/** A list of search results. It loads the next page when the user scrolls near the end. */
export function ResultList<Row>({ results, separatorColor, ...list }: ResultListProps<Row>) {
  const { bottom } = useSafeAreaInsets()
  return (
    <RumoraList
      {...list}
      paintsRowsSeparately
      data={results.rows}
      renderSeparator={() => <Divider color={separatorColor} />}
      isLoading={results.isLoading}
      listFooterComponent={results.hasNextPage ? <NextPage isLoading={results.isFetching} /> : undefined}
      error={results.error}
      onRetry={results.retry}
      onEndReached={results.loadNextPage}
      onEndReachedThreshold={0.5}
      // Renders only the rows that fit on the screen at first, so that their photos load sooner.
      initialListSize={3}
      pageSize={5}
      batchPeriod={50}
      windowSize={5}
      wrapperContainerStyle={{ paddingBottom: bottom + ShareResultsButton.listPadding }}
    />
  )
}
