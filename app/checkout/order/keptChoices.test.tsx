import { act, waitFor } from '@testing-library/react-native'

import { createStore, showScreen, signIn } from '@/testing'

import { setDiscount } from '../actions'
import { setBid } from '../updates'
import { restoreChoices, useKeptChoices } from './keptChoices'

function Checkout() {
  useKeptChoices()
  return null
}

test('two orders in two tabs of a browser keep their own discounts', async () => {
  for (const genId of ['RMX60001', 'RMX60002']) {
    const store = signIn(createStore())
    store.dispatch(setBid({ data: { genId }, bidStatus: 'approved' }))
    store.dispatch(setDiscount({ type: 'coupon', couponId: genId, amount: 5, title: `for ${genId}` }))
    showScreen(<Checkout />, store)
  }
  // Storing the choices for the second order must not replace the choices for the first.
  for (const genId of ['RMX60002', 'RMX60001']) {
    const reloaded = signIn(createStore())
    reloaded.dispatch(setBid({ data: { genId }, bidStatus: 'approved' }))
    await waitFor(async () => {
      await act(() => reloaded.dispatch(restoreChoices()))
      expect(reloaded.getState().paymentReducer.discount?.title).toBe(`for ${genId}`)
    })
  }
})
