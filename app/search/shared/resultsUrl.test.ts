import { clock } from '@/core/time/clock'
import { createStore } from '@/testing'

import { applyFilter, doUpdateSearchList } from '../actions'
import { getResultsQuery, searchByUrl } from './resultsUrl'

test.each([
  ['filtered', ['noMinStay']],
  ['unfiltered', undefined],
])('%s results are restored from their URL', (_, selectedPropertyOptions) => {
  jest.spyOn(clock, 'now').mockReturnValue(Date.parse('2097-01-01T12:00+07:00'))
  const before = createStore()
  const location = { id: 'jkt', name: 'Jakarta Selatan, DKI', category: 'City' }
  before.dispatch(doUpdateSearchList({ checkInDate: '20970110', location, flexible: true }))
  if (selectedPropertyOptions) before.dispatch(applyFilter({ selectedPropertyOptions }))

  const after = createStore()
  after.dispatch(applyFilter({ filterInstant: true }))
  after.dispatch(searchByUrl(getResultsQuery(before.getState())))
  expect(after.getState().searchReducer).toEqual(before.getState().searchReducer)
})
