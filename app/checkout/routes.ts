import { lazyScreen } from '@/components/lazyScreen'
import type { Screens } from '@/core/navigation'
import type { SendOfferExpediaPayload } from '@/stays/shared/hotel/types'

export type CheckoutRoutes = {
  guestInfo:
    | {
        /** Unknown while the offer has got no answer. */
        bidGenId?: string
        /** Whether it is a stay of the hotel network. */
        isExpedia?: boolean
        /** The offer for such a stay, which can be sent again after a failure. */
        sendOfferExpediaPayload?: SendOfferExpediaPayload
      }
    | undefined
  paymentScreen: { bidGenId: string }
}

export const checkoutScreens: Screens<keyof CheckoutRoutes> = {
  guestInfo: { screen: lazyScreen(() => import('./guest/GuestInfoScreen')), address: 'query' },
  paymentScreen: { screen: lazyScreen(() => import('./methods/PaymentScreen')), address: 'query' },
}

declare module '@/core/navigation' {
  interface AllRoutes extends CheckoutRoutes {}
}
