import { createAction } from '@reduxjs/toolkit'

import type { RootState } from '@/core/state/rootState'

import type { SelectedAccommodation } from './types'

/**
 * Selects the home whose page is shown, and clears the data of the previous home. When the user returns to a page that
 * is still open, `page` restores its data.
 */
export const updateSelectedAccommodation = createAction(
  'UPDATE_SELECTED_ACCOMMODATION',
  (accommodation: SelectedAccommodation, page?: Partial<RootState['accommodationReducer']>) => ({
    payload: { accommodation, page },
  }),
)
