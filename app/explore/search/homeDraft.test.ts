import { clock } from '@/core/time/clock'
import { chooseStayType, draftDates, toSearch } from '@/search/shared/searchDraft'

import { chooseHomeDates, chooseHomeStay, chooseHomeType, homeDraft } from './homeDraft'

beforeEach(() => {
  jest.useFakeTimers()
  clock.setTo(Date.UTC(2027, 0, 1, 14, 30))
})

test('the first search is a flexible month from next week on; at half past nine a night begins tomorrow', () => {
  const draft = homeDraft()
  expect(draft).toMatchObject({ stayDurationType: 'monthly', flexible: true })
  expect(draftDates(draft)).toEqual({ checkInDate: '20270108', checkOutDate: '20270208' })
  const daily = chooseStayType(draft, 'daily')
  expect(draftDates(daily)).toEqual({ checkInDate: '20270102', checkOutDate: '20270103' })
})

test.each([
  ['a house alone is rented by the month', ['house'], 'monthly'],
  ['a house among others is not', ['villa', 'house'], 'daily'],
] as const)('%s', (_, choices, type) => {
  const daily = chooseStayType(homeDraft(), 'daily')
  expect(choices.reduce(chooseHomeType, daily).stayDurationType).toBe(type)
})

test('whoever wants no other days keeps that when the dates make a month', () => {
  const daily = { ...chooseStayType(homeDraft(), 'daily'), flexible: false }
  expect(chooseHomeDates(daily, '20270201', '20270301')).toMatchObject({ stayDurationType: 'monthly', flexible: false })
})

test('rooms and furniture stay chosen through other dates and kinds of stay, but nothing unfurnished is searched by the day', () => {
  const rooms = { selectedUnitTypes: ['2' as const], selectedSellTypes: ['Unfurnished' as const] }
  const days = chooseHomeDates({ ...homeDraft(), ...rooms }, '20270201', '20270204')
  expect(toSearch(days)).toMatchObject({ ...rooms, stayDurationType: 'daily', selectedSellTypes: [] })
  expect(toSearch(chooseHomeStay(days, 'yearly'))).toMatchObject(rooms)
})
