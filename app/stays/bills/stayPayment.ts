import { NavigationService } from '@/core/navigation'

const pages = {
  bank_transfer: 'paymentConfirmation',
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
}

/** Whether the app has a page on which the guest can continue the payment. */
export const canPay = ({ paymentType, bidGenId }: DueStay) => hasPage(paymentType) && bidGenId !== ''

/** Opens that page, and returns whether it was opened. */
export const openPayment = ({ paymentType, bidGenId }: DueStay): boolean =>
  hasPage(paymentType) &&
  bidGenId !== '' &&
  NavigationService.navigate('payment', { screen: pages[paymentType], params: { bidGenId } })
