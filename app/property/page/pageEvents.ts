import { eventOriginOf } from '@/core/links/eventOrigin'
import type { AppThunk } from '@/core/state/redux'
import type { RootState } from '@/core/state/rootState'
import { engagement } from '@/platform/engagement'
import { firebase } from '@/platform/firebase'

import { getAccommodationData } from '../selectors'

type EventAttributes = Parameters<ReturnType<typeof firebase.analytics>['logEvent']>[1]

/** Returns the event attributes of the selected home. Without a free room, the price is "rented_out". */
export const attributesOf = (state: RootState) => {
  const { data, rooms } = getAccommodationData(state)
  return {
    screen_name: 'property_details',
    gen_id: data?.genId,
    price: rooms[0]?.convertedDirectBookPrice || 'rented_out',
    property_name: data?.name,
  }
}

/** Logs an event with the attributes of the selected home. */
export const logOnPage =
  (name: string, more: EventAttributes = {}): AppThunk =>
  (_, getState) =>
    firebase.analytics().logEvent(name, { ...attributesOf(getState()), ...more })

/** Reports an event about the selected home to the campaign service. */
export const trackProperty =
  (event: string, more: object = {}): AppThunk =>
  (_, getState) => {
    const { accommodationReducer, appReducer } = getState()
    const { _id, propertyType, name } = accommodationReducer.accommodationData ?? {}
    engagement.trackEvent(event, {
      af_content_id: _id,
      af_content_type: propertyType,
      af_description: name,
      ...more,
      ...eventOriginOf(appReducer),
    })
  }

interface HeartedHome {
  genId?: string
  name: string
  propertyType?: string
  /** The formatted price on the card or the page. */
  price: string
  isWishlist?: boolean
}

/**
 * Logs that a signed-in user has pressed a wishlist heart. `isRemoval` is set when the user removes the home whose page
 * is open.
 */
export const logHeart =
  ({ genId, name, propertyType, price, isWishlist }: HeartedHome, isRemoval = false): AppThunk =>
  (_, getState) => {
    if (!getState().userReducer.isLoggedIn) return
    firebase.analytics().logEvent(isRemoval || isWishlist ? 'uncheck_wishlist' : 'check_wishlist', {
      screen_name: 'property_details',
      gen_id: genId,
      price,
      property_name: name,
    })
    if (isRemoval) return
    engagement.trackEvent('wishlist button', {
      af_content_id: genId,
      af_content_type: propertyType,
      af_description: name,
    })
  }
