import { fireEvent, render, screen } from '@testing-library/react-native'

import { RumoraText } from '../RumoraText'
import { RumoraTab, TabPage } from './RumoraTab'

test('shows the tab that was selected last, by a press or by selectedTab, and reports each selection once', () => {
  const onChangeTab = jest.fn()
  const tabs = (selectedTab?: string) => (
    <RumoraTab selectedTab={selectedTab} onChangeTab={onChangeTab}>
      {['daily', 'monthly', 'yearly'].map(id => (
        <TabPage key={id} id={id} title={id}>
          <RumoraText>{`Page ${id}`}</RumoraText>
        </TabPage>
      ))}
      {null}
    </RumoraTab>
  )
  const expectPage = (id: string, reports: string[]) => {
    expect(screen.getByText(/^Page/)).toHaveTextContent(`Page ${id}`)
    expect(onChangeTab.mock.calls.flat()).toEqual(reports)
    onChangeTab.mockClear()
  }

  render(tabs())
  expectPage('daily', [])
  fireEvent.press(screen.getByText('Yearly'))
  fireEvent.press(screen.getByText('Yearly'))
  screen.rerender(tabs())
  expectPage('yearly', ['yearly', 'yearly'])
  screen.rerender(tabs('monthly'))
  expectPage('monthly', ['monthly'])
  fireEvent.press(screen.getByText('Daily'))
  screen.rerender(tabs('daily'))
  expectPage('daily', ['daily'])
  screen.rerender(tabs('monthly'))
  expectPage('monthly', ['monthly'])
})

test('shows the first page while the selected one is missing', () => {
  const tabs = (...ids: string[]) => (
    <RumoraTab selectedTab="nearby">
      {ids.map(id => (
        <TabPage key={id} id={id} title={id}>
          <RumoraText>{`Page ${id}`}</RumoraText>
        </TabPage>
      ))}
    </RumoraTab>
  )
  render(tabs('address'))
  expect(screen.getByText('Page address')).toBeOnTheScreen()
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Address')
  screen.rerender(tabs('address', 'nearby'))
  expect(screen.getByText('Page nearby')).toBeOnTheScreen()
})
