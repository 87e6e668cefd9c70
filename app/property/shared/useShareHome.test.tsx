import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'

import { Bitly } from '@/core/links/bitly'
import { getQueryObj } from '@/core/links/urls'
import { doUpdateSearch } from '@/search/actions'
import { createStore } from '@/testing'

import { useShareHome } from './useShareHome'

test.each([
  [
    { numberOfGuests: 2, childAges: [5, 0] },
    { numberOfGuests: '2', childAges: '5,0', searchType: 'daily', nights: '30' },
  ],
  [undefined, { guest: '1', searchType: 'monthly', nights: '30' }],
])('the shared link for the guests %j has the query %j', async (guests, said) => {
  const shorten = jest.spyOn(Bitly, 'shorten').mockResolvedValue('')
  const store = createStore()
  store.dispatch(doUpdateSearch({ stayDurationType: 'daily', nights: 30 }))
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const { result } = renderHook(() => useShareHome(guests), { wrapper })
  await act(() =>
    result.current.shareHome({ id: 'a', pageUrl: 'https://www.rumora.example/property/a/b', shareContent: '' }),
  )
  const [, query = ''] = shorten.mock.lastCall?.[0].split('?') ?? []
  expect(getQueryObj(query)).toMatchObject(said)
})
