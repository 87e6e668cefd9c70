import { createStore } from '@/testing'

import { getNextRequest, getShowRating } from '../selectors'
import { acceptRating, clearRating, initRating, skipRating } from './ratingActions'

jest.mock('@/platform/appStore', () => ({ openAppStore: () => Promise.resolve() }))

const DAY = 24 * 3_600_000

test('the user is asked for a rating three days after each postponement, and not again after accepting', async () => {
  jest.useFakeTimers({ now: Date.parse('2027-12-30T10:00+07:00') })
  const store = createStore()
  const { dispatch } = store
  const getState = () => store.getState()
  await dispatch(initRating())
  expect(getNextRequest(getState())).toBe('20280102')
  jest.setSystemTime(Date.now() + 3 * DAY)
  expect(getShowRating(getState())).toBe(true)

  await dispatch(skipRating())
  expect(getShowRating(getState())).toBe(false)
  jest.setSystemTime(Date.now() + 3 * DAY)
  await dispatch(acceptRating())
  expect(getShowRating(getState())).toBe(false)

  await dispatch(clearRating())
  jest.setSystemTime(Date.now() + 3 * DAY)
  expect(getShowRating(getState())).toBe(true)
  jest.useRealTimers()
})
