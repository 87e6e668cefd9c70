import { render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { Animated } from 'react-native'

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
