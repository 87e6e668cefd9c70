import { createLoad } from '@/core/state/load'

export { recentLoad } from '@/search/shared/recentHomes'

import type { PropertyModification } from './types'

const slice = 'accommodationReducer'

/** The changes that tenants may make to a unit. */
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
