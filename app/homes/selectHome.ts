import { createAction } from '@reduxjs/toolkit'

import type { RootState } from '@/core/state/rootState'

import type { SelectedAccommodation } from './types'

/**
 * Selects the home whose page is shown, and drops what was loaded or chosen for the one before. A page that comes back
 * to the front hands over its own data in `page`.
 */
export const updateSelectedAccommodation = createAction(
  'UPDATE_SELECTED_ACCOMMODATION',
  (accommodation: SelectedAccommodation, page?: Partial<RootState['accommodationReducer']>) => ({
    payload: { accommodation, page },
  }),
)
