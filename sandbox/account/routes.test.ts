/** @jest-environment node */
import environment from '../../environment.json'
import { accessToken } from '../core/sessions'
import { ask, useSandbox } from '../core/testing'

useSandbox()

const logIn = async (email: string, password: string) =>
  (await ask('POST', 'api/users/login', { email, password })).body

test('The fifth wrong password locks an account, and then the right one is refused as well', async () => {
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

test('Users can add a home to their wishlist and remove it, and nobody else can read the list', async () => {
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

test('A new account gets a coupon, and a deleted one can neither sign in nor sign up again', async () => {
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

test('Google, Facebook and Apple create an account at the first sign-in', async () => {
  const token = accessToken('nadia')
  const first = await ask('POST', 'api/users/fbLogin', { key: API_KEY, access_token: token })
  expect(first.body).toMatchObject({ create: true, data: { name: 'Nadia', phone: '', isPasswordExists: false } })
  const second = await ask('POST', 'api/users/login', { jwtToken: token, rememberMe: true })
  expect(second.body).toMatchObject({ status: 'success', data: { name: 'Nadia' } })
  expect(second.body).not.toHaveProperty('create')

  // New users get a coupon, unless they sign up with Google.
  expect(first.body).toHaveProperty('coupon')
  const other = await ask('POST', 'api/users/login', { jwtToken: accessToken('oki'), rememberMe: true })
  expect(other.body).toMatchObject({ create: true, data: { name: 'Oki' } })
  expect(other.body).not.toHaveProperty('coupon')

  const path = `second/login?key=${environment.GOLANG_API_KEY}`
  const third = await ask('POST', path, { userAgent: 'rumoraandroid' }, { authorization: `Bearer ${token}` })
  expect(third.body).toMatchObject({ status: 'success', data: { name: 'Nadia' } })
})

test('A phone number is saved once its code is confirmed, and users get four codes a day', async () => {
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
