import { PAYMENT } from '@/core/constants'
import type { Bid } from '@/stays/shared/bid'

/** The wallets that take over in an app of their own, by the routes of their screens. */
export const wallets = {
  goPay: { type: 'gopay', name: 'GoPay', detail: 'goPayDetail', link: 1, schemes: ['gojek:'] },
  shopeePay: { type: 'shopeepay', name: 'ShopeePay', detail: 'shopeePayDetail', link: 0, schemes: ['shopeeid:'] },
} as const

export type Wallet = (typeof wallets)[keyof typeof wallets]

/** The others, as they write themselves. */
export const names = { ovo: 'OVO', dana: 'DANA', kredivo: 'KREDIVO' }

/** In milliseconds: so long before the backend the app stops taking transfers to our accounts. */
const MARGIN = 60_000

/** In Unix milliseconds. The others name an end of their own; an account or an app takes money as long as the bid lasts. */
export function deadlineOf({ payment: { paymentType = '', paymentData } = {}, dateExpired = 0 }: Bid) {
  if (paymentType === PAYMENT.BANK_TRANSFER.TYPE) return dateExpired - MARGIN
  return (paymentType in names && paymentData?.dateExpired) || dateExpired
}

/** Where the wallet's app takes the payment. */
export const walletLink = ({ payment }: Bid, { link }: Wallet) => payment?.paymentData?.actions?.[link]?.url
