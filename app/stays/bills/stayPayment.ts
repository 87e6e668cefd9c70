import { NavigationService } from '@/core/navigation'

import { viewHome } from '../bookingView'
import type { BookingDetail } from '../types'

/** Milliseconds that the app counts less than the backend, so that nobody pays too late. */
const MARGIN = 60_000

const pages = {
  virtual_account: 'virtualAccountDetail',
  gopay: 'goPayDetail',
  shopeepay: 'shopeePayDetail',
  dana: 'danaDetail',
  kredivo: 'kredivoDetail',
  ovo: 'ovoDetail',
} as const

const hasPage = (paymentType: string): paymentType is keyof typeof pages => paymentType in pages

interface DueStay {
  paymentType: string
  bidGenId: string
  /** In Unix milliseconds. */
  dateExpired?: number | string
  /** The bid as it came, for the page that confirms a transfer. */
  record: BookingDetail
}

/** Whether the app has a page on which the guest can go on paying for a stay. */
export const canPay = ({ paymentType, bidGenId }: Pick<DueStay, 'paymentType' | 'bidGenId'>) =>
  paymentType === 'bank_transfer' || (hasPage(paymentType) && bidGenId !== '')

/** Opens that page, and returns whether it was opened. */
export function openPayment({ paymentType, bidGenId, dateExpired, record }: DueStay): boolean {
  if (!canPay({ paymentType, bidGenId }) || !NavigationService.canRun('navigate')) return false
  if (hasPage(paymentType)) {
    return NavigationService.navigate('payment', { screen: pages[paymentType], params: { bidGenId } })
  }
  return NavigationService.navigate('payment', {
    screen: 'paymentConfirmation',
    params: {
      data: { ...record, selectedHotels: record.selectedHotels?.map(viewHome) },
      expiredTime: Number(dateExpired) - MARGIN,
    },
  })
}
