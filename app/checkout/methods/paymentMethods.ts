import { i18n, type PlainTextKey } from '@/core/texts/i18n'

import { PAYMENT } from '../paymentCodes'
import type { PricedOffer } from '../pricedOffer'
import type { PaymentMethod } from '../types'
import { maintenanceOf } from '../paymentGroups'

const payLater = 'PayLater & Installment'
const eWallet = 'E-Wallet'

/** The payment methods that the app supports, in display order. */
const supportedMethods = [
  { type: 'kredivo', icons: ['kredivo'], category: payLater },
  { type: 'installment', icons: ['installment'], category: payLater },
  { type: 'credit_card', icons: ['visa', 'mastercard'], category: 'Credit Card' },
  { type: 'bank_transfer', icons: ['allbanks'], category: 'Bank Transfer' },
  { type: 'gopay', icons: ['gopay'], category: eWallet },
  { type: 'ovo', icons: ['ovo'], category: eWallet },
  { type: 'dana', icons: ['dana'], category: eWallet },
  { type: 'shopeepay', icons: ['shopeepay'], category: eWallet },
] as const

type MethodType = (typeof supportedMethods)[number]['type']

/** The smallest card payment in rupiah, without the deposit. */
const MIN_CARD_PAYMENT = 10_000

interface Rule {
  types: MethodType[]
  isBroken: (offer: PricedOffer) => boolean
  message: PlainTextKey
}

/** The rules that disable payment methods for some bids. The guest sees the message of the first broken rule. */
const rules: Rule[] = [
  {
    types: ['gopay', 'dana', 'shopeepay', 'ovo'],
    isBroken: ({ bidMode }) => bidMode === 'wait',
    message: 'paymentPage.alert.instantOnly',
  },
  {
    types: ['credit_card'],
    isBroken: ({ discount }) => discount?.type === 'coupon' && discount.disableCC === true,
    message: 'paymentPage.alert.couponDisallowed',
  },
  {
    types: ['credit_card'],
    isBroken: ({ totalWithoutDeposit }) => totalWithoutDeposit < MIN_CARD_PAYMENT,
    message: 'paymentPage.alert.minAmountCC',
  },
  {
    types: ['gopay', 'dana', 'shopeepay', 'kredivo'],
    isBroken: ({ payDeposit }) => payDeposit,
    message: 'paymentPage.alert.payDepositDisallowed',
  },
  {
    types: ['installment'],
    isBroken: ({ discount }) => discount !== undefined,
    message: 'paymentPage.alert.discountDisallowed',
  },
  {
    types: ['installment'],
    isBroken: ({ totalWithoutDeposit }) => totalWithoutDeposit < PAYMENT.INSTALLMENT.MINIMUM_PAYMENT,
    message: 'paymentPage.alert.minAmountInstallment',
  },
]

/** Groups the payment methods for a bid by heading. Disabled methods have a `disabledMessage`. */
export function groupMethods(methods: PaymentMethod[], offer: PricedOffer) {
  const shown = supportedMethods.flatMap(({ type, icons, category }, priority) =>
    methods
      .filter(method => method.type === type)
      .map(method => {
        const disabledMessage = messageOfBrokenRule(type, offer) ?? maintenanceOf(method)
        const confirmationType = i18n.t(
          type === 'bank_transfer' ? 'paymentPage.instantManualConf' : 'paymentPage.instantConf',
        )
        const disabled = disabledMessage !== ''
        return { category, method: { ...method, icons, priority, confirmationType, disabled, disabledMessage } }
      }),
  )
  const groups: Record<string, (typeof shown)[number]['method'][]> = {}
  shown.forEach(({ category, method }) => (groups[category] ??= []).push(method))
  return groups
}

function messageOfBrokenRule(type: MethodType, offer: PricedOffer): string | undefined {
  const rule = rules.find(({ types, isBroken }) => types.includes(type) && isBroken(offer))
  return rule && i18n.t(rule.message)
}
