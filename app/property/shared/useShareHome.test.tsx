import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'

import { getQueryObj } from '@/core/address'
import { Bitly } from '@/core/bitly'
import { createStore } from '@/core/state/store'
import { readStay } from '@/search/linkedSearch'

import { useShareHome } from './useShareHome'

test.each([
  [
    { numberOfGuests: 2, childAges: [5, 0] },
    { guests: 2, childAges: [5, 0] },
  ],
  [undefined, { guests: 1, childAges: [] }],
])('the link of a home for %j is read as one for %j', async (guests, read) => {
  const shorten = jest.spyOn(Bitly, 'shorten').mockResolvedValue('')
  const store = createStore()
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const { result } = renderHook(() => useShareHome(guests), { wrapper })
  await act(() =>
    result.current.shareHome({ id: 'a', pageUrl: 'https://www.rumora.example/property/a/b', shareContent: '' }),
  )
  const [, query = ''] = shorten.mock.lastCall?.[0].split('?') ?? []
  expect(readStay(getQueryObj(query))).toMatchObject(read)
})
