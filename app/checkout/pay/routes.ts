import { forUser } from '@/account/shared/forUser'
import { lazyScreen } from '@/components/lazyScreen'
import { Layout } from '@/components/looks/StyleConstants'
import { fromRight, type Screens } from '@/core/navigation'
import type { PlainTextKey } from '@/core/texts/i18n'
import { paymentMethods } from '@/stays/shared/paymentMethods'

import { byOrder } from '../routes'
import { opensApp, walletCodes, type WalletCode, type WalletRoute } from './wallets/wallets'

/** The parameters of the last screen before a payment. */
interface PayNowParams {
  bidGenId: string
}

interface CardParams extends PayNowParams {
  title?: PlainTextKey
  /** The first six digits of cards that can have a promotion. */
  whitelistBINS?: string[]
  /** The first six digits of cards that never have a promotion. */
  blacklistBINS?: string[]
}

/**
 * The parameters of a screen that waits for a payment. If it is opened from the checkout, "Back" leads to "My
 * Bookings".
 */
interface BidParams {
  bidGenId: string
  from?: 'checkout'
}

type Wallet = (typeof paymentMethods)[WalletCode]

export type PaymentMethodRoutes = {
  creditCard: CardParams
  bcaKlikpay: undefined
  installment: CardParams & { isLongTermDuration?: boolean; is24HrsPolicy?: boolean; handleBack?: () => void }
  ovo: PayNowParams
  ovoDetail: BidParams
  /** `provider` and `type` identify the bank that receives the transfer. */
  bankTransfer: PayNowParams & { provider: string; type: string }
  virtualAccount: { data: { type: string; providers?: { _id: string; name: string }[] } }
  virtualAccountDetail: BidParams
  paymentConfirmation: BidParams
  kredivo: PayNowParams & { onBack?: () => void }
  kredivoDetail: BidParams
} & Record<Wallet['screen'], PayNowParams> &
  Record<Wallet['waitingPage'], BidParams>

/**
 * `addBankAccount` is the route name of two screens: `AddBankAccountScreen` inside "My Payments", and `AddBankScreen`
 * everywhere else.
 */
type AddBankAccount = { title?: string; isUpdate?: boolean; onClose?: () => void; onSuccess?: () => void } | undefined

export type MyPaymentsRoutes = {
  myPaymentsScreen: undefined
  myBankAccount: undefined
  addBankAccount: AddBankAccount
  addCreditCard: { onClose: () => void }
  myCard: undefined
}

export type PaymentRoutes = {
  addBankAccount: AddBankAccount
  irisBankModal: { banks: { code: string; name: string }[]; onSelect?: (code: string) => void }
  /** After a reload there is no `bank`. The screen then checks the card payment and continues from there. */
  veritransWebView: { title?: string; bidGenId: string; bank?: BankPage }
}

/** The bank's page on which the guest confirms a card payment. */
export interface BankPage {
  webViewURL: string
  /** Called once the guest has finished on the bank's page. */
  handleNavigationStateChange: () => void
  /** Called whenever the bank's page closes, even if the guest has not finished. */
  onClose?: () => void
}

/** The first six digits of cards that never have a promotion. */
const WITHOUT_PROMO = ['421570', '462436', '485447', '469345']

/**
 * The options of screens that wait for a payment. A swipe does not close them, because some ask for confirmation first.
 */
const waitingForPayment = {
  options: { gestureEnabled: false },
  ...byOrder,
  urlParams: ['bidGenId', 'from'],
  layout: forUser,
} as const

/** The options of screens that start a payment. "Back" leads to the list of payment methods. */
const withMethodsBelow = { ...byOrder, below: { screen: 'paymentScreen', params: ['bidGenId'] } } as const

