import type { Bid } from '@/stays/shared/bid'
import { methodCodes, methodWith, paymentMethods, type MethodCode } from '@/stays/shared/paymentMethods'

type Methods = typeof paymentMethods

/** The wallets that open their own app for the payment. */
export type WalletCode = { [Code in MethodCode]: Methods[Code] extends { link: object } ? Code : never }[MethodCode]

export const walletCodes = methodCodes.filter((code): code is WalletCode => paymentMethods[code].link !== undefined)

export type WalletRoute = Methods[WalletCode]['screen' | 'waitingPage']

/** The wallets by the routes of their screens. */
export const walletAt = Object.fromEntries(
  walletCodes.flatMap(code =>
    [paymentMethods[code].screen, paymentMethods[code].waitingPage].map(route => [route, code]),
  ),
) as Record<WalletRoute, WalletCode>

/** The deadline that the app shows for a manual transfer is this many milliseconds earlier than the backend's. */
const TRANSFER_MARGIN = 60_000

/** The deadline of a payment in Unix milliseconds. */
export function deadlineOf({ payment: { paymentType, paymentData } = {}, dateExpired = 0 }: Bid) {
  if (paymentType === 'bank_transfer') return dateExpired - TRANSFER_MARGIN
  return (methodWith(paymentType)?.hasDeadline && paymentData?.dateExpired) || dateExpired
}
