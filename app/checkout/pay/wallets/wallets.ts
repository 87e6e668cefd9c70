import type { PlainTextKey } from '@/core/texts/i18n'
import type { Bid } from '@/stays/shared/bid'
import { methodCodes, methodWith, paymentMethods, type MethodCode } from '@/stays/shared/paymentMethods'

type Methods = typeof paymentMethods
type CodeWith<Option> = { [Code in MethodCode]: Methods[Code] extends Option ? Code : never }[MethodCode]

/** The wallets that open their own app for the payment. */
export type AppWallet = CodeWith<{ link: object }>
/** The wallets that open a web page for the payment. */
export type WebWallet = CodeWith<{ returnPath: string }>

export type WalletCode = AppWallet | WebWallet

export const opensApp = (code: MethodCode): code is AppWallet => paymentMethods[code].link !== undefined
const opensPage = (code: MethodCode): code is WebWallet => paymentMethods[code].returnPath !== undefined
export const walletCodes = methodCodes.filter(code => opensApp(code) || opensPage(code))

/** The routes of the screens of some wallets. */
export type WalletRoute<Code extends WalletCode = WalletCode> = Methods[Code]['screen' | 'waitingPage']

/** The wallets by the routes of their screens. */
export const walletAt = Object.fromEntries(
  walletCodes.flatMap(code =>
    [paymentMethods[code].screen, paymentMethods[code].waitingPage].map(route => [route, code]),
  ),
) as Record<WalletRoute<AppWallet>, AppWallet> & Record<WalletRoute<WebWallet>, WebWallet>

type Step = 'step1' | 'step2' | 'step3' | 'step4' | 'step5'
type WalletText = 'ensure' | 'tapButton' | 'payWith' | 'timeLeft' | `how.${'title' | Step}`

/** The key of a text about a wallet's app. The texts of each wallet are in a group with its code as the name. */
export const walletText = (code: AppWallet, text: WalletText): PlainTextKey => `${code}.${text}`

/** The deadline that the app shows for a manual transfer is this many milliseconds earlier than the backend's. */
const TRANSFER_MARGIN = 60_000

/** The deadline of a payment in Unix milliseconds. */
export function deadlineOf({ payment: { paymentType, paymentData } = {}, dateExpired = 0 }: Bid) {
  if (paymentType === 'bank_transfer') return dateExpired - TRANSFER_MARGIN
  return (methodWith(paymentType)?.hasDeadline && paymentData?.dateExpired) || dateExpired
}
