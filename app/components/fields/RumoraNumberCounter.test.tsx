import { act, fireEvent, render, screen } from '@testing-library/react-native'

import { RumoraNumberCounter } from './RumoraNumberCounter'

test.each([
  { value: 2, reports: [1, 3] },
  { value: 1, reports: [2] },
  { value: 99, reports: [98] },
  { value: undefined, reports: [2] },
  { value: 0, reports: [2] },
  { value: 9, maxCount: 3, reports: [2] },
  { value: 2, maxCount: 0, reports: [] },
])('counts from its value and stays within its limits: %j', async ({ reports, ...props }) => {
  const onChange = jest.fn()
  render(<RumoraNumberCounter {...props} onChange={onChange} />)
  // Waits for the icons, which are loaded separately.
  await act(() => import('@expo/vector-icons/FontAwesome'))
  fireEvent.press(screen.getByLabelText('-1'))
  fireEvent.press(screen.getByLabelText('+1'))
  expect(onChange.mock.calls.flat()).toEqual(reports)
})
