import { getWishlistById } from '@/account/selectors'
import { toggleWishlist } from '@/account/shared/toggleWishlist'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { WishlistHeart } from '@/homes/WishlistHeart'

import { logHeart } from '../page/pageEvents'
import { getAccommodationData } from '../selectors'

/** The heart that saves the home whose page is open. */
export function PageHeart() {
  const dispatch = useAppDispatch()
  const property = useAppSelector(state => state.accommodationReducer.accommodationData)
  const price = useAppSelector(state => getAccommodationData(state).data?.displayPriceText) ?? ''
  const wishlist = useAppSelector(getWishlistById)
  if (!property) return null

  const { _id, name, images = [] } = property
  const picture = property.profilePicture ?? images[0]
  // Cards need `c_url`, which the profile picture may lack.
  const profilePicture = picture && { ...picture, c_url: picture.c_url || picture.c_smallUrl || '' }
  const isWishlist = wishlist.includes(_id)
  return (
    <WishlistHeart
      property={{ name, profilePicture: profilePicture?.c_url ?? '', isWishlist }}
      onPress={() => {
        dispatch(logHeart({ ...property, price }, isWishlist))
        dispatch(toggleWishlist({ ...property, profilePicture }))
      }}
      accessibilityLabel="wishlist-button"
    />
  )
}
