import { startLater } from '@/testing'

import { navigationRef, NavigationService, RunAfterAppReady } from './navigation'

const dispatch = jest.spyOn(navigationRef, 'dispatch').mockImplementation(() => undefined)
const isReady = jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)

beforeEach(() => {
  startLater()
  dispatch.mockClear()
  isReady.mockReturnValue(true)
})

test('each operation runs once a second, and canRun predicts whether it will', () => {
  expect(NavigationService.navigate('Explore')).toBe(true)
  jest.advanceTimersByTime(300)
  expect(NavigationService.canRun('navigate')).toBe(false)
  expect(NavigationService.navigate('Explore')).toBe(false)
  expect(NavigationService.goBack()).toBe(true)
  jest.advanceTimersByTime(700)
  expect(NavigationService.navigate('Explore')).toBe(true)
  expect(dispatch).toHaveBeenCalledTimes(3)
})

test('every navigation that waits for its turn takes place', async () => {
  expect(NavigationService.navigate('Explore')).toBe(true)
  const steps = [1, 2].map(async () => {
    await NavigationService.waitFor('navigate')
    return NavigationService.navigate('Explore')
  })
  await jest.advanceTimersByTimeAsync(900)
  expect(dispatch).toHaveBeenCalledTimes(1)
  await jest.advanceTimersByTimeAsync(1100)
  expect(await Promise.all(steps)).toEqual([true, true])
})

test('a delayed navigation does nothing when the navigator has disappeared by then', () => {
  expect(NavigationService.navigate('Explore', undefined, 50)).toBe(true)
  isReady.mockReturnValue(false)
  jest.advanceTimersByTime(50)
  expect(dispatch).not.toHaveBeenCalled()
})

test('RunAfterAppReady calls back once, when the navigator is ready', () => {
  isReady.mockReturnValue(false)
  const callback = jest.fn()
  RunAfterAppReady(callback)
  jest.advanceTimersByTime(2000)
  expect(callback).not.toHaveBeenCalled()
  isReady.mockReturnValue(true)
  jest.advanceTimersByTime(2000)
  expect(callback).toHaveBeenCalledTimes(1)
})
