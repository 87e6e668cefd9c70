import { clock } from '@/core/time/clock'
import { createStore } from '@/testing'

import { doUpdateSearchList } from '../actions'
import type { SearchListParams } from '../types'
import {
  checkOutDays,
  chooseDates,
  chooseDuration,
  choosePropertyType,
  chooseStayType,
  lastCheckOut,
  toDraft,
  toSearch,
  type SearchDraft,
} from './searchDraft'

const today = '20270610'

const earlier: SearchListParams = {
  location: { id: '1', name: 'Kuningan', category: 'Area' },
  checkInDate: today,
  checkOutDate: '20270611',
  nights: 1,
  duration: 1,
  stayDurationType: 'daily',
  selectedSellTypes: [],
  selectedUnitTypes: [],
  selectedPropertyTypes: [],
  parentBookingId: null,
  numberOfGuests: 1,
  childAges: [],
  flexible: false,
}
const threeMonths = { stayDurationType: 'monthly', checkOutDate: '20270910', nights: 92 } as const

type Step = (draft: SearchDraft) => SearchDraft
const daily: Step = draft => chooseStayType(draft, 'daily')
const monthly: Step = draft => chooseStayType(draft, 'monthly')
const yearly: Step = draft => chooseStayType(draft, 'yearly')
const dates =
  (from?: string, to?: string): Step =>
  draft =>
    chooseDates(draft, from, to)
const length =
  (count: number): Step =>
  draft =>
    chooseDuration(draft, count)
const type =
  (value: Parameters<typeof choosePropertyType>[1]): Step =>
  draft =>
    choosePropertyType(draft, value)

type Case = [
  story: string,
  hour: '21:00' | '21:30',
  start: Partial<SearchListParams>,
  steps: Step[],
  result: [type: string, from: string, to: string, nights: number, duration: number],
  others?: Partial<SearchListParams>,
]

test.each<Case>([
  ['until nine, a stay can begin today', '21:00', {}, [], ['daily', today, '20270611', 1, 1]],
  ['after nine, a stay begins tomorrow', '21:30', {}, [], ['daily', '20270611', '20270612', 1, 1]],
  [
    'after nine, a monthly stay begins tomorrow',
    '21:30',
    {},
    [monthly],
    ['monthly', '20270611', '20270711', 30, 1],
    { flexible: true },
  ],
  ['after nine, a yearly stay begins tomorrow', '21:30', {}, [yearly], ['yearly', '20270611', '20280611', 366, 1]],
  ['a stay that moves keeps its months', '21:30', threeMonths, [], ['monthly', '20270611', '20270911', 92, 3]],
  [
    'a check-in that has passed moves to today',
    '21:00',
    { checkInDate: '20270609' },
    [],
    ['daily', today, '20270612', 2, 2],
  ],
  ['a later check-in stays', '21:30', { checkInDate: '20270612' }, [], ['daily', '20270612', '20270613', 1, 1]],
  [
    'the initial search lasts a month',
    '21:00',
    { stayDurationType: 'monthly' },
    [],
    ['monthly', today, '20270710', 30, 1],
  ],
  [
    'an extension keeps its check-in',
    '21:30',
    { parentBookingId: 'B1' },
    [dates(today, '20270613')],
    ['daily', today, '20270613', 3, 3],
  ],
  [
    '24 nights are a daily stay',
    '21:30',
    { selectedUnitTypes: ['2'] },
    [dates('20270701', '20270725')],
    ['daily', '20270701', '20270725', 24, 24],
    { selectedUnitTypes: ['2'], flexible: false },
  ],
  [
    '25 nights are a monthly stay',
    '21:30',
    { selectedUnitTypes: ['2'] },
    [dates('20270701', '20270726')],
    ['monthly', '20270701', '20270726', 25, 1],
    { selectedUnitTypes: ['2'], flexible: true },
  ],
  [
    'a monthly stay with a short range becomes daily',
    '21:00',
    { ...threeMonths, selectedSellTypes: ['Unfurnished'] },
    [dates('20270701', '20270721')],
    ['daily', '20270701', '20270721', 20, 20],
    { selectedSellTypes: [] },
  ],
  ['without dates, a daily stay begins today', '21:00', {}, [dates()], ['daily', today, '20270611', 1, 1]],
  [
    'without dates, a monthly stay keeps its length',
    '21:00',
    threeMonths,
    [dates()],
    ['monthly', today, '20270910', 92, 3],
  ],
  [
    'the months are kept while another type of stay is edited',
    '21:00',
    threeMonths,
    [length(5), daily, dates('20270801', '20270804'), monthly],
    ['monthly', today, '20271110', 153, 5],
  ],
  [
    'a yearly stay keeps its length on another day',
    '21:00',
    {},
    [yearly, length(2), dates('20270801')],
    ['yearly', '20270801', '20290801', 731, 2],
  ],
  [
    'the guests of a daily stay do not count for a monthly one',
    '21:00',
    { numberOfGuests: 2, childAges: [5] },
    [monthly],
    ['monthly', today, '20270710', 30, 1],
    { numberOfGuests: 1, childAges: [] },
  ],
  [
    'the guests return with the daily stay',
    '21:00',
    { numberOfGuests: 2, childAges: [5] },
    [monthly, daily],
    ['daily', today, '20270611', 1, 1],
    { numberOfGuests: 2, childAges: [5] },
  ],
  [
    'a search for houses only is flexible',
    '21:00',
    {},
    [type('house')],
    ['daily', today, '20270611', 1, 1],
    { selectedPropertyTypes: ['house'], flexible: true },
  ],
  [
    'a search for houses among others is not flexible',
    '21:00',
    {},
    [type('apartment'), type('house')],
    ['daily', today, '20270611', 1, 1],
    { selectedPropertyTypes: ['apartment', 'house'], flexible: false },
  ],
  [
    'a monthly search for all types is flexible',
    '21:00',
    { ...threeMonths, selectedPropertyTypes: ['house', 'villa'] },
    [type('all')],
    ['monthly', today, '20270910', 92, 3],
    { selectedPropertyTypes: [], flexible: true },
  ],
])('%s', (_, hour, start, steps, [stayDurationType, checkInDate, checkOutDate, nights, duration], others = {}) => {
  jest.spyOn(clock, 'now').mockReturnValue(Date.parse(`2027-06-10T${hour}+07:00`))
  const draft = steps.reduce((before, step) => step(before), toDraft({ ...earlier, ...start }))

  const search = createStore().dispatch(doUpdateSearchList(toSearch(draft)))
  expect(search).toMatchObject({ stayDurationType, checkInDate, checkOutDate, nights, duration, ...others })
})

test('a stay can end on the day after its last free night', () => {
  const nights = ['20270609', '20270610', '20270611', '20270612']
  expect(checkOutDays('20270610', nights)).toEqual(['20270609', '20270611', '20270612', '20270613'])
  expect(checkOutDays('20270610')).toBeUndefined()
})

test('after a taken night, only free nights can be selected, because a stay can begin there, but not end', () => {
  const nights = ['20270610', '20270611', '20270612', '20270615', '20270616']
  expect(checkOutDays('20270610', nights)).toEqual(['20270611', '20270612', '20270613', '20270616'])
  expect(lastCheckOut('20270610', nights)).toBe('20270613')
})
