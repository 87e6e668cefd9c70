/** @jest-environment node */
import { requestAddOn, setAddOn } from '@/checkout/bid/addOnActions'
import { sendOffer } from '@/checkout/bid/offerActions'
import { Veritrans } from '@/checkout/cardGateway'
import { requestCheckout } from '@/checkout/checkoutActions'
import { requestMonthlyContract } from '@/checkout/guest/contractActions'
import { requestPaymentTypes } from '@/checkout/methodActions'
import { requestCoupon } from '@/checkout/methods/discountActions'
import { getPaymentTypes } from '@/checkout/methods/groupMethods'
import { requestBidForBookNow } from '@/checkout/order/readBid'
import { confirmPayment } from '@/checkout/pay/transfers/transferActions'
import { getAddOn, getOffer } from '@/checkout/selectors'
import type { GuestInfo } from '@/checkout/types'
import { guestInfoSet } from '@/checkout/updates'
import type { Result } from '@/core/http/result'
import { addMonths } from '@/core/time/day'
import {
  fetchAccommodationRooms,
  renewCoupon,
  requestUnitCoupon,
  setSelectedAddOns,
  updateAccommodationRoomDetail,
} from '@/property/actions'
import { propertyLoad } from '@/property/loads'
import { getAccommodationRoomDetail, getAccommodationRooms } from '@/property/selectors'
import type { PropertyData } from '@/property/types'
import { doUpdateSearch } from '@/search/actions'
import { signIn } from '@/testing'

import type { StayDurationType } from '../../app/core/constants'
import { users } from '../account/records'
import { userReply } from '../account/replies'
import { day } from '../core/clock'
import { findOne } from '../core/collection'
import { startSession } from '../core/sessions'
import { ask, connectApp, useSandbox } from '../core/testing'
import { propertyPage } from '../property/pageReply'
import { propertyCalled } from '../property/records'
import { book } from '../stays/changes'
import { orderWith } from '../stays/records'

useSandbox()

beforeEach(connectApp)

const sent = <Record>(record: unknown) => JSON.parse(JSON.stringify(record)) as Record

/** Signs in and chooses the first room of a home. Returns the app's store. */
async function chooseRoom(unit: string, stayDurationType: StayDurationType, checkOutDate: string, genId = 'ayu') {
  const user = findOne(users, { genId })
  const store = signIn(undefined, sent(userReply(user, startSession(genId).key)))
  const accommodationData = sent<PropertyData>(propertyPage(propertyCalled(unit), ''))
  store.dispatch(propertyLoad.success({ accommodationData }))
  store.dispatch(doUpdateSearch({ checkInDate: day(40), checkOutDate, stayDurationType, numberOfGuests: 1 }))
  await store.dispatch(fetchAccommodationRooms(false))
  const [room] = getAccommodationRooms(store.getState())
  if (!room) throw new Error(`${unit} has no room`)
  store.dispatch(updateAccommodationRoomDetail(room))
  return store
}

/** All answers of the guest form, so that the sandbox has to know each of them. */
const guestInfo: GuestInfo = {
  name: 'Ayu Lestari',
  email: 'ayu@example.com',
  dialCode: '+62',
  phone: '628125550001',
  address: 'Jl. Melati 3',
  idNumber: '3174',
  country: { id: 'ID' },
  expediaBedId: '',
  roomSmokingStatus: '',
  guestCITime: '15:00',
  guestName: 'Ayu',
  guestEmail: 'ayu@example.com',
  guestIdNumber: '3174',
  guestAddress: 'Jl. Melati 3',
  guestDialCode: '+62',
  guestPhone: '628125550001',
  accessParking: 'Yes',
  loadingItems: 'Yes',
  amountItems: '2',
  saveAccountDetails: false,
}

function dataOf<Data>(result: Result<Data> | { status: 'elsewhere' }): Data {
  if (result.status !== 'success') throw new Error(JSON.stringify(result))
  return result.data
}

