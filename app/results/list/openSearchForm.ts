import { makeQuery } from '@/core/links/urls'
import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import { firebase } from '@/platform/firebase'
import { getResultsQuery } from '@/search/shared/resultsUrl'

export const openSearchForm = (): AppThunk => (_, getState) => {
  const query = makeQuery(getResultsQuery(getState()))
  if (NavigationService.push('searchModal', { query })) firebase.analytics().logEvent('click_item', { name: 'search' })
}
