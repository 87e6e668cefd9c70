import { lazyScreen } from '@/components/lazyScreen'
import type { Screens } from '@/core/navigation'
import type { SendOfferExpediaPayload } from '@/stays/shared/hotel/types'

export type CheckoutRoutes = {
  guestInfo:
    | {
        /** Missing if there was no response to the offer. */
        bidGenId?: string
        /** Whether the stay is in a partner hotel. */
        isExpedia?: boolean
        /** The offer for a partner hotel, which the guest can send again after a failure. */
        sendOfferExpediaPayload?: SendOfferExpediaPayload
      }
    | undefined
  paymentScreen: { bidGenId: string }
}

export const checkoutScreens: Screens<keyof CheckoutRoutes> = {
  guestInfo: { screen: lazyScreen(() => import('./guest/GuestInfoScreen')), urlParams: 'query' },
  paymentScreen: { screen: lazyScreen(() => import('./methods/PaymentScreen')), urlParams: 'query' },
}

declare module '@/core/navigation' {
  interface AllRoutes extends CheckoutRoutes {}
}