test('A bank transfer for two nights with a service and a coupon has the total that the app shows', async () => {
  const store = await chooseRoom('SRI08D', 'daily', day(42))
  const offer = () => getOffer(store.getState()).offer
  await store.dispatch(requestAddOn())
  const services = getAddOn(store.getState())
  const cleaning = services.find(({ item }) => item?.name === 'Cleaning')
  const linen = services.find(({ item }) => item?.name?.startsWith('Linen'))
  store.dispatch(setSelectedAddOns([{ _id: cleaning?._id ?? '', price: 200_000 }]))

  expect(await store.dispatch(sendOffer())).toMatchObject({ data: { bidStatus: 'approved' } })
  const withCleaning = offer()?.total ?? 0
  await store.dispatch(setAddOn([linen?._id ?? '']))
  expect(offer()?.total).toBe(withCleaning + 100_000)

  store.dispatch(guestInfoSet({ guestInfo }))
  const beforeCoupon = offer()?.total ?? 0
  expect(await store.dispatch(requestCoupon('hemat50'))).toMatchObject({ status: 'success' })
  expect(offer()?.total).toBe(beforeCoupon - 50_000)

  await store.dispatch(requestPaymentTypes({ section: 'booking', bidId: offer()?.id }))
  const [transfer] = getPaymentTypes(store.getState())['Bank Transfer'] ?? []
  const bank = transfer?.providers?.find(({ type }) => type === 'bank_transfer')?._id ?? ''
  await store.dispatch(requestBidForBookNow(offer()?.genId ?? '', true))
  const { payment, _id: genId = '' } = dataOf(
    await store.dispatch(requestCheckout({ paymentType: 'bank_transfer', bank })),
  )
  // The last three digits identify the bank transfer, and are not part of the price.
  expect(Math.floor((payment?.amount ?? 0) / 1000) * 1000).toBe(offer()?.total)

  const account = { bankSource: 'bca', accountName: 'Ayu', accountNumber: '1', amount: String(payment?.amount) }
  const report = confirmPayment(offer()?.genId ?? '', { genId, bank, ...account })
  expect(await store.dispatch(report)).toMatchObject({ status: 'success' })
})

test('A new guest saves on the first booking without entering a code, and not on the next one', async () => {
  const store = await chooseRoom('KEN03B', 'daily', day(42), 'dewi')
  const room = () => getAccommodationRoomDetail(store.getState())
  await store.dispatch(renewCoupon())
  expect(room()).toMatchObject({ totalWithoutCoupon: 1_600_000, total: 1_100_000 })

  await store.dispatch(sendOffer())
  const { genId = '' } = getOffer(store.getState()).offer ?? {}
  expect(await store.dispatch(requestCoupon(room()?.publicCoupon?.title ?? ''))).toMatchObject({ status: 'success' })
  expect(getOffer(store.getState()).offer?.totalWithoutDeposit).toBe(1_100_000)

  book(orderWith(genId))
  const refused = await store.dispatch(requestUnitCoupon('tamubaru'))
  expect(refused).toMatchObject({ reason: 'This coupon is for your first booking only' })
  await store.dispatch(renewCoupon())
  expect(room()?.total).toBe(1_600_000)
})

test('A new guest gets the coupon of a deal if it saves more', async () => {
  const store = await chooseRoom('KEN15D', 'monthly', addMonths(day(40), 1), 'dewi')
  await store.dispatch(renewCoupon())
  expect(getAccommodationRoomDetail(store.getState())?.publicCoupon?.title).toBe('BULAN1JT')
})

test('A guest can offer a lower price for a night, and a coupon for a free night takes off that price', async () => {
  const store = await chooseRoom('SRI12C', 'daily', day(43))
  const room = () => getAccommodationRoomDetail(store.getState())
  expect(room()).toMatchObject({ minPrice: 400_000, priceAfterCoupon: 500_000 })
  expect(await store.dispatch(requestUnitCoupon('bonusmalam'))).toMatchObject({ status: 'success' })
  expect(room()?.total).toBe(1_000_000)

  expect(await store.dispatch(sendOffer(450_000))).toMatchObject({ data: { bidStatus: 'wait' } })
  const offer = () => getOffer(store.getState()).offer
  expect(offer()?.subTotal).toBe(1_350_000)
  expect(await store.dispatch(requestCoupon('bonusmalam'))).toMatchObject({ status: 'success' })
  expect(offer()?.totalWithoutDeposit).toBe(900_000)
})

