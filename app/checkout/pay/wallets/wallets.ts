import type { Bid } from '@/stays/shared/bid'

import { PAYMENT } from '../../paymentCodes'

/** The wallets that take over in an app of their own, by the routes of their screens. */
export const wallets = {
  goPay: { type: 'gopay', name: 'GoPay', detail: 'goPayDetail', link: 1, schemes: ['gojek:'] },
  shopeePay: { type: 'shopeepay', name: 'ShopeePay', detail: 'shopeePayDetail', link: 0, schemes: ['shopeeid:'] },
} as const

export type Wallet = (typeof wallets)[keyof typeof wallets]

/** The names of the other wallets as they write them. */
export const walletNames = { ovo: 'OVO', dana: 'DANA', kredivo: 'KREDIVO' }

/** Milliseconds by which the app ends a manual transfer earlier than the backend. */
const MARGIN = 60_000

/** When the time to pay ends, in Unix milliseconds. OVO, DANA and Kredivo name an end of their own. */
export function deadlineOf({ payment: { paymentType = '', paymentData } = {}, dateExpired = 0 }: Bid) {
  if (paymentType === PAYMENT.BANK_TRANSFER.TYPE) return dateExpired - MARGIN
  return (paymentType in walletNames && paymentData?.dateExpired) || dateExpired
}

/** The link that opens the payment in the wallet's app. */
export const walletLink = ({ payment }: Bid, { link }: Wallet) => payment?.paymentData?.actions?.[link]?.url
