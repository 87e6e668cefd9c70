import { fireEvent, render, screen } from '@testing-library/react-native'

import { CodeInput } from './CodeInput'

test.each([
  ['', '407 123', '407123'],
  ['4071', '40712', '40712'],
  ['407123', '4071239', '407123'],
  ['407123', '407123555666', '555666'],
  ['', 'Your code: 407123', '407123'],
  ['', '٤٠٧۱۲۳', '407123'],
])('a field with "%s" whose text changes to "%s" reports %s', (value, typed, code) => {
  const onChange = jest.fn()
  render(<CodeInput value={value} onChange={onChange} aria-label="Code" />)
  fireEvent.changeText(screen.getByLabelText('Code'), typed)
  expect(onChange).toHaveBeenCalledWith(code)
})
