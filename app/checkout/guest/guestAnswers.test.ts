import type { Member } from '@/account/types'
import { i18n } from '@/core/texts/i18n'
import type { Bid, BidHome } from '@/stays/shared/bid'

import { priceOffer } from '../pricedOffer'
import {
  faultsIn,
  fillForm,
  guestInfoOf,
  noAnswers,
  OTHER_MODIFICATION,
  questionsFor,
  type GuestAnswers,
} from './guestAnswers'

const user = {
  isLoggedIn: true,
  id: 'ayu',
  name: "Ayu D'Souza",
  haveUpdateName: true,
  email: 'ayu@example.com',
  phone: '628125550001',
  country: { id: 'ina', name: 'Indonesia', code: 'ID' },
} as Member

const rupiah = { id: 'idr', name: 'Rupiah', symbol: 'IDR', rate: 1 }
const today = '20270709'
const modifications = [
  { _id: 'paint', descriptionEn: 'Paint the walls', descriptionId: 'Mengecat dinding' },
  { _id: OTHER_MODIFICATION, descriptionEn: 'Others', descriptionId: 'Lainnya' },
]

interface Case {
  bid?: Partial<Bid>
  home?: BidHome
  answers?: Partial<GuestAnswers>
  account?: Partial<Member>
  isNetworkStay?: boolean
}

function read({ bid, home, answers, account, isNetworkStay = false }: Case) {
  const stay: Bid = {
    bidStatus: 'approved',
    stayDurationType: 'daily',
    formattedCheckinDate: '20270710',
    formattedCheckoutDate: '20270810',
    selectedHotels: [{ ...home }],
    ...bid,
  }
  const choices = { paymentType: '', payDeposit: false, revision: 0 }
  const offer = priceOffer(stay, choices, rupiah, { today, hour: 12 })
  const questions = questionsFor(offer, { today, modifications, isNetworkStay })
  const form = fillForm({ ...noAnswers, ...answers }, { ...user, ...account })
  return { form, questions }
}

/** The fields with an error, in their order. */
function wrong(example: Case, isGoingOn = true) {
  const { form, questions } = read(example)
  const faults = Object.entries(faultsIn(form, questions, isGoingOn, i18n.t))
  return faults.filter(([, message]) => message).map(([name]) => name)
}

const monthly = { stayDurationType: 'monthly' } as const
const budi = {
  bookingFor: 'someoneElse',
  guestName: 'Budi',
  guestDialCode: '+62',
  guestPhoneNumber: '62812555',
  guestEmail: 'budi@example.com',
} as const
const long = { idNumber: '3174', address: 'Jl. Kenanga 12' }
const answered = { ...long, guestCITime: '15:00', parkingAccess: 'No', permitLoading: 'No' } as const

test.each<[string, Case, string[]]>([
  ['a night for oneself', {}, []],
  [
    'an account that says nothing',
    { account: { haveUpdateName: false, phone: '', email: '', country: { id: '', name: '', code: '' } } },
    ['country', 'name', 'phone', 'email'],
  ],
  [
    'a night for nobody yet',
    { answers: { bookingFor: 'someoneElse' } },
    ['guestName', 'guestPhoneNumber', 'guestEmail'],
  ],
  ['a night for somebody', { answers: budi }, []],
  ['a guest with a dial code only', { answers: { ...budi, guestPhoneNumber: '62' } }, ['guestPhoneNumber']],
  ['a guest with a digit in the name', { answers: { ...budi, guestName: 'Budi 2' } }, ['guestName']],
  [
    'a month in a managed home from tomorrow',
    { bid: monthly, home: { propertyManagementType: 'RPM' }, answers: budi },
    [
      'idNumber',
      'address',
      'guestIdNumber',
      'guestAddress',
      'guestCITime',
      'parkingAccess',
      'permitLoading',
      'contractAgreed',
      'tncAgreed',
    ],
  ],
  [
    'boxes without their number, and no contract',
    {
      bid: monthly,
      home: { propertyManagementType: 'RPM', businessModel: 'MMP' },
      answers: { ...answered, permitLoading: 'Yes', tncAgreed: true },
    },
    ['loadingAmount'],
  ],
  [
    'an empty home',
    { bid: monthly, home: { sellType: 'Unfurnished' }, answers: answered },
    ['propertyModificationValue'],
  ],
  [
    'changes that nobody has named',
    { bid: monthly, home: { sellType: 'Unfurnished' }, answers: { ...answered, propertyModificationValue: 'Yes' } },
    ['propertyModification'],
  ],
  [
    'another change without a word',
    {
      bid: monthly,
      home: { sellType: 'Unfurnished' },
      answers: {
        ...answered,
        propertyModificationValue: 'Yes',
        propertyModificationData: { [OTHER_MODIFICATION]: '' },
      },
    },
    ['propertyModificationOther'],
  ],
  ['a hotel of the network', { isNetworkStay: true }, ['tncAgreed']],
])('what has to be mended: %s', (_, example, fields) => {
  expect(wrong(example)).toEqual(fields)
})

test('the contract can be read before anything is agreed to', () => {
  const example = { bid: monthly, home: { propertyManagementType: 'RPM' }, answers: answered }
  expect(wrong(example, false)).toEqual([])
})

test('the guest is who was typed in, and only what was asked for is kept', () => {
  const answers = {
    ...budi,
    ...answered,
    email: ' ayu@work.id ',
    loadingAmount: '3',
    propertyModificationValue: 'No',
    propertyModificationData: { paint: 'Paint the walls' },
  } as const
  const infoOf = (example: Case) => {
    const { form, questions } = read(example)
    return guestInfoOf(form, questions)
  }
  expect(infoOf({ answers })).toMatchObject({
    email: 'ayu@work.id',
    guestName: 'Budi',
    guestPhone: '62812555',
    accessParking: '',
    loadingItems: '',
    amountItems: '',
  })
  expect(infoOf({ answers: { ...answers, bookingFor: 'myself' } })).toMatchObject({
    guestName: "Ayu D'Souza",
    guestEmail: 'ayu@work.id',
    guestPhone: '628125550001',
  })
  const empty = { bid: monthly, home: { sellType: 'Unfurnished' }, answers }
  expect(infoOf(empty)).toMatchObject({ propertyModification: [] })
  expect(infoOf({ ...empty, answers: { ...answers, propertyModificationValue: 'Yes' } })).toMatchObject({
    propertyModification: ['paint'],
  })
})
