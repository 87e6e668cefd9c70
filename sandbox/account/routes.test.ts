/** @jest-environment node */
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
