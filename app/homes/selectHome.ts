import { createAction } from '@reduxjs/toolkit'

import type { RootState } from '@/core/state/rootState'

import type { SelectedAccommodation } from './types'

/**
 * Names the home that its page shows; what was loaded or chosen for another one goes. A page that comes back brings
 * along what it has shown.
 */
export const updateSelectedAccommodation = createAction(
  'UPDATE_SELECTED_ACCOMMODATION',
  (accommodation: SelectedAccommodation, page?: Partial<RootState['accommodationReducer']>) => ({
    payload: { accommodation, page },
  }),
)
