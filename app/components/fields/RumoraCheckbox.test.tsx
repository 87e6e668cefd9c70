import { fireEvent, render, screen } from '@testing-library/react-native'

import { RumoraCheckbox } from './RumoraCheckbox'

test.each([
  { checked: false, reports: [true, true] },
  { checked: true, reports: [false, false] },
  { checked: false, disabled: true, reports: [] },
])('a press on the box or the label reports the opposite state: %j', ({ reports, ...props }) => {
  const onChange = jest.fn()
  render(<RumoraCheckbox {...props} label="Save card" accessibilityLabel="save-card" onChange={onChange} />)
  fireEvent.press(screen.getByRole('checkbox', { name: 'Save card' }))
  fireEvent.press(screen.getByTestId('save-card-text', { includeHiddenElements: true }))
  expect(onChange.mock.calls.flat()).toEqual(reports)
})
