import { createLoad } from '@/core/state/load'
import type { PropertyRecord } from '@/search/types'

import type { PropertyModification } from './types'

const slice = 'accommodationReducer'

/** What a tenant may change about a unit. */
export const modificationLoad = createLoad({
  slice,
  names: [
    'FETCH_PROPERTY_MODIFICATION_START',
    'FETCH_PROPERTY_MODIFICATION_SUCCESS',
    'FETCH_PROPERTY_MODIFICATION_FAILURE',
  ],
  data: { propertyModification: null as PropertyModification[] | null },
  loading: 'isLoadingPropertyModification',
  isPersonal: true,
})

/** What the user has looked at last. */
export const recentLoad = createLoad({
  slice,
  names: ['FETCH_RECENT_PROPS_START', 'FETCH_RECENT_PROPS_DONE', 'FETCH_RECENT_PROPS_ERROR'],
  data: { recentProps: [] as PropertyRecord[] },
  loading: 'isLoadingRecent',
  error: 'recentPropsError',
  isPersonal: true,
  // The slice keeps it with the time of its arrival.
  isKeptElsewhere: true,
})
