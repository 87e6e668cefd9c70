/** @jest-environment node */
import environment from '../../environment.json'
import { accessToken } from '../core/sessions'
import { ask, useSandbox } from '../core/testing'

useSandbox()

const logIn = async (email: string, password: string) =>
  (await ask('POST', 'api/users/login', { email, password })).body

test('An account is locked from the fifth wrong password on, also for the right one', async () => {
  for (const attempt of [1, 2, 3, 4]) {
    expect(await logIn('ayu@example.com', 'wrong')).toMatchObject({
      reason: 'Wrong email or password',
      data: { attempt },
    })
  }
  const locked = { reason: 'User is locked. Please use forgot password', data: { attempt: 5 } }
  expect(await logIn('ayu@example.com', 'wrong')).toMatchObject(locked)
  expect(await logIn('ayu@example.com', 'rahasia123')).toMatchObject(locked)
})

test('A heart puts a home on the wishlist and takes it off again, for its owner alone', async () => {
  const { data } = (await logIn(' Budi@example.com ', 'rahasia123')) as { data: { _id: string; key: string } }
  const wishlist = `api/users/wishlist/${data._id}`
  const hearts = async () => (await ask('GET', `${wishlist}?key=${data.key}`)).body as { data: { _id: string }[] }

  const [first] = (await hearts()).data
  await ask('PUT', wishlist, { key: data.key, hotel: first?._id })
  expect(await hearts()).toMatchObject({ data: [] })
  await ask('PUT', wishlist, { key: data.key, hotel: first?._id })
  expect(await hearts()).toMatchObject({ data: [{ genId: 'KEN12A' }] })

  const other = (await logIn('citra@example.com', 'rahasia123')) as { data: { key: string } }
  expect((await ask('GET', `${wishlist}?key=${other.data.key}`)).body).toMatchObject({ reason: 'Wrong key' })
})

const API_KEY = '0123456789abcdef0123456789abcdef'

test('A new account has its coupon; once deleted it lets nobody in again', async () => {
  const signUp = () =>
    ask('POST', 'api/users', {
      key: API_KEY,
      email: 'New@example.com',
      password: 'long enough',
      name: 'New',
      subscribe: '1',
    })
  const { data, coupon } = (await signUp()).body as { data: { _id: string; key: string }; coupon?: object }
  expect(coupon).toBeDefined()

  const remove = (password: string) => ask('POST', `api/users/self/${data._id}`, { key: data.key, password })
  expect((await remove('wrong')).body).toMatchObject({ status: 'failed' })
  expect((await remove('long enough')).body).toMatchObject({ status: 'success' })
  expect((await ask('GET', `api/users/${data._id}?key=${data.key}`)).headers).toMatchObject({ keyexpired: '1' })
  expect(await logIn('new@example.com', 'long enough')).toMatchObject({ status: 'failed' })
  expect((await signUp()).body).toMatchObject({ status: 'failed' })
})

test('Google, Facebook and Apple make an account at the first visit', async () => {
  const token = accessToken('nadia')
  const first = await ask('POST', 'api/users/fbLogin', { key: API_KEY, access_token: token })
  expect(first.body).toMatchObject({ create: true, data: { name: 'Nadia', phone: '', isPasswordExists: false } })
  const second = await ask('POST', 'api/users/login', { jwtToken: token, rememberMe: true })
  expect(second.body).toMatchObject({ status: 'success', data: { name: 'Nadia' } })
  expect(second.body).not.toHaveProperty('create')

  // New users get a coupon, unless they come from Google.
  expect(first.body).toHaveProperty('coupon')
  const other = await ask('POST', 'api/users/login', { jwtToken: accessToken('oki'), rememberMe: true })
  expect(other.body).toMatchObject({ create: true, data: { name: 'Oki' } })
  expect(other.body).not.toHaveProperty('coupon')

  const path = `second/login?key=${environment.GOLANG_API_KEY}`
  const third = await ask('POST', path, { userAgent: 'rumoraandroid' }, { authorization: `Bearer ${token}` })
  expect(third.body).toMatchObject({ status: 'success', data: { name: 'Nadia' } })
})

test('A phone number counts once its code was typed, and a day has four codes', async () => {
  const { data } = (await logIn('dewi@example.com', 'rahasia123')) as { data: { _id: string; key: string } }
  const { key } = data
  const phone = '62812345678'
  const send = () =>
    ask('PUT', 'api/users/requestOTPV2', { key, sendVia: 'wa', phoneNumber: phone, captchaToken: 'solved' })
  const answer = async (otp: string) => (await ask('POST', 'api/users/submitOTP', { key, otp, phone })).body
  for (const status of ['success', 'success', 'success', 'success', 'failed']) {
    expect((await send()).body).toMatchObject({ status })
  }
  expect(await answer('000000')).toMatchObject({ errorCode: 'invalidOTP' })
  await ask('POST', '__sandbox/events', { type: 'otp.expire', user: 'dewi' })
  expect(await answer('123456')).toMatchObject({ errorCode: 'expiredOTP' })
  expect(await answer('123456')).toMatchObject({ status: 'success' })
  expect(await answer('123456')).toMatchObject({ errorCode: 'expiredOTP' })
  expect((await ask('GET', `api/users/${data._id}?key=${key}`)).body).toMatchObject({ data: { phone } })
})
