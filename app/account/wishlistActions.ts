import { createAction } from '@reduxjs/toolkit'

import { DropdownHolder } from '@/components/DropdownHolder'
import { actionTypes } from '@/core/actionTypes'
import { segmentOf } from '@/core/address'
import { kweApi } from '@/core/httpClient'
import type { AppThunk } from '@/core/redux'
import { resultOf, type Envelope } from '@/core/result'

import { getWishlistById } from './selectors'
import type { WishlistEntry } from './types'

export const requestWishlistStart = createAction(actionTypes.REQUEST_WISHLIST_START)
export const requestWishlistSuccess = createAction<{ wishlist: WishlistEntry[] }>(actionTypes.REQUEST_WISHLIST_SUCCESS)
export const requestWishlistFailure = createAction<{ errorMessageWishlist: string }>(
  actionTypes.REQUEST_WISHLIST_FAILURE,
)

/** The load under way, and whose list it brings. */
let load: { key: string; done: Promise<void> } | undefined
/** The hearts on their way to the backend. */
let updates: Promise<unknown> = Promise.resolve()

/** Loads what the user has saved; joins a load that is under way. */
export const requestWishlist = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { userData } = getState().userReducer
  if (!userData) return
  const { key } = userData
  if (load?.key !== key) {
    const done = dispatch(loadWishlist(userData)).finally(() => {
      if (load?.done === done) load = undefined
    })
    load = { key, done }
  }
  await load.done
}

const loadWishlist =
  ({ _id, key }: { _id: string; key: string }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().userReducer.wishlist.length === 0) dispatch(requestWishlistStart())
    await updates
    const reply = await kweApi.get<Envelope<WishlistEntry[] | null>>(`users/wishlist/${segmentOf(_id)}`, { key })
    if (getState().userReducer.userData?.key !== key) return
    const result = resultOf(reply)
    dispatch(
      result.status === 'success'
        ? requestWishlistSuccess({ wishlist: result.data ?? [] })
        : requestWishlistFailure({ errorMessageWishlist: result.reason }),
    )
  }

/** Saves a property or takes it off the list. What the backend refuses is undone. */
export const doUpdateWishlist =
  (property: WishlistEntry): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isSaved = () => getWishlistById(getState()).includes(property._id)
    const wasSaved = isSaved()
    // Without the list the heart may have been grey by mistake, and the backend only knows how to turn it round.
    if (load || getState().userReducer.errorMessageWishlist) await dispatch(requestWishlist())
    const { userData, errorMessageWishlist } = getState().userReducer
    if (errorMessageWishlist) DropdownHolder.alert('error', '', errorMessageWishlist)
    if (!userData || errorMessageWishlist || isSaved() !== wasSaved) return

    const { _id, key } = userData
    dispatch(toggle(property))
    const call = kweApi.put<Envelope<unknown>>(`users/wishlist/${segmentOf(_id)}`, { key, hotel: property._id })
    updates = Promise.all([updates, call])
    const result = resultOf(await call)
    if (result.status === 'success' || getState().userReducer.userData?.key !== key) return
    dispatch(toggle(property))
    DropdownHolder.alert('error', '', result.reason)
  }

const toggle =
  (property: WishlistEntry): AppThunk =>
  (dispatch, getState) => {
    const { wishlist } = getState().userReducer
    const others = wishlist.filter(({ _id }) => _id !== property._id)
    dispatch(requestWishlistSuccess({ wishlist: others.length < wishlist.length ? others : [...wishlist, property] }))
  }
