import { useEffect } from 'react'

import { Colors } from '@/components/looks/StyleConstants'
import { RumoraScreen } from '@/components/RumoraScreen'
import type { ScreenProps } from '@/core/navigation'
import { useAppSelector } from '@/core/state/redux'
import { preparePropertyPage } from '@/property/routes'

import { ResultList } from '../shared/ResultList'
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

export default function AccommodationListScreen({ route }: ScreenProps<'accommodationList'>) {
  useListedSearch(route.params)
  const results = useResults()
  const viewed = useViewedRows()
  useEffect(preparePropertyPage, [])
  const sharing = useShareSearch()
  const layout = useAppSelector(state => state.searchReducer.sortFilterShareType)

  return (
    <RumoraScreen header={<ResultsHeader />} extendsToBottom={layout !== 'variant'}>
      <QuickChips isDisabled={results.isLoading} />
      <ResultList
        {...viewed}
        results={results}
        separatorColor={Colors.lightergray}
        renderRow={({ item }) => <ListedRow row={item} />}
        renderEmptyList={() => <NoResults />}
      />
      {layout === 'baseline' && results.rows.length > 0 && <ShareResultsButton {...sharing} />}
      {layout === 'variant' && !results.isLoading && <SortFilterShareBar />}
    </RumoraScreen>
  )
}

function ListedRow({ row }: { row: ResultRow }) {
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
