import { createAction } from '@reduxjs/toolkit'

import type { RootState } from '@/core/state/rootState'

import type { SelectedAccommodation } from './types'

/**
 * Selects the home whose page is shown, and removes the data of the former one. A page that returns to the front
 * restores its own data with `page`.
 */
export const updateSelectedAccommodation = createAction(
  'UPDATE_SELECTED_ACCOMMODATION',
  (accommodation: SelectedAccommodation, page?: Partial<RootState['accommodationReducer']>) => ({
    payload: { accommodation, page },
  }),
)
