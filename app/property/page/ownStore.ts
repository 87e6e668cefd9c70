import type { Store } from '@reduxjs/toolkit'

import type { RootState } from '@/core/state/rootState'
import { makeUuid } from '@/core/uuid'
import { updateSelectedAccommodation } from '@/homes/selectHome'
import type { SelectedAccommodation } from '@/homes/types'

import { accommodationReducer } from '../reducer'

/**
 * The store as the page of one property sees it. The app's store holds the data of one property only. While another
 * page is open above this one, the data of this page stays unchanged here.
 */
export function createOwnStore(store: Store<RootState>, property: SelectedAccommodation | null) {
  const isShown = (state: RootState) => state.accommodationReducer.selectedAccommodation === property
  let seen = store.getState()
  if (!isShown(seen) && property) {
    const slice = accommodationReducer(seen.accommodationReducer, updateSelectedAccommodation(property))
    seen = { ...seen, accommodationReducer: slice }
  }
  /** The stay that its rooms are priced for. */
  let { search } = seen.searchReducer

  return {
    ...store,
    /** A new id for each opening of the page. */
    id: makeUuid(),
    property,
    isShown: () => isShown(store.getState()),
    getSearch: () => search,
    getState() {
      const state = store.getState()
      if (!isShown(state)) return seen
      const hasNewRooms = state.accommodationReducer.accommodationRooms !== seen.accommodationReducer.accommodationRooms
      if (hasNewRooms) search = state.searchReducer.search
      seen = state
      return seen
    },
  }
}

export type OwnStore = ReturnType<typeof createOwnStore>
