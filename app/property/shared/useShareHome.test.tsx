import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'

import { getQueryObj } from '@/core/address'
import { Bitly } from '@/core/bitly'
import { createStore } from '@/core/state/store'
import { searchByStay } from '@/search/shared/homeAddress'

import { useShareHome } from './useShareHome'

const family = { numberOfGuests: 2, childAges: [5, 0] }

test.each([
  [family, family],
  [undefined, { numberOfGuests: 1, childAges: [] }],
])('the link of a home for %j is read as one for %j', async (guests, read) => {
  const shorten = jest.spyOn(Bitly, 'shorten').mockResolvedValue('')
  const store = createStore()
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const { result } = renderHook(() => useShareHome(guests), { wrapper })
  await act(() =>
    result.current.shareHome({ id: 'a', pageUrl: 'https://www.rumora.example/property/a/b', shareContent: '' }),
  )
  const [, query = ''] = shorten.mock.lastCall?.[0].split('?') ?? []
  const opened = createStore()
  opened.dispatch(searchByStay(getQueryObj(query)))
  expect(opened.getState().searchReducer.search).toMatchObject(read)
})
