import { NavigationService } from '@/core/navigation'

const paymentPages = {
  bank_transfer: 'paymentConfirmation',
  virtual_account: 'virtualAccountDetail',
  gopay: 'goPayDetail',
  shopeepay: 'shopeePayDetail',
  dana: 'danaDetail',
  kredivo: 'kredivoDetail',
  ovo: 'ovoDetail',
} as const

const hasPage = (paymentType: string): paymentType is keyof typeof paymentPages => paymentType in paymentPages
const isCard = (paymentType: string) => ['credit_card', 'installment'].includes(paymentType)

interface DueStay {
  paymentType: string
  bidGenId: string
}

/** Whether the app has a page on which the guest can continue a payment. */
export const canPay = ({ paymentType, bidGenId }: DueStay) =>
  (hasPage(paymentType) || isCard(paymentType)) && bidGenId !== ''

/** Opens the page on which the guest can continue a payment. Returns whether it was opened. */
export function openPayment({ paymentType, bidGenId }: DueStay): boolean {
  if (bidGenId === '') return false
  if (isCard(paymentType)) return NavigationService.navigate('veritransWebView', { bidGenId })
  return (
    hasPage(paymentType) &&
    NavigationService.navigate('payment', { screen: paymentPages[paymentType], params: { bidGenId } })
  )
}
