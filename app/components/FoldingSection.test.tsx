import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'

import { FoldingSection } from './FoldingSection'
import { RumoraText } from './RumoraText'

function Rules() {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <FoldingSection title="Rules" isOpen={isOpen} onPress={() => setIsOpen(!isOpen)}>
      <RumoraText>No pets</RumoraText>
    </FoldingSection>
  )
}

test('a closed section does not render its content, even after it was open', () => {
  jest.useFakeTimers()
  render(<Rules />)
  const turn = () => {
    fireEvent.press(screen.getByRole('button', { name: 'Rules' }))
    act(() => jest.advanceTimersByTime(1000))
  }
  expect(screen.queryByText('No pets')).toBeNull()
  turn()
  expect(screen.getByRole('button', { expanded: true })).toBeOnTheScreen()
  expect(screen.getByText('No pets')).toBeOnTheScreen()
  turn()
  expect(screen.queryByText('No pets')).toBeNull()
})
