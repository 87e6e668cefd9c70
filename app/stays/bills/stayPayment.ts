import { NavigationService } from '@/core/navigation'

import { methodWith } from '../shared/paymentMethods'

interface DueStay {
  paymentType: string
  bidGenId: string
}

/** Whether the app has a page on which the guest can continue a payment. */
export const canPay = ({ paymentType, bidGenId }: DueStay) => methodWith(paymentType) !== undefined && bidGenId !== ''

/** Opens the page on which the guest can continue a payment. Returns whether it was opened. */
export function openPayment({ paymentType, bidGenId }: DueStay): boolean {
  const screen = methodWith(paymentType)?.waitingPage
  if (!screen || bidGenId === '') return false
  const params = { bidGenId }
  if (screen === 'veritransWebView') return NavigationService.navigate(screen, params)
  return NavigationService.navigate('payment', { screen, params })
}
