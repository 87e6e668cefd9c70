import { fireEvent, render, screen } from '@testing-library/react-native'

import { PriceLines } from './PriceLines'

test('a reduction has a minus sign, and a line with an explanation can be pressed', () => {
  const explain = jest.fn()
  render(
    <PriceLines
      lines={[
        { label: 'Cleaning Fee', amount: 'IDR 150,000', onInfo: explain },
        { label: 'HEMAT10', amount: 'IDR 192,000', isReduction: true },
      ]}
      total={{ label: 'Total', amount: 'FREE' }}
    />,
  )
  expect(screen.getByText('- IDR 192,000')).toBeOnTheScreen()
  fireEvent.press(screen.getByRole('button', { name: /Cleaning Fee/ }))
  expect(explain).toHaveBeenCalled()
})
