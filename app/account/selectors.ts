import { weakMapMemoize } from '@reduxjs/toolkit'

import { envConfig } from '@/core/environment'
import type { RootState } from '@/core/state/store'

import type { WishlistEntry } from './types'

const idsOf = weakMapMemoize((wishlist: WishlistEntry[]) => wishlist.map(({ _id }) => _id))

/** The properties that the user has saved. */
export const getWishlistById = ({ userReducer }: RootState) => idsOf(userReducer.wishlist)

/** For calls that guests may make too. */
export const getCallerKey = ({ userReducer }: RootState) => userReducer.userData?.key ?? envConfig.API_KEY
