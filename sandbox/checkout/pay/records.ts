import { collection } from '../../core/collection'
import { idOf } from '../../core/id'

/** A bank to which refunds can be sent. */
interface PayoutBank {
  code: string
  name: string
}

const bankNames =
  'BCA, BCA Syariah, Mandiri, BNI, BRI, CIMB Niaga, Permata, BTN, Danamon, Maybank, Panin, OCBC, UOB, HSBC, Citibank, ' +
  'DBS, Mega, Sinarmas, Bukopin, BTPN, Muamalat, BSI, Commonwealth, Mayapada, Artha Graha, Bumi Arta, Capital, ' +
  'Ganesha, Ina, Jago, Seabank, Nobu, Victoria, Woori, Bank DKI'

export const payoutBanks = collection<PayoutBank>('payoutBanks', () =>
  bankNames.split(', ').map(name => ({ code: name.toLowerCase().replaceAll(' ', '_'), name })),
)

interface Provider {
  _id: string
  name: string
  type: 'virtual_account' | 'bank_transfer'
  isSameSource: boolean
  disabled: boolean
}

interface InstallmentBank {
  _id: string
  name: string
  installment?: { terms: number; percentage: number }[]
}

interface PaymentMethod {
  _id: string
  group: string
  type: string
  name: string
  providers?: Provider[]
  installmentBanks?: InstallmentBank[]
  maintenance?: { formattedTimeEnd: string }
  disabled: boolean
}

const method = (group: string, name: string, overrides: Partial<PaymentMethod> = {}): PaymentMethod => ({
  _id: idOf('paymentMethods', group),
  group,
  type: group,
  name,
  disabled: false,
  ...overrides,
})

const provider = (_id: string, name: string, type: Provider['type']): Provider => ({
  _id,
  name,
  type,
  isSameSource: false,
  disabled: false,
})

interface Wallet {
  type: string
  name: string
  /** The part of the payment that leads the app to the wallet's page. */
  linkTo: (page: string) => object
  /** The page of the website that opens when the guest has finished. Wallets that open their own app have none. */
  returnPath?: string
  /** The query of this page, if it says how the payment has ended. */
  ends?: { paid: string; cancelled: string }
}

/** The wallets with a payment page. */
export const wallets: Wallet[] = [
  // The first link shows a QR code, and the second one opens the payment page.
  { type: 'gopay', name: 'GoPay', linkTo: url => ({ actions: [{ url: `${url}?qr` }, { url }] }) },
  { type: 'shopeepay', name: 'ShopeePay', linkTo: url => ({ actions: [{ url }] }) },
  {
    type: 'dana',
    name: 'DANA',
    linkTo: checkout_url => ({ checkout_url }),
    returnPath: '/payment/dana',
  },
  {
    type: 'kredivo',
    name: 'Kredivo',
    linkTo: redirect_url => ({ redirect_url }),
    returnPath: '/payment/waiting',
    ends: { paid: '?tr_status=settlement', cancelled: '?tr_status=cancel' },
  },
]

export const paymentMethods = collection<PaymentMethod>(
  'paymentMethods',
  () => [
    ...wallets.map(({ type, name }) => method(type, name)),
    method('installment', 'Installment', {
      installmentBanks: [
        {
          _id: 'bca',
          name: 'BCA',
          installment: [
            { terms: 3, percentage: 5 },
            { terms: 6, percentage: 6 },
            { terms: 12, percentage: 8 },
          ],
        },
        { _id: 'mandiri', name: 'Mandiri', installment: [{ terms: 3, percentage: 4 }] },
        // The app must not show this bank, because it offers no instalments.
        { _id: 'bni', name: 'BNI' },
      ],
    }),
    method('credit_card', 'Credit Card'),
    method('bankTransfer', 'Bank Transfer', {
      type: 'bank_transfer',
      providers: [
        provider('bca', 'BCA', 'virtual_account'),
        provider('mandiri', 'Mandiri', 'virtual_account'),
        provider('bni', 'BNI', 'virtual_account'),
        provider('bri', 'BRI', 'virtual_account'),
        provider('permata', 'Permata', 'virtual_account'),
        provider('cimb', 'CIMB Niaga', 'virtual_account'),
        provider('54ae4bad948cffd40e819346', 'BCA', 'bank_transfer'),
        provider('54ae4f34c01e88df0ef1c02e', 'Mandiri', 'bank_transfer'),
      ],
    }),
    method('ovo', 'OVO'),
  ],
  'group',
)

/** A discount for the cards of one bank. */
interface CardPromo {
  _id: string
  /** The first six digits of the cards. */
  bin: string
  amount: number
  note: string
}

export const cardPromos = collection<CardPromo>(
  'cardPromos',
  () => [{ _id: idOf('cardPromos', '521111'), bin: '521111', amount: 50_000, note: 'Card of the Month' }],
  'bin',
)
