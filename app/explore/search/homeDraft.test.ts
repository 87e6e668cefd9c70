import { clock } from '@/core/time/clock'
import { chooseStayType, draftDates, toSearch } from '@/search/shared/searchDraft'

import { chooseHomeDates, chooseHomeStay, chooseHomeType, homeDraft } from './homeDraft'

beforeEach(() => {
  jest.useFakeTimers()
  clock.setTo(Date.UTC(2027, 0, 1, 14, 30))
})

test('the initial search is a flexible month from next week, and a daily stay begins tomorrow after nine in the evening', () => {
  const draft = homeDraft()
  expect(draft).toMatchObject({ stayDurationType: 'monthly', flexible: true })
  expect(draftDates(draft)).toEqual({ checkInDate: '20270108', checkOutDate: '20270208' })
  const daily = chooseStayType(draft, 'daily')
  expect(draftDates(daily)).toEqual({ checkInDate: '20270102', checkOutDate: '20270103' })
})

test.each([
  ['a search for houses only becomes monthly', ['house'], 'monthly'],
  ['a search for houses among others stays daily', ['villa', 'house'], 'daily'],
] as const)('%s', (_, choices, type) => {
  const daily = chooseStayType(homeDraft(), 'daily')
  expect(choices.reduce(chooseHomeType, daily).stayDurationType).toBe(type)
})

test('a search without flexible dates stays that way when its dates make it monthly', () => {
  const daily = { ...chooseStayType(homeDraft(), 'daily'), flexible: false }
  expect(chooseHomeDates(daily, '20270201', '20270301')).toMatchObject({ stayDurationType: 'monthly', flexible: false })
})

test('unit and furnishing types survive a change of the stay, but a daily search leaves out unfurnished homes', () => {
  const rooms = { selectedUnitTypes: ['2' as const], selectedSellTypes: ['Unfurnished' as const] }
  const days = chooseHomeDates({ ...homeDraft(), ...rooms }, '20270201', '20270204')
  expect(toSearch(days)).toMatchObject({ ...rooms, stayDurationType: 'daily', selectedSellTypes: [] })
  expect(toSearch(chooseHomeStay(days, 'yearly'))).toMatchObject(rooms)
})
