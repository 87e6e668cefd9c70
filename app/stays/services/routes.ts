import { lazyScreen } from '@/components/lazyScreen'
import type { StayDurationType } from '@/core/constants'
import { fromRight, type Screens } from '@/core/navigation'

export type ServicesRoutes = {
  addOnServices: {
    data: {
      bidId: string
      bookingId?: string
      type: 'bid' | 'booking'
      hotel: { hotelId: string | { _id: string } }
      booking: { stayDurationType?: StayDurationType; rpmReservationId?: string }
    }
    onClose: () => void
  }
  maintenanceRequest: { title?: string; onClose?: () => void } | undefined
  privyConf: {
    isModal?: boolean
    isReady?: boolean
    onClose?: () => void
    handleContactCSPrivy: () => void
    handlePrivyOtherAccount: () => void
    handleRegisterPrivy: () => void
    handleRefresh: () => void
  }
  privyOption: {
    isModal?: boolean
    title?: string
    onClose?: () => void
    handleRegisterPrivy: () => void
    handleSignInPrivy: () => void
  }
}

export const servicesRoutes: Screens<keyof ServicesRoutes> = {
  addOnServices: { screen: lazyScreen(() => import('./AddOnServicesScreen')), options: fromRight },
  maintenanceRequest: { screen: lazyScreen(() => import('../repairs/MaintenanceRequestScreen')), options: fromRight },
  privyConf: { screen: lazyScreen(() => import('../contract/PrivyConfScreen')), options: fromRight },
  privyOption: { screen: lazyScreen(() => import('../contract/PrivyOptionScreen')) },
}

declare module '@/core/navigation' {
  interface AllRoutes extends ServicesRoutes {}
}
