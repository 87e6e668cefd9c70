import { act, fireEvent, render, screen } from '@testing-library/react-native'

import { RumoraButton } from './RumoraButton'

test('ignores presses while its handler runs, and accepts them again after the handler has failed', async () => {
  let fail: (reason: Error) => void = jest.fn()
  const onPress = jest.fn(() => new Promise((_, reject) => (fail = reject)))
  render(<RumoraButton caption="Pay" onPress={onPress} />)
  const press = (): unknown => fireEvent.press(screen.getByText('PAY'))

  const outcome = press()
  await act(async () => {})
  press()
  expect(onPress).toHaveBeenCalledTimes(1)

  await act(async () => {
    fail(new Error('No network'))
    await expect(outcome).rejects.toThrow('No network')
  })
  press()
  await act(async () => {})
  expect(onPress).toHaveBeenCalledTimes(2)
})
