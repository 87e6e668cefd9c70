import { act, renderHook } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'

test('a setting that the device reports late also reaches screens that are already open', async () => {
  let report: (isEnabled: boolean) => void = () => undefined
  const setting = new Promise<boolean>(resolve => (report = resolve))
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockReturnValue(setting)
  const { useReducedMotion } = jest.requireActual<typeof import('./useReducedMotion')>('./useReducedMotion')

  const { result } = renderHook(() => useReducedMotion())
  expect(result.current).toBe(false)
  await act(() => Promise.resolve(report(true)))
  expect(result.current).toBe(true)
})
