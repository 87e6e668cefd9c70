import { act, fireEvent, screen } from '@testing-library/react-native'
import { createRef } from 'react'

import { showScreen } from '@/testing'

import { RumoraCaptcha, type CaptchaHandle } from './RumoraCaptcha'

jest.mock('@/platform/captcha', () => jest.requireActual<object>('@/platform/captcha/index.web'))

const onSuccess = jest.fn()
const onCancel = jest.fn()

function show() {
  jest.useFakeTimers()
  jest.clearAllMocks()
  const captcha = createRef<CaptchaHandle>()
  showScreen(<RumoraCaptcha ref={captcha} onSuccess={onSuccess} onCancel={onCancel} />)
  return (value?: string) => act(() => captcha.current?.open(value))
}

const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }))
  await act(() => jest.runAllTimersAsync())
}

test('onSuccess gets the token, and the last value that open was called with', async () => {
  const open = show()
  open('sms')
  await press('SOLVE')
  open('')
  await press('SOLVE')
  expect(onSuccess.mock.calls).toEqual([
    ['sms', expect.any(String)],
    ['sms', expect.any(String)],
  ])
  expect(onCancel).not.toHaveBeenCalled()
})

test('a press on "Cancel" calls onCancel once, but the second tap of a double tap on the opening button does not', async () => {
  const open = show()
  open()
  fireEvent.press(screen.getByRole('button', { name: 'CANCEL' }))
  expect(onCancel).not.toHaveBeenCalled()
  jest.advanceTimersByTime(1000)
  fireEvent.press(screen.getByRole('button', { name: 'CANCEL' }))
  fireEvent(screen.getByLabelText('Captcha'), 'accessibilityEscape')
  await act(() => jest.runAllTimersAsync())
  expect(onCancel).toHaveBeenCalledTimes(1)
  expect(screen.queryByRole('button', { name: 'SOLVE' })).toBeNull()
})
