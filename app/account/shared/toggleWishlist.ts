import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import type { PropertyRecord } from '@/homes/types'

import { doUpdateWishlist, requestWishlist } from '../actions'
import { getWishlistById } from '../selectors'

/** What a heart does: saves the property or takes it off the list. Guests sign in first, and it goes on by itself. */
export const toggleWishlist =
  (property: PropertyRecord): AppThunk =>
  (dispatch, getState) => {
    if (getState().userReducer.isLoggedIn) void dispatch(doUpdateWishlist(property))
    else if (NavigationService.navigate('login', { callback: () => dispatch(save(property)) }))
      DropdownHolder.alert('warn', '', i18n.t('alert.wishlistLogin'))
  }

/** Whoever has just signed in may have saved it long ago, and the backend only turns a heart round. */
const save =
  (property: PropertyRecord): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(requestWishlist())
    if (!getWishlistById(getState()).includes(property._id)) await dispatch(doUpdateWishlist(property))
  }
