import { signInWith } from './index.web'

const popUp = { closed: false }
const answerOf = (state: string) => ({
  source: popUp as object,
  origin: 'http://localhost:4100',
  data: { token: 'ayu', state },
})
type Answer = ReturnType<typeof answerOf>

/** Opens the pop-up, which sends an answer and is closed. */
function signIn(change: (answer: Answer) => object) {
  jest.useFakeTimers()
  let hear: ((answer: object) => void) | undefined
  let page = ''
  Object.assign(globalThis, {
    open: (address: string) => {
      page = address
      return popUp
    },
    addEventListener: (_: string, listener: typeof hear) => (hear = listener),
    removeEventListener: () => (hear = undefined),
  })
  popUp.closed = false
  const identity = signInWith('google')
  const answer = answerOf(new URL(page).searchParams.get('state') ?? '')
  hear?.({ ...answer, ...change(answer) })
  popUp.closed = true
  jest.advanceTimersByTime(1000)
  return identity
}

test('the chosen account comes with the state that was sent', async () => {
  await expect(signIn(answer => answer)).resolves.toMatchObject({ token: 'ayu' })
})

test.each([
  ['a pop-up that is closed without a choice', () => ({ data: undefined })],
  ['an answer to another request', () => ({ data: { token: 'ayu', state: 'other' } })],
  ['an answer from another site', () => ({ origin: 'https://evil.example' })],
  ['an answer from another window', () => ({ source: {} })],
])('%s signs nobody in', async (_, change) => {
  await expect(signIn(change)).resolves.toBeUndefined()
})
