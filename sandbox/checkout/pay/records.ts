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

export const paymentMethods = collection<PaymentMethod>(
  'paymentMethods',
  () => [
    method('kredivo', 'Kredivo'),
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
    method('gopay', 'GoPay'),
    method('ovo', 'OVO'),
    method('dana', 'DANA'),
    method('shopeepay', 'ShopeePay'),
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
