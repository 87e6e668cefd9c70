import { getWishlistById } from '@/account/selectors'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'

import { WishlistHeart } from './WishlistHeart'
import { toggleWishlist } from './toggleWishlist'

/** Saves the property that the page shows. */
export function PageHeart() {
  const dispatch = useAppDispatch()
  const property = useAppSelector(state => state.accommodationReducer.accommodationData)
  const wishlist = useAppSelector(getWishlistById)
  if (!property) return null

  const { _id, name, images = [] } = property
  const profilePicture = property.profilePicture ?? images[0]
  return (
    <WishlistHeart
      property={{ name, profilePicture: profilePicture?.c_url ?? '', isWishlist: wishlist.includes(_id) }}
      onPress={() => dispatch(toggleWishlist({ ...property, profilePicture }))}
      accessibilityLabel="wishlist-button"
    />
  )
}
