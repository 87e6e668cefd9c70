import { UnbuiltScreen } from '@/components/UnbuiltScreen'
import { fromRight, type Screens } from '@/core/navigation'

export type ServicesRoutes = {
  addOnServices: {
    data: {
      bidId: string
      bookingId?: string
      type: 'bid' | 'booking'
      hotel: { hotelId: string | { _id: string } }
      booking: { stayDurationType: string; rpmReservationId?: string }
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
  addOnServices: { screen: UnbuiltScreen, options: fromRight },
  maintenanceRequest: { screen: UnbuiltScreen, options: fromRight },
  privyConf: { screen: UnbuiltScreen, options: fromRight },
  privyOption: { screen: UnbuiltScreen },
}
