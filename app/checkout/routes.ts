import { UnbuiltScreen } from '@/components/UnbuiltScreen'
import type { Day } from '@/core/day'
import type { Screens } from '@/core/navigation'

export type CheckoutRoutes = {
  guestInfo:
    | {
        /** A stay of the hotel network, with the offer it was asked with, to ask again. */
        isExpedia?: boolean
        sendOfferExpediaPayload?: {
          room: object
          checkInDate: Day
          checkOutDate: Day
          guest: { adult: number; childAges: number[] }
          nights: number
        }
      }
    | undefined
  paymentScreen: undefined
}

export const checkoutScreens: Screens<keyof CheckoutRoutes> = {
  guestInfo: { screen: UnbuiltScreen },
  paymentScreen: { screen: UnbuiltScreen },
}
