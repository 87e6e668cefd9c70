import type { Store } from '@reduxjs/toolkit'

import type { RootState } from '@/core/state/rootState'
import { makeUuid } from '@/core/uuid'
import { isOfNetwork } from '@/homes/propertyPage'
import { updateSelectedAccommodation } from '@/homes/selectHome'
import type { SelectedAccommodation } from '@/homes/types'

import { accommodationReducer } from '../reducer'

/**
 * Creates the store for the page of one home. It keeps the data of the page while another page is open above it,
 * because the app's store only has the data of one home at a time.
 */
export function createOwnStore(store: Store<RootState>, property: SelectedAccommodation | null) {
  const isShown = (state: RootState) => state.accommodationReducer.selectedAccommodation === property
  let seen = store.getState()
  if (!isShown(seen) && property) {
    const slice = accommodationReducer(seen.accommodationReducer, updateSelectedAccommodation(property))
    seen = { ...seen, accommodationReducer: slice }
  }
  /**
   * The searched stay with which the page was opened, and later the one for which the rooms were loaded. The page of a
   * partner hotel loads them whenever it changes.
   */
  let { search } = seen.searchReducer

  return {
    ...store,
    /** Unique for each store, so that it can be a React key. */
    id: makeUuid(),
    property,
    isShown: () => isShown(store.getState()),
    getSearch: () => search,
    keepSearch() {
      search = store.getState().searchReducer.search
    },
    getState() {
      const state = store.getState()
      if (!isShown(state)) return seen
      const hasNewRooms = state.accommodationReducer.accommodationRooms !== seen.accommodationReducer.accommodationRooms
      if (hasNewRooms || isOfNetwork(state.accommodationReducer.accommodationData ?? {}))
        search = state.searchReducer.search
      seen = state
      return seen
    },
  }
}

export type OwnStore = ReturnType<typeof createOwnStore>
