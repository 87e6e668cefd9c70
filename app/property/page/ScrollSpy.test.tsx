import { fireEvent, render, screen } from '@testing-library/react-native'

import { ScrollSpy } from './ScrollSpy'

const property = { genId: 'KEN12A', convertedPrice: false as const, propertyName: 'Kenanga 12A', displayPrice: '' }

test('marks the tab of the visible section, or none if the section has no tab', () => {
  const bar = (index: number) => (
    <ScrollSpy {...property} isLoading={false} currentSpyIndex={index} scrollToSection={jest.fn()} />
  )
  render(bar(0))
  const titles = ['Details', 'Location', 'Facilities', 'Reviews', 'Info']
  const marked = ['Details', 'Details', 'Location', '', 'Facilities', 'Reviews', '', 'Info', '', '']
  for (const [index, title] of marked.entries()) {
    screen.rerender(bar(index))
    const found = titles.filter(name => screen.queryByRole('tab', { selected: true, name }))
    expect([index, ...found]).toEqual(title ? [index, title] : [index])
  }
})

test('scrolls to a section only after the home has loaded', () => {
  const scrollToSection = jest.fn()
  const bar = (isLoading: boolean) => (
    <ScrollSpy {...property} isLoading={isLoading} currentSpyIndex={0} scrollToSection={scrollToSection} />
  )
  render(bar(true))
  fireEvent.press(screen.getByTestId('facilities-tab'))
  expect(scrollToSection).not.toHaveBeenCalled()
  screen.rerender(bar(false))
  fireEvent.press(screen.getByTestId('facilities-tab'))
  expect(scrollToSection).toHaveBeenCalledWith(4)
})
