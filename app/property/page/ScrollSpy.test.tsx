import { fireEvent, render, screen } from '@testing-library/react-native'

import { ScrollSpy } from './ScrollSpy'

const property = {
  genId: 'KEN12A',
  convertedPrice: false as const,
  propertyName: 'Kenanga 12A',
  displayPrice: '',
  hasContent: () => true,
}

test('marks the tab of the current section, or none if the section has no tab', () => {
  render(<ScrollSpy {...property} isLoading={false} currentSection="location" scrollToSection={jest.fn()} />)
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Location')
  screen.rerender(<ScrollSpy {...property} isLoading={false} currentSection="premium" scrollToSection={jest.fn()} />)
  expect(screen.queryByRole('tab', { selected: true })).toBeNull()
})

test('has no tab for an empty section', () => {
  const hasContent = (name: string) => name !== 'reviews'
  render(<ScrollSpy {...property} isLoading={false} hasContent={hasContent} scrollToSection={jest.fn()} />)
  expect(screen.getByTestId('location-tab')).toBeVisible()
  expect(screen.queryByTestId('reviews-tab')).toBeNull()
})

test('scrolls to a section only after the home has loaded', () => {
  const scrollToSection = jest.fn()
  const bar = (isLoading: boolean) => (
    <ScrollSpy {...property} isLoading={isLoading} currentSection="detail" scrollToSection={scrollToSection} />
  )
  render(bar(true))
  fireEvent.press(screen.getByTestId('facilities-tab'))
  expect(scrollToSection).not.toHaveBeenCalled()
  screen.rerender(bar(false))
  fireEvent.press(screen.getByTestId('facilities-tab'))
  expect(scrollToSection).toHaveBeenCalledWith('facilities')
})
