import { useEffect } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Divider } from '@/components/Divider'
import { NextPage } from '@/components/lists/NextPage'
import { RumoraList } from '@/components/lists/RumoraList'
import { RumoraScreen } from '@/components/RumoraScreen'
import { Colors } from '@/components/StyleConstants'
import type { ScreenProps } from '@/core/navigation'
import { useAppSelector } from '@/core/state/redux'
import { preparePropertyPage } from '@/property/routes'

import { ShareResultsButton } from '../shared/ShareResultsButton'
import { NearbyTitle } from './NearbyTitle'
import { NoResults } from './NoResults'
import { QuickChips } from './QuickChips'
import { ResultCard } from './ResultCard'
import { ResultsHeader } from './ResultsHeader'
import type { ResultRow } from './rows'
import { SortFilterShareBar } from './SortFilterShareBar'
import { Strips } from './Strips'
import { useListedSearch } from './useListedSearch'
import { useResults } from './useResults'
import { useShareSearch } from './useShareSearch'
import { useViewedRows } from './useViewedRows'

/** The results of `searchList`, which is set before this screen opens. */
export default function AccommodationListScreen({ route }: ScreenProps<'accommodationList'>) {
  useListedSearch(route.params)
  const { rows, isLoading, isFetching, hasNextPage, error, loadNextPage, retry } = useResults()
  const viewed = useViewedRows()
  useEffect(preparePropertyPage, [])
  const sharing = useShareSearch()
  const layout = useAppSelector(state => state.searchReducer.sortFilterShareType)
  const { bottom } = useSafeAreaInsets()

  return (
    <RumoraScreen header={<ResultsHeader />} isToTheEdge={layout !== 'variant'}>
      <QuickChips isDisabled={isLoading} />
      <RumoraList
        {...viewed}
        arePaintedApart
        data={rows}
        renderRow={({ item }) => <Row row={item} />}
        renderSeparator={() => <Divider color={Colors.lightergray} />}
        isLoading={isLoading}
        renderEmptyList={() => <NoResults />}
        listFooterComponent={hasNextPage ? <NextPage isLoading={isFetching} /> : undefined}
        error={error}
        onRetry={retry}
        onEndReached={loadNextPage}
        onEndReachedThreshold={0.5}
        // As many as fit on the screen, so that the first photos come soon.
        initialListSize={3}
        pageSize={5}
        batchPeriod={50}
        windowSize={5}
        wrapperContainerStyle={{ paddingBottom: bottom + ShareResultsButton.room }}
      />
      {layout === 'baseline' && rows.length > 0 && <ShareResultsButton {...sharing} />}
      {layout === 'variant' && !isLoading && <SortFilterShareBar />}
    </RumoraScreen>
  )
}

function Row({ row }: { row: ResultRow }) {
  switch (row.kind) {
    case 'result':
    case 'nearby':
      return <ResultCard property={row.property} index={row.index} />
    case 'strips':
      return <Strips />
    case 'nearbyTitle':
      return <NearbyTitle />
  }
}