/** The screens of all wallets that open their own app or a web page for the payment. */
const walletScreens = Object.fromEntries(
  walletCodes.flatMap(code => [
    [paymentMethods[code].screen, { screen: lazyScreen(() => import('./wallets/WalletScreen')), ...withMethodsBelow }],
    [
      paymentMethods[code].waitingPage,
      {
        screen: opensApp(code)
          ? lazyScreen(() => import('./wallets/AppWalletDetailScreen'))
          : lazyScreen(() => import('./wallets/WebWalletDetailScreen')),
        ...waitingForPayment,
      },
    ],
  ]),
) as Screens<WalletRoute>

export const paymentMethodScreens: Screens<keyof PaymentMethodRoutes> = {
  creditCard: {
    screen: lazyScreen(() => import('./cards/CreditCardScreen')),
    initialParams: { title: 'common.creditCard', whitelistBINS: [], blacklistBINS: WITHOUT_PROMO },
    ...withMethodsBelow,
  },
  bcaKlikpay: { screen: lazyScreen(() => import('./transfers/BCAKlikpayScreen')), urlParams: undefined },
  installment: {
    screen: lazyScreen(() => import('./cards/InstallmentScreen')),
    initialParams: {
      title: 'common.Installment',
      whitelistBINS: [],
      blacklistBINS: [],
      isLongTermDuration: false,
      is24HrsPolicy: false,
    },
    ...withMethodsBelow,
  },
  ovo: { screen: lazyScreen(() => import('./wallets/OvoScreen')), ...withMethodsBelow },
  ovoDetail: { screen: lazyScreen(() => import('./wallets/OvoDetailScreen')), ...waitingForPayment },
  ...walletScreens,
  bankTransfer: {
    screen: lazyScreen(() => import('./transfers/BankTransferScreen')),
    ...withMethodsBelow,
    urlParams: ['bidGenId', 'provider', 'type'],
  },
  virtualAccount: { screen: lazyScreen(() => import('./transfers/VirtualAccountScreen')) },
  virtualAccountDetail: {
    screen: lazyScreen(() => import('./transfers/VirtualAccountDetailScreen')),
    ...waitingForPayment,
  },
  paymentConfirmation: {
    screen: lazyScreen(() => import('./transfers/PaymentConfirmationScreen')),
    ...waitingForPayment,
  },
  kredivo: { screen: lazyScreen(() => import('./wallets/KredivoScreen')), ...withMethodsBelow },
  kredivoDetail: { screen: lazyScreen(() => import('./wallets/KredivoDetailScreen')), ...waitingForPayment },
}

export const myPaymentsScreens: Screens<keyof MyPaymentsRoutes> = {
  myPaymentsScreen: { screen: lazyScreen(() => import('./MyPaymentsScreen')), urlParams: [], layout: forUser },
  myBankAccount: { screen: lazyScreen(() => import('./accounts/MyBankAccount')), urlParams: [], layout: forUser },
  addBankAccount: { screen: lazyScreen(() => import('./accounts/AddBankAccountScreen')), layout: forUser },
  addCreditCard: { screen: lazyScreen(() => import('./cards/AddCreditCardScreen')), layout: forUser },
  myCard: { screen: lazyScreen(() => import('./cards/MyCardScreen')), urlParams: [], layout: forUser },
}

export const paymentRoutes: Screens<keyof PaymentRoutes> = {
  addBankAccount: { screen: lazyScreen(() => import('./accounts/AddBankScreen')), options: fromRight, layout: forUser },
  irisBankModal: { screen: lazyScreen(() => import('./accounts/IrisBankModal')) },
  veritransWebView: {
    screen: lazyScreen(() => import('./cards/VeritransWebView')),
    options: Layout.isAndroid ? { animation: 'none' } : undefined,
    ...byOrder,
    urlParams: ['bidGenId', 'title'],
    layout: forUser,
  },
}

declare module '@/core/navigation' {
  interface AllRoutes extends PaymentMethodRoutes, Omit<MyPaymentsRoutes, 'addBankAccount'>, PaymentRoutes {}
}
