import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { View } from 'react-native'

import { RumoraText } from '../RumoraText'
import { makeListCell } from './makeListCell'

test('new rows outside the visible area are empty at first, and are drawn one by one when the app is idle', () => {
  let goOn = () => {}
  globalThis.requestIdleCallback = callBack => {
    goOn = () => callBack({ didTimeout: false, timeRemaining: () => 0 })
    return 0
  }
  globalThis.cancelIdleCallback = () => {}
  const { ListCell, followScroll } = makeListCell()
  const rows = (...names: string[]) => (
    <View>
      {names.map((name, index) => (
        <ListCell key={name} cellKey={name} index={index} item={name} style={undefined}>
          {[<RumoraText key={name}>{name}</RumoraText>]}
        </ListCell>
      ))}
    </View>
  )
  render(rows('First'))
  fireEvent(screen.getByText('First'), 'layout', { nativeEvent: { layout: { y: 0, height: 400 } } })
  const scrollTo = (y: number) => {
    const nativeEvent = { contentOffset: { x: 0, y }, layoutMeasurement: { width: 100, height: 200 } }
    followScroll({ nativeEvent } as Parameters<typeof followScroll>[0])
  }

  scrollTo(0)
  screen.rerender(rows('First', 'Far', 'Farther'))
  expect(screen.queryByText('Far')).not.toBeOnTheScreen()
  expect(screen.toJSON()).toHaveProperty('children.1.props.style.1.height', 400)
  act(() => goOn())
  expect(screen.getByText('Far')).toBeOnTheScreen()
  expect(screen.queryByText('Farther')).not.toBeOnTheScreen()
  act(() => goOn())
  expect(screen.getByText('Farther')).toBeOnTheScreen()

  scrollTo(1100)
  screen.rerender(rows('First', 'Far', 'Farther', 'Near'))
  expect(screen.getByText('Near')).toBeOnTheScreen()
})
