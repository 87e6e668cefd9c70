import { brands, type Brand } from '@/components/brands'
import { DANA_RETURN } from '@/core/links/urls'
import type { PlainTextKey } from '@/core/texts/i18n'

export type MethodHeading = 'PayLater & Installment' | 'Credit Card' | 'Bank Transfer' | 'E-Wallet'

interface Method extends MethodOptions {
  /** The heading in the list of payment methods. Virtual accounts have none: they are listed as banks for transfers. */
  heading: MethodHeading | undefined
  /** The logos in the list. The screens of a wallet have the name of its brand as their title. */
  brands: readonly Brand[]
  /** The route that opens when the guest chooses the method. */
  screen: string
  /** The route on which the guest completes the payment, or waits for it. "My Bookings" leads there, too. */
  waitingPage: string
  /** Whether the guest can pay the deposit together with the stay, and whether it is then charged separately. */
  deposit: 'included' | 'separate' | 'refused'
  /** Whether the checkout is reported to analytics as a purchase. */
  isPurchase: boolean
}

/** What only some payment methods have. */
interface MethodOptions {
  /** The name in the list. By default the backend's name. */
  label?: PlainTextKey
  /** A second line in the list. */
  note?: PlainTextKey
  /** Whether the method is stored when the guest chooses it, so that the price includes its fee. */
  isStored?: boolean
  /** Whether a payment can have a deadline of its own, which replaces the deadline of the order. */
  hasDeadline?: boolean
  /**
   * For wallets that open their own app: the index of the link in `paymentData.actions`, and the schemes that the link
   * may have. These wallets need no screens of their own, only texts.
   */
  link?: { index: number; schemes: readonly string[] }
  /** Whether the screen of such a wallet links to Rumora's own terms, even for a stay in a partner hotel. */
  hasOwnTerms?: boolean
  /**
   * For wallets that are paid on a web page: the path on Rumora's website that opens when the guest has finished. These
   * wallets need no screens of their own, either.
   */
  returnPath?: string
}

/** All payment methods in the order of the list, by the backend's codes. */
const methods = {
  kredivo: {
    heading: 'PayLater & Installment',
    brands: [{ name: 'kredivo', color: '#B35900' }],
    screen: 'kredivo',
    waitingPage: 'kredivoDetail',
    deposit: 'refused',
    isPurchase: true,
    isStored: true,
    hasDeadline: true,
    label: 'paymentMethods.kredivo',
  },
  installment: {
    heading: 'PayLater & Installment',
    brands: [],
    screen: 'installment',
    waitingPage: 'veritransWebView',
    deposit: 'separate',
    isPurchase: true,
    isStored: true,
    label: 'paymentMethods.installment',
    note: 'paymentMethods.installmentNote',
  },
  credit_card: {
    heading: 'Credit Card',
    brands: [brands.visa, brands.mastercard],
    screen: 'creditCard',
    waitingPage: 'veritransWebView',
    deposit: 'separate',
    isPurchase: true,
    isStored: true,
    label: 'common.creditCard',
  },
  bank_transfer: {
    heading: 'Bank Transfer',
    brands: [],
    screen: 'bankTransfer',
    waitingPage: 'paymentConfirmation',
    deposit: 'included',
    // A manual transfer is reported once the guest confirms it.
    isPurchase: false,
  },
  virtual_account: {
    heading: undefined,
    brands: [],
    screen: 'bankTransfer',
    waitingPage: 'virtualAccountDetail',
    deposit: 'included',
    isPurchase: false,
  },
  gopay: {
    heading: 'E-Wallet',
    brands: [{ name: 'GoPay', color: '#00779B' }],
    screen: 'goPay',
    waitingPage: 'goPayDetail',
    deposit: 'refused',
    isPurchase: false,
    link: { index: 1, schemes: ['gojek:'] },
  },
  ovo: {
    heading: 'E-Wallet',
    brands: [{ name: 'OVO', color: '#4C2A86' }],
    screen: 'ovo',
    waitingPage: 'ovoDetail',
    deposit: 'included',
    isPurchase: true,
    hasDeadline: true,
  },
  dana: {
    heading: 'E-Wallet',
    brands: [{ name: 'DANA', color: '#0B6BB8' }],
    screen: 'dana',
    waitingPage: 'danaDetail',
    deposit: 'refused',
    isPurchase: true,
    hasDeadline: true,
    returnPath: DANA_RETURN,
  },
  shopeepay: {
    heading: 'E-Wallet',
    brands: [{ name: 'ShopeePay', color: '#C93A1B' }],
    screen: 'shopeePay',
    waitingPage: 'shopeePayDetail',
    deposit: 'refused',
    isPurchase: true,
    isStored: true,
    link: { index: 0, schemes: ['shopeeid:'] },
    hasOwnTerms: true,
  },
} as const satisfies Record<string, Method>

export type MethodCode = keyof typeof methods

export const paymentMethods: { [Code in MethodCode]: MethodOptions & (typeof methods)[Code] } = methods
export const methodCodes = Object.keys(methods) as MethodCode[]

/** The payment method with this code, or undefined for any other text, such as "coupon" for a free order. */
export const methodWith = (code = '') =>
  (paymentMethods as Partial<Record<string, (typeof paymentMethods)[MethodCode]>>)[code]
