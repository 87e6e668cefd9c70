import { forUser } from '@/account/shared/forUser'
import { lazyScreen } from '@/components/lazyScreen'
import { fromRight, type Screens } from '@/core/navigation'

import type { BookingKind } from '../types'

export type ServicesRoutes = {
  addOnServices: { id: string; type: BookingKind }
  maintenanceRequest: { bookingGenId: string }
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
  addOnServices: {
    screen: lazyScreen(() => import('./AddOnServicesScreen')),
    options: fromRight,
    address: ['id', 'type'],
    layout: forUser,
  },
  maintenanceRequest: {
    screen: lazyScreen(() => import('../repairs/MaintenanceRequestScreen')),
    options: fromRight,
    address: ['bookingGenId'],
    layout: forUser,
  },
  privyConf: { screen: lazyScreen(() => import('../contract/PrivyConfScreen')), options: fromRight },
  privyOption: { screen: lazyScreen(() => import('../contract/PrivyOptionScreen')) },
}

declare module '@/core/navigation' {
  interface AllRoutes extends ServicesRoutes {}
}
