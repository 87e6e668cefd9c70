import { forUser } from '@/account/shared/forUser'
import { lazyScreen } from '@/components/lazyScreen'
import { Layout } from '@/components/looks/StyleConstants'
import { fromRight, type Screens } from '@/core/navigation'
import type { PlainTextKey } from '@/core/texts/i18n'

/** The last page before a payment. */
interface PayNowParams {
  bidGenId: string
}

interface CardParams extends PayNowParams {
  title?: PlainTextKey
  /** First digits of cards that can have a promotion, and of cards that never have one. */
  whitelistBINS?: string[]
  blacklistBINS?: string[]
}

/** A page that waits for the money of a bid. Out of the checkout there is no way back into it, only to all bookings. */
interface BidParams {
  bidGenId: string
  from?: 'checkout'
}

export type PaymentMethodRoutes = {
  creditCard: CardParams
  bcaKlikpay: undefined
  installment: CardParams & { isLongTermDuration?: boolean; is24HrsPolicy?: boolean; handleBack?: () => void }
  ovo: PayNowParams
  ovoDetail: BidParams
  dana: PayNowParams
  danaDetail: BidParams
  goPay: PayNowParams
  goPayDetail: BidParams
  shopeePay: PayNowParams
  shopeePayDetail: BidParams
  /** The id and the type of the provider that takes the transfer. */
  bankTransfer: PayNowParams & { provider: string; type: string }
  virtualAccount: { data: { type: string; providers: { _id: string; name: string }[] } }
  virtualAccountDetail: BidParams
  paymentConfirmation: BidParams
  kredivo: PayNowParams & { onBack?: () => void }
  kredivoDetail: BidParams
}

/** Two screens have this name: one among the saved accounts, the other one for a refund. */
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
  /** Without the bank's page, as after a reload, it looks whether the card has paid, and goes on with the payment. */
  veritransWebView: { title?: string; bidGenId: string; bank?: BankPage }
}

/** The bank's page on which the guest confirms a card payment. */
export interface BankPage {
  webViewURL: string
  /** Runs once, when the gateway has finished. */
  handleNavigationStateChange: () => void
  /** Runs whenever the page closes. */
  onClose?: () => void
}

/** First digits of cards that never have a promotion. */
const WITHOUT_PROMO = ['421570', '462436', '485447', '469345']

/** A page that waits for a payment asks before it is left, which a swipe would not, and opens again by its bid. */
const ofBid = { options: { gestureEnabled: false }, address: 'query', layout: forUser } as const

/** The last page before a payment. */
const ofOrder = { address: 'query', below: { screen: 'paymentScreen', params: ['bidGenId'] } } as const

export const paymentMethodScreens: Screens<keyof PaymentMethodRoutes> = {
  creditCard: {
    screen: lazyScreen(() => import('./cards/CreditCardScreen')),
    initialParams: { title: 'common.creditCard', whitelistBINS: [], blacklistBINS: WITHOUT_PROMO },
    ...ofOrder,
  },
  bcaKlikpay: { screen: lazyScreen(() => import('./transfers/BCAKlikpayScreen')) },
  installment: {
    screen: lazyScreen(() => import('./cards/InstallmentScreen')),
    initialParams: {
      title: 'common.Installment',
      whitelistBINS: [],
      blacklistBINS: [],
      isLongTermDuration: false,
      is24HrsPolicy: false,
    },
    ...ofOrder,
  },
  ovo: { screen: lazyScreen(() => import('./wallets/OvoScreen')), ...ofOrder },
  ovoDetail: { screen: lazyScreen(() => import('./wallets/OvoDetailScreen')), ...ofBid },
  dana: { screen: lazyScreen(() => import('./wallets/DanaScreen')), ...ofOrder },
  danaDetail: { screen: lazyScreen(() => import('./wallets/DanaDetailScreen')), ...ofBid },
  goPay: { screen: lazyScreen(() => import('./wallets/WalletScreen')), ...ofOrder },
  goPayDetail: { screen: lazyScreen(() => import('./wallets/WalletDetailScreen')), ...ofBid },
  shopeePay: { screen: lazyScreen(() => import('./wallets/WalletScreen')), ...ofOrder },
  shopeePayDetail: { screen: lazyScreen(() => import('./wallets/WalletDetailScreen')), ...ofBid },
  bankTransfer: { screen: lazyScreen(() => import('./transfers/BankTransferScreen')), ...ofOrder },
  virtualAccount: { screen: lazyScreen(() => import('./transfers/VirtualAccountScreen')) },
  virtualAccountDetail: { screen: lazyScreen(() => import('./transfers/VirtualAccountDetailScreen')), ...ofBid },
  paymentConfirmation: { screen: lazyScreen(() => import('./transfers/PaymentConfirmationScreen')), ...ofBid },
  kredivo: { screen: lazyScreen(() => import('./wallets/KredivoScreen')), ...ofOrder },
  kredivoDetail: { screen: lazyScreen(() => import('./wallets/KredivoDetailScreen')), ...ofBid },
}

export const myPaymentsScreens: Screens<keyof MyPaymentsRoutes> = {
  myPaymentsScreen: { screen: lazyScreen(() => import('./MyPaymentsScreen')), address: [], layout: forUser },
  myBankAccount: { screen: lazyScreen(() => import('./accounts/MyBankAccount')), address: [], layout: forUser },
  addBankAccount: { screen: lazyScreen(() => import('./accounts/AddBankAccountScreen')), layout: forUser },
  addCreditCard: { screen: lazyScreen(() => import('./cards/AddCreditCardScreen')), layout: forUser },
  myCard: { screen: lazyScreen(() => import('./cards/MyCardScreen')), address: [], layout: forUser },
}

export const paymentRoutes: Screens<keyof PaymentRoutes> = {
  addBankAccount: { screen: lazyScreen(() => import('./accounts/AddBankScreen')), options: fromRight, layout: forUser },
  irisBankModal: { screen: lazyScreen(() => import('./accounts/IrisBankModal')) },
  veritransWebView: {
    screen: lazyScreen(() => import('./cards/VeritransWebView')),
    options: Layout.isAndroid ? { animation: 'none' } : undefined,
    address: 'query',
    layout: forUser,
  },
}

declare module '@/core/navigation' {
  interface AllRoutes extends PaymentMethodRoutes, Omit<MyPaymentsRoutes, 'addBankAccount'>, PaymentRoutes {}
}
