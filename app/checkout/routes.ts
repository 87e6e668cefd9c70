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

/** The options of screens that find their order by its code in the URL. */
export const byOrder = { urlParams: ['bidGenId'], foundBy: 'bidGenId' } as const

export const checkoutScreens: Screens<keyof CheckoutRoutes> = {
  guestInfo: { screen: lazyScreen(() => import('./guest/GuestInfoScreen')), ...byOrder },
  paymentScreen: { screen: lazyScreen(() => import('./methods/PaymentScreen')), ...byOrder },
}

declare module '@/core/navigation' {
  interface AllRoutes extends CheckoutRoutes {}
}
