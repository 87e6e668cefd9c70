import { waitFor } from '@testing-library/react-native'

import { ayu, createStore, makeHome, playNetwork, signIn } from '@/testing'

import {
  askQuestion,
  fetchPublicCoupon,
  fetchShareCoupon,
  removePublicCoupon,
  renewCoupon,
  requestUnitCoupon,
} from '../actions'
import { propertyLoad, qnasLoad } from '../loads'
import type { PropertyData } from '../record/records'
import { getPublicCoupon } from '../selectors'

const open = (store = createStore()) => {
  const accommodationData = { ...makeHome('KEN12A'), discountable: true } as PropertyData
  store.dispatch(propertyLoad.success({ accommodationData }))
  return store
}

test('one coupon at a time counts, and only a new one takes its place', async () => {
  const network = playNetwork()
  const store = open()
  const amount = () => getPublicCoupon(store.getState())?.amount

  const offered = store.dispatch(fetchPublicCoupon())
  const coupon = { code: 'HEMAT500', discountType: 'nominal', amount: 500_000 }
  ;(await network.nextCall('getOccupancyCoupon')).answer({ status: 'success', data: coupon })
  await offered
  expect(amount()).toBe(500_000)

  const share = async (reply?: object) => {
    const shared = store.dispatch(fetchShareCoupon())
    const call = await network.nextCall('coupons/share')
    if (reply) call.answer({ status: 'success', data: reply })
    else call.drop()
    await shared
  }
  await share()
  expect(amount()).toBe(500_000)
  await share({ ...coupon, code: 'BAGI100', amount: 100_000 })
  expect(amount()).toBe(500_000)
  await share({ ...coupon, code: 'BAGI600', amount: 600_000 })
  expect(amount()).toBe(600_000)

  const mistyped = store.dispatch(requestUnitCoupon('HEMTA'))
  ;(await network.nextCall('getByCode/HEMTA')).answer({ status: 'failed', data: [], reason: '' })
  expect(await mistyped).toEqual({ status: 'failed', reason: "Coupon doesn't exists" })
  expect(amount()).toBe(600_000)

  const typed = store.dispatch(requestUnitCoupon(' A/B '))
  const reply = { status: 'success', data: [{ ...coupon, amount: 1 }], amount: 300_000 }
  ;(await network.nextCall('getByCode/A%2FB')).answer(reply)
  expect((await typed).status).toBe('success')
  expect(amount()).toBe(300_000)
  await store.dispatch(fetchShareCoupon())
  expect(amount()).toBe(300_000)

  const renewed = store.dispatch(renewCoupon())
  ;(await network.nextCall('getByCode/A%2FB')).answer({ status: 'failed', data: [], reason: 'For months only' })
  expect(await renewed).toBe('For months only')
  ;(await network.nextCall('getOccupancyCoupon')).answer({ status: 'success', data: coupon })
  await waitFor(() => expect(amount()).toBe(500_000))

  store.dispatch(removePublicCoupon())
  expect(getPublicCoupon(store.getState())).toBeNull()
})

test.each([
  ['was lost is not asked twice', [], ['Ayu', 'Budi'], 'success'],
  ['never came, though others ask the same, has failed', ['Budi'], ['Budi', 'Citra'], 'failed'],
  ['never came, though the guest has asked it before, has failed', ['Ayu'], ['Ayu', 'Budi'], 'failed'],
  ['never came, while the earlier questions are unknown, has failed', undefined, ['Ayu'], 'failed'],
])('a question whose answer %s', async (_, before, after, status) => {
  const network = playNetwork()
  const store = open(signIn(undefined, { ...ayu, name: 'Ayu' }))
  const text = 'Is there a pool?'
  const askedBy = (names: string[]) => names.map(name => ({ user: { name }, date: '1 Jan', text }))
  store.dispatch(before ? qnasLoad.success({ qnas: askedBy(before) }) : qnasLoad.failure('Too many guests today'))
  const asking = store.dispatch(askQuestion({ text }))
  ;(await network.nextCall('qnas')).drop()
  ;(await network.nextCall('qnasProperty')).answer({ status: 'success', data: askedBy(after) })
  expect((await asking).status).toBe(status)
})

test('a question that was refused without a reason leaves the words to the form', async () => {
  const network = playNetwork()
  const asking = open(signIn()).dispatch(askQuestion({ text: 'Is there a pool?' }))
  ;(await network.nextCall('qnas')).answer({ status: 'failed' })
  ;(await network.nextCall('qnasProperty')).answer({ status: 'success', data: [] })
  expect(await asking).toMatchObject({ status: 'failed', reason: '' })
})
