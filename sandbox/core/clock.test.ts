/** @jest-environment node */
import { clock, later, MINUTE } from './clock'
import { ask, useSandbox } from './testing'

useSandbox()

const control = (method: string, path: string, body: object) => ask(method, `__sandbox/${path}`, body)
const happened: string[] = []
const note = (name: string) => () => happened.push(`${name} ${clock.text().slice(11)}`)

beforeEach(async () => {
  await control('POST', 'reset', { at: '2027-03-03T10:00', running: false })
  happened.length = 0
})

test('Moving the clock runs the callbacks that are due, in order and each at its own time', async () => {
  later(30 * MINUTE, note('deadline'))
  later(10 * MINUTE, () => {
    note('question')()
    later(5 * MINUTE, note('answer'))
  })
  later(10 * MINUTE, note('second question'))
  later(60 * MINUTE, note('next day'))
  await control('PUT', 'clock', { advance: 9 * MINUTE })
  expect(happened).toEqual([])
  await control('PUT', 'clock', { at: '2027-03-03T10:45' })
  expect(happened).toEqual(['question 10:10', 'second question 10:10', 'answer 10:15', 'deadline 10:30'])
  expect(clock.text()).toBe('2027-03-03T10:45')
})

test('A running clock runs callbacks when they are due, and a reset cancels them', async () => {
  await new Promise<void>(resolve => later(0, resolve))
  await control('PUT', 'clock', { advance: 0, running: true })
  await new Promise<void>(resolve => later(20, resolve))
  later(MINUTE, note('deadline'))
  await control('POST', 'reset', { at: '2027-03-03T10:00' })
  await control('PUT', 'clock', { advance: 2 * MINUTE })
  expect(happened).toEqual([])
})
