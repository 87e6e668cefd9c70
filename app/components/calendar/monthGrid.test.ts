import { getDayStack, type OpenDays } from './monthGrid'

const TODAY = '20270302'

test('a selected range also covers the blank cells between two months', () => {
  const range = { start: '20270320', until: '20270401' }
  const typesOf = (month: string) => getDayStack(month, TODAY, {}, range).map(week => week.map(({ type }) => type))
  const band = 'between'
  expect(typesOf('202703').slice(2)).toEqual([
    [undefined, undefined, undefined, undefined, undefined, undefined, 'first'],
    [band, band, band, band, band, band, band],
    [band, band, band, band, band, band, band],
  ])
  expect(typesOf('202704')[0]).toEqual([band, band, band, band, 'last', undefined, undefined])
})

test.each<{ open: OpenDays; start?: string; closed: number[] }>([
  { open: {}, closed: [] },
  { open: { minDate: '20270303', maxDate: '20270305' }, closed: [1, 2, 6] },
  { open: { availableDates: ['20270303', '20270304'] }, closed: [1, 2, 5, 6] },
  { open: { availableDates: [] }, closed: [1, 2, 3, 4, 5, 6] },
  // The selected start is before `minDate`.
  { open: { minDate: '20270306' }, start: '20270304', closed: [1, 2, 3, 5] },
  { open: { minDate: '20270306', ignoreMinDate: true }, start: '20270304', closed: [1, 2, 5] },
])('with $open, the days $closed of the first six cannot be selected', ({ open, start, closed }) => {
  const days = getDayStack('202703', TODAY, open, { start }).flat()
  const closedDays = days.filter(({ type }) => type === 'disabled' || type === 'blockout')
  expect(closedDays.map(({ date }) => Number(date?.slice(6))).filter(date => date <= 6)).toEqual(closed)
})
