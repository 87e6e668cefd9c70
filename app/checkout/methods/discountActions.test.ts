import { playNetwork, signIn } from '@/testing'

import { checkCCPromo, requestCoupon, requestMonthlyContract, setDiscount, setOfferData } from '../actions'
import type { Discount } from '../types'

function openBid() {
  const network = playNetwork()
  const store = signIn()
  const data = { _id: 'bid', orderId: '860001', discountable: true, price: 500_000, selectedHotels: [{ hotelId: 'h' }] }
  store.dispatch(setOfferData({ data, bidStatus: 'approved' }))
  const payment = () => store.getState().paymentReducer
  return { ...network, store, payment }
}

const points: Discount = { type: 'point', point: 4, title: '4 points', amount: 1000 }
const coupon: Discount = { type: 'coupon', couponId: 'c', title: 'HEMAT', amount: 5000 }

test('A coupon is applied with its terms, and one that is refused takes no other discount away', async () => {
  const { store, nextCall, payment } = openBid()
  const lookFor = async (code: string, reply?: object) => {
    const looking = store.dispatch(requestCoupon(code))
    const call = await nextCall(`getByCode/${code.trim()}`)
    expect(payment().isLoading).toBe(true)
    if (reply) call.answer(reply)
    else call.drop()
    const result = await looking
    expect(payment().isLoading).toBe(false)
    return result
  }
  expect(await lookFor(' HEMAT ', { data: [{ _id: 'c' }], amount: 5000 })).toMatchObject({ status: 'success' })
  const applied = { ...coupon, disableCC: false, noDeposit: false }
  expect(payment().discount).toEqual(applied)

  expect(await lookFor('HEMTA', { data: [], reason: '' })).toEqual({
    status: 'failed',
    reason: "Coupon doesn't exists",
  })
  expect(await lookFor('HEMAT')).toMatchObject({ status: 'failed', errorCode: 'noAnswer' })
  expect(payment().discount).toEqual(applied)

  expect(await lookFor('HEMAT', { reason: 'For monthly stays only' })).toMatchObject({
    reason: 'For monthly stays only',
  })
  expect(payment().discount).toBeUndefined()
})

test('Points that were chosen while a coupon was looked for stay', async () => {
  const { store, nextCall, payment } = openBid()
  const looking = store.dispatch(requestCoupon('HEMAT'))
  const call = await nextCall('getByCode/HEMAT')
  store.dispatch(setDiscount(points))
  call.answer({ data: [{ _id: 'c' }], amount: 5000 })
  await looking
  expect(payment().discount).toEqual(points)
})

test('A promotion of a card takes the place of another promotion alone, and goes with the card', async () => {
  const { store, nextCall, payment } = openBid()
  const check = async (data: object, card = new AbortController(), isLeft = false) => {
    const checking = store.dispatch(checkCCPromo({ bin: '521111' }, card.signal))
    const call = await nextCall('ccPromos')
    if (isLeft) card.abort()
    call.answer({ status: 'success', data })
    return checking
  }
  const promo = { _id: 'promo', amount: 50_000 }
  expect(await check(promo)).toBe(true)
  expect(payment().discount).toMatchObject({ isCCPromo: true, ccPromoId: 'promo', title: 'Credit Card Promo' })
  expect(await check({}, undefined, true)).toBe(false)
  expect(payment().discount).toBeDefined()
  expect(await check({})).toBe(false)
  expect(payment().discount).toBeUndefined()

  store.dispatch(setDiscount(coupon))
  expect(await check(promo)).toBe(true)
  expect(await check({})).toBe(false)
  expect(payment().discount).toEqual(coupon)
})

test('The contract names the guest, and is kept for its own bid alone', async () => {
  const { store, nextCall, calls, payment } = openBid()
  const guest = { guestName: 'Budi', guestAddress: 'Jl. A', guestID: '1', guestEmail: 'budi@example.com' }
  const write = () => store.dispatch(requestMonthlyContract(guest))

  const refused = write()
  ;(await nextCall('bids/addGuestInfo/bid')).answer({ status: 'failed' })
  expect([await refused, calls.length, payment().isLoadingContract]).toEqual([undefined, 0, false])

  const written = write()
  ;(await nextCall('bids/addGuestInfo/bid')).answer({ status: 'success' })
  ;(await nextCall('monthlyContractPDF/860001')).answer({ status: 'success', pdf: 'https://files/contract.pdf' })
  expect(await written).toBe('https://files/contract.pdf')
  expect(payment().monthlyContract).toBe('https://files/contract.pdf')

  const late = write()
  ;(await nextCall('bids/addGuestInfo/bid')).answer({ status: 'success' })
  store.dispatch(setOfferData({ data: { _id: 'other' }, bidStatus: 'approved' }))
  ;(await nextCall('monthlyContractPDF/860001')).answer({ status: 'success', pdf: 'https://files/contract.pdf' })
  expect(await late).toBeUndefined()
  expect(payment()).toMatchObject({ monthlyContract: undefined, isLoadingContract: false })
})
