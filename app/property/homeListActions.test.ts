import { createStore } from '@/core/state/store'
import { makeHome, playNetwork } from '@/core/testing'

import { fetchHandpickedPriceSlashedAccommodations } from './homeListActions'
import { getHandpickedPriceSlashedAccommodations } from './selectors'

test('a city whose deals nobody can read takes no other city along', async () => {
  const store = createStore()
  const { nextCall } = playNetwork()
  const home = makeHome('KEN12A')
  const done = store.dispatch(fetchHandpickedPriceSlashedAccommodations())
  const call = await nextCall('hotels/homepageDeals')
  call.answer({
    status: 'success',
    data: { Bandung: { _id: 'bdg', properties: {} }, Jakarta: { _id: 'jkt', properties: [home, { _id: 'half' }] } },
  })
  await done
  expect(getHandpickedPriceSlashedAccommodations(store.getState())).toMatchObject([{ name: 'Jakarta', hotels: [home] }])
})
