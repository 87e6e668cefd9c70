import { fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { Animated, ScrollView } from 'react-native'

import { RumoraText } from '@/components/RumoraText'

import { PageSections } from './PageSections'

const Broken = () => {
  throw new Error('An odd record')
}

test('a section that cannot be drawn takes nothing of the page along', () => {
  // React reports what a boundary has caught.
  jest.spyOn(console, 'error').mockImplementation(() => undefined)
  render(
    <PageSections
      ref={createRef()}
      bar={<RumoraText>Overview</RumoraText>}
      sections={[<Broken key="broken" />]}
      soonCount={1}
      scrollY={new Animated.Value(0)}
      isLocked={false}
      onSection={() => undefined}
    />,
  )
  expect(screen.getByText('Overview')).toBeOnTheScreen()
})

test('under another page, where a browser reports that it has not scrolled, the cover stays folded', () => {
  const scrollY = new Animated.Value(0)
  const follow = jest.fn()
  scrollY.addListener(({ value }) => void follow(value))
  render(<PageSections sections={[]} soonCount={0} scrollY={scrollY} isLocked={false} />)
  const scroll = (y: number, height: number) =>
    fireEvent(screen.UNSAFE_getByType(ScrollView), 'scroll', {
      nativeEvent: { contentOffset: { y }, layoutMeasurement: { height } },
    })
  scroll(900, 700)
  scroll(0, 0)
  expect(follow.mock.calls).toEqual([[900]])
})
