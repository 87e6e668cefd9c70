import type { PlainTextKey } from '@/core/texts/i18n'
import type { Bid } from '@/stays/shared/bid'
import { methodCodes, methodWith, paymentMethods, type MethodCode } from '@/stays/shared/paymentMethods'

type Methods = typeof paymentMethods
type WithLink = { link: object; screen: string; waitingPage: string }

/** The wallets that open their own app for the payment. */
export type WalletCode = { [Code in MethodCode]: Methods[Code] extends WithLink ? Code : never }[MethodCode]

export const walletCodes = methodCodes.filter((code): code is WalletCode => paymentMethods[code].link !== undefined)

export type WalletRoute = Methods[WalletCode]['screen' | 'waitingPage']

/** The wallets by the routes of their screens. */
export const walletAt = Object.fromEntries(
  walletCodes.flatMap(code =>
    [paymentMethods[code].screen, paymentMethods[code].waitingPage].map(route => [route, code]),
  ),
) as Record<WalletRoute, WalletCode>

type Step = 'step1' | 'step2' | 'step3' | 'step4' | 'step5'
type WalletText = 'ensure' | 'tapButton' | 'payWith' | 'timeLeft' | `how.${'title' | Step}`

/** The key of a wallet's text. The texts of each wallet are in a group with its code as the name. */
export const walletText = (code: WalletCode, text: WalletText): PlainTextKey => `${code}.${text}`

/** The deadline that the app shows for a manual transfer is this many milliseconds earlier than the backend's. */
const TRANSFER_MARGIN = 60_000

/** The deadline of a payment in Unix milliseconds. */
export function deadlineOf({ payment: { paymentType, paymentData } = {}, dateExpired = 0 }: Bid) {
  if (paymentType === 'bank_transfer') return dateExpired - TRANSFER_MARGIN
  return (methodWith(paymentType)?.hasDeadline && paymentData?.dateExpired) || dateExpired
}
