import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import type { PropertyRecord } from '@/homes/types'

import { getWishlistById } from '../selectors'
import { doUpdateWishlist, requestWishlist } from '../wishlist/wishlistActions'

/** Adds a home to the wishlist or removes it. Guests sign in first, and then the home is added automatically. */
export const toggleWishlist =
  (property: PropertyRecord): AppThunk =>
  (dispatch, getState) => {
    if (getState().userReducer.isLoggedIn) void dispatch(doUpdateWishlist(property))
    else if (NavigationService.navigate('login', { callback: () => dispatch(save(property)) }))
      DropdownHolder.alert('warn', '', i18n.t('alert.wishlistLogin'))
  }

/** Adds a home after a sign-in, unless it is already saved. The backend can only toggle homes, and would remove it. */
const save =
  (property: PropertyRecord): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(requestWishlist())
    if (!getWishlistById(getState()).includes(property._id)) await dispatch(doUpdateWishlist(property))
  }
