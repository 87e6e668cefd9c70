import type { Bid } from '@/stays/shared/bid'

import { PAYMENT } from '../../paymentCodes'

/** The wallets that open their own app for the payment, by route name. `link` is an index in `paymentData.actions`. */
export const wallets = {
  goPay: { type: 'gopay', name: 'GoPay', detail: 'goPayDetail', link: 1, schemes: ['gojek:'] },
  shopeePay: { type: 'shopeepay', name: 'ShopeePay', detail: 'shopeePayDetail', link: 0, schemes: ['shopeeid:'] },
} as const

export type Wallet = (typeof wallets)[keyof typeof wallets]

/** The names of OVO, DANA and Kredivo in their own spelling, by payment type. */
export const walletNames = { ovo: 'OVO', dana: 'DANA', kredivo: 'KREDIVO' }

/** The deadline that the app shows for a manual transfer is this many milliseconds earlier than the backend's. */
const TRANSFER_MARGIN = 60_000

/** The deadline of a payment in Unix milliseconds. OVO, DANA and Kredivo can set deadlines of their own. */
export function deadlineOf({ payment: { paymentType = '', paymentData } = {}, dateExpired = 0 }: Bid) {
  if (paymentType === PAYMENT.BANK_TRANSFER.TYPE) return dateExpired - TRANSFER_MARGIN
  return (paymentType in walletNames && paymentData?.dateExpired) || dateExpired
}

/** The link that opens the payment in the app of the wallet. */
export const walletLink = ({ payment }: Bid, { link }: Wallet) => payment?.paymentData?.actions?.[link]?.url
