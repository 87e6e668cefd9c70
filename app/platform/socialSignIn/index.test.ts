import { signInWith } from './index.web'

const popUp = { closed: false }
const responseFor = (state: string) => ({
  source: popUp as object,
  origin: 'http://localhost:4100',
  data: { token: 'ayu', state },
})
type SignInResponse = ReturnType<typeof responseFor>

/** Signs in with a pop-up that posts a response and is then closed. */
function signIn(change: (response: SignInResponse) => object) {
  jest.useFakeTimers()
  let hear: ((response: object) => void) | undefined
  let page = ''
  Object.assign(globalThis, {
    open: (url: string) => {
      page = url
      return popUp
    },
    addEventListener: (_: string, listener: typeof hear) => (hear = listener),
    removeEventListener: () => (hear = undefined),
  })
  popUp.closed = false
  const identity = signInWith('google')
  const response = responseFor(new URL(page).searchParams.get('state') ?? '')
  hear?.({ ...response, ...change(response) })
  popUp.closed = true
  jest.advanceTimersByTime(1000)
  return identity
}

test('a response with the state of the request signs the user in', async () => {
  await expect(signIn(response => response)).resolves.toMatchObject({ token: 'ayu' })
})

test.each([
  ['a pop-up that is closed without a response', () => ({ data: undefined })],
  ['a response to another request', () => ({ data: { token: 'ayu', state: 'other' } })],
  ['a response from another site', () => ({ origin: 'https://evil.example' })],
  ['a response from another window', () => ({ source: {} })],
])('%s does not sign the user in', async (_, change) => {
  await expect(signIn(change)).resolves.toBeUndefined()
})
