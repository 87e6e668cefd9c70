import { fireEvent, render, screen } from '@testing-library/react-native'
import { Animated, ScrollView } from 'react-native'

import { RumoraText } from '@/components/RumoraText'

import { PageSections } from './PageSections'

const Broken = () => {
  throw new Error('An odd record')
}

test('a section that fails to render leaves the rest of the page intact', () => {
  // Hides the error that React logs when the boundary catches it.
  jest.spyOn(console, 'error').mockImplementation(() => undefined)
  render(
    <PageSections
      bar={<RumoraText>Overview</RumoraText>}
      sections={[<Broken key="broken" />]}
      eagerCount={1}
      scrollY={new Animated.Value(0)}
      isLocked={false}
    />,
  )
  expect(screen.getByText('Overview')).toBeOnTheScreen()
})

test('ignores the scroll position 0 that browsers report for a hidden page', () => {
  const scrollY = new Animated.Value(0)
  const follow = jest.fn()
  scrollY.addListener(({ value }) => void follow(value))
  render(<PageSections sections={[]} eagerCount={0} scrollY={scrollY} isLocked={false} />)
  const scroll = (y: number, height: number) =>
    fireEvent(screen.UNSAFE_getByType(ScrollView), 'scroll', {
      nativeEvent: { contentOffset: { y }, layoutMeasurement: { height } },
    })
  scroll(900, 700)
  scroll(0, 0)
  expect(follow.mock.calls).toEqual([[900]])
})