test('A monthly stay has a contract, and a card payment for it has a fee', async () => {
  const store = await chooseRoom('SRI09A', 'monthly', addMonths(day(40), 1))
  await store.dispatch(sendOffer())
  store.dispatch(guestInfoSet({ guestInfo }))
  const guest = { guestName: 'Ayu', guestAddress: 'Jl. A', guestID: '1', guestEmail: 'ayu@example.com' }
  expect(await store.dispatch(requestMonthlyContract(guest))).toMatch(/contract-.*\.pdf$/)

  const { orderId = '' } = getOffer(store.getState()).offer ?? {}
  const transData = {
    payment_type: 'credit_card',
    credit_card: { token_id: 't' },
    transaction_details: { order_id: orderId, gross_amount: '5154639' },
  }
  const result = await store.dispatch(requestCheckout({ paymentType: 'credit_card', bank: 'b', transData }))
  expect(dataOf(result).payment?.status).toBe('pending')
})

test('An order can only be paid under a new id after a refusal', async () => {
  const store = await chooseRoom('SRI05B', 'daily', day(42))
  await store.dispatch(sendOffer())
  store.dispatch(guestInfoSet({ guestInfo }))
  const { total } = getOffer(store.getState()).offer ?? {}
  const payAs = (order_id: string) => {
    const transData = { payment_type: 'ovo', transaction_details: { order_id, gross_amount: String(total) } }
    return store.dispatch(requestCheckout({ paymentType: 'ovo', phone: '1', transData }))
  }
  await ask('POST', '__sandbox/faults', { path: 'payments/checkoutPayment', refuse: 'Not today', times: 1 })
  expect(await payAs('1')).toMatchObject({ reason: 'Not today' })
  expect(await payAs('1R1')).toMatchObject({ status: 'success' })
  expect(await payAs('1R2')).toMatchObject({ reason: '1R2 is already being paid as 1R1' })
})

test('A card is saved once it has paid, and some cards are always refused', async () => {
  const store = await chooseRoom('SRI05B', 'daily', day(42))
  await store.dispatch(sendOffer())
  store.dispatch(guestInfoSet({ guestInfo }))
  const { orderId = '', totalWithoutDeposit, genId = '' } = getOffer(store.getState()).offer ?? {}

  const payBy = async (card_number: string) => {
    const credit_card = await Veritrans.getToken({ card_number })
    if (!credit_card?.token_id) return undefined
    const transaction_details = { order_id: orderId, gross_amount: String(totalWithoutDeposit) }
    const transData = { payment_type: 'credit_card', credit_card, transaction_details }
    const card = { paymentType: 'credit_card', bank: 'b', saveCC: 1, xenditToken: 'deposits' }
    const { payment } = dataOf(await store.dispatch(requestCheckout({ ...card, transData })))
    const transactionId = payment?.paymentData?.transaction_id ?? ''
    await ask('POST', `pay/card/${transactionId}`, {})
    return (await Veritrans.checkStatus(transactionId))?.channel_response_code
  }
  expect(await payBy('4000 0000 0000 0002')).toBeUndefined()
  expect(await payBy('4911 1111 1111 1113')).toBe('05')
  expect(await payBy('4411 1111 1111 1118')).toBe('503')
  expect(await payBy('4811 1111 1111 1114')).toBe('00')
  const ayu = findOne(users, { genId: 'ayu' })
  expect(ayu.ccInfo).toBeUndefined()
  for (let look = 0; look < 2; look++) await store.dispatch(requestBidForBookNow(genId))
  expect(ayu.ccInfo).toMatchObject({ maskedCC: '481111XXXXXX1114', xenditToken: 'deposits' })
})
