import { doUpdateWishlist } from '@/account/actions'
import type { WishlistEntry } from '@/account/types'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { i18n } from '@/core/texts/i18n'
import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'

/** What a heart does: saves the property or takes it off the list. Guests are led to sign in. */
export const toggleWishlist =
  (property: WishlistEntry): AppThunk =>
  (dispatch, getState) => {
    if (getState().userReducer.isLoggedIn) void dispatch(doUpdateWishlist(property))
    else if (NavigationService.navigate('login')) DropdownHolder.alert('warn', '', i18n.t('alert.wishlistLogin'))
  }
