import type { StayDurationType } from '@/core/constants'
import { clock } from '@/core/time/clock'

import { beginOn, lengthOf, stayOfLength, stayOfRange, stayOfTab, tabsFor } from './stayTabs'

const stay = (stayDurationType: StayDurationType, checkInDate: string, checkOutDate: string) => ({
  stayDurationType,
  checkInDate,
  checkOutDate,
})
const dates = (checkInDate: string, checkOutDate: string) => ({ checkInDate, checkOutDate })

const threeMonths = tabsFor(stay('monthly', '20270310', '20270610'))

beforeEach(() => clock.setTo(Date.parse('2027-03-01T10:00+07:00')))

test('Each tab has its own dates, and keeps them while another tab is open', () => {
  expect(threeMonths.dates).toEqual({
    daily: dates('20270310', '20270311'),
    monthly: dates('20270310', '20270610'),
    yearly: dates('20270310', '20280310'),
  })
  const sixMonths = tabsFor(stayOfLength(threeMonths, 6), threeMonths)
  const yearly = tabsFor(stayOfTab(sixMonths, 'yearly'), sixMonths)
  expect(stayOfTab(yearly, 'monthly')).toEqual(stay('monthly', '20270310', '20270910'))
  expect([lengthOf(yearly, 'monthly'), lengthOf(yearly, 'yearly')]).toEqual([6, 1])
})

test.each([
  ['20270401', '20270403', 'daily'],
  ['20270401', '20270410', 'daily'],
  ['20270401', '20270505', 'monthly'],
  ['20270301', '20270326', 'monthly'],
])('A stay from %s to %s is %s, whichever tab was open before', (from, until, type) => {
  expect(stayOfRange(threeMonths, from, until)).toMatchObject({ stayDurationType: type, ...dates(from, until) })
})

test('Without a check-out day, a stay keeps its length', () => {
  expect(stayOfRange(threeMonths, '20270401')).toEqual(stay('monthly', '20270401', '20270701'))
})

test.each([
  ['21:00', undefined, '20270310', '20270610'],
  ['21:01', undefined, '20270311', '20270611'],
  ['21:01', '20270310', '20270310', '20270610'],
])(
  'At %s, with an extension from %s, a stay that would begin today begins on %s',
  (time, extendedFrom, from, until) => {
    clock.setTo(Date.parse(`2027-03-10T${time}+07:00`))
    expect(stayOfTab(threeMonths, 'monthly', extendedFrom)).toMatchObject(dates(from, until))
  },
)

test('An extension begins when the booking ends, and keeps the length of the chosen stay', () => {
  const fiveNights = tabsFor(stay('daily', '20270420', '20270425'), tabsFor(stay('monthly', '20270420', '20270525')))
  expect(beginOn('20270501', fiveNights)).toEqual({
    stayDurationType: 'daily',
    dates: {
      daily: dates('20270501', '20270506'),
      monthly: dates('20270501', '20270606'),
      yearly: dates('20270501', '20280501'),
    },
  })
})
