import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'

import { RumoraText } from '../RumoraText'
import { RumoraCarousel, type CarouselHandle } from './RumoraCarousel'

let mockHasRested = true
jest.mock('@/platform/scrollRest', () => ({ useScrollRest: () => mockHasRested }))

test('in a loop the first slide follows the last one, and the carousel never stops at a copy', () => {
  jest.useFakeTimers()
  const events: (number | string)[] = []
  render(
    <RumoraCarousel
      title="Photos"
      height={200}
      width={100}
      loop
      onIndexChanged={index => events.push(index)}
      onMomentumScrollEnd={index => events.push(`rest at ${index}`)}
    >
      <RumoraText>First</RumoraText>
      <RumoraText>Second</RumoraText>
      <RumoraText>Third</RumoraText>
    </RumoraCarousel>,
  )
  const scrollTo = (x: number) =>
    fireEvent.scroll(screen.getByText('Second'), { nativeEvent: { contentOffset: { x } } })
  for (const x of [200, 300, 400]) scrollTo(x)
  jest.runOnlyPendingTimers()
  expect(events).toEqual([1, 2, 0])

  scrollTo(100)
  jest.runOnlyPendingTimers()
  expect(events).toEqual([1, 2, 0, 'rest at 0'])
})

test('the arrows work while the list around the carousel scrolls, and all slides are drawn afterwards', () => {
  const carousel = () => (
    <RumoraCarousel title="Photos" height={200} width={100}>
      <RumoraText>First</RumoraText>
      <RumoraText>Second</RumoraText>
    </RumoraCarousel>
  )
  mockHasRested = false
  render(carousel())
  expect(screen.queryByText('Second')).not.toBeOnTheScreen()
  fireEvent.press(screen.getByTestId('photo-forward'))
  expect(screen.getByText('Second')).toBeOnTheScreen()

  mockHasRested = true
  screen.rerender(carousel())
  expect(screen.getByText('First')).toBeOnTheScreen()
  expect(screen.getByTestId('photo-back')).toBeOnTheScreen()
})

test('opens at firstIndex, and turnTo moves it to another slide', () => {
  mockHasRested = false
  const handle = createRef<CarouselHandle>()
  render(
    <RumoraCarousel title="Photos" ref={handle} height={200} firstIndex={2} loop>
      <RumoraText>First</RumoraText>
      <RumoraText>Second</RumoraText>
      <RumoraText>Third</RumoraText>
    </RumoraCarousel>,
  )
  expect(screen.getByText('Third')).toBeOnTheScreen()
  act(() => handle.current?.turnTo(1))
  expect(screen.getByText('Second')).toBeOnTheScreen()
  act(() => handle.current?.turnTo(3))
  expect(screen.getByText('First')).toBeOnTheScreen()
})
