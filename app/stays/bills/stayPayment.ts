import { setPaymentType, updateForExtendPayment } from '@/checkout/actions'
import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'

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
export const openPayment =
  ({ paymentType, bidGenId, dateExpired, record }: DueStay): AppThunk<boolean> =>
  dispatch => {
    if (!canPay({ paymentType, bidGenId }) || !NavigationService.canRun('navigate')) return false
    if (hasPage(paymentType)) {
      // The price of a stay on credit has a fee.
      if (paymentType === 'kredivo') dispatch(setPaymentType(paymentType))
      return NavigationService.navigate('payment', { screen: pages[paymentType], params: { bidGenId } })
    }
    const expiredTime = Number(dateExpired) - MARGIN
    dispatch(updateForExtendPayment({ expiredTime }))
    return NavigationService.navigate('payment', {
      screen: 'paymentConfirmation',
      params: { data: { ...record, selectedHotels: record.selectedHotels?.map(viewHome) }, expiredTime },
    })
  }
