/** @jest-environment jsdom */
import { onHardwareBack } from './index.web'

const visited: string[] = []
const closed: string[] = []

// As the navigator listens, which shows the page that the browser has gone to.
addEventListener('popstate', () => visited.push(location.pathname))

/** The browser's own button, which goes round what scripts call. It takes jsdom a few turns, however long they last. */
async function pressBack() {
  History.prototype.back.call(history)
  for (let turn = 0; turn < 10; turn++) await new Promise(resolve => setTimeout(resolve, 1))
}

const openPage = (name: string) => history.pushState({ id: name }, '', `/${name}`)

function openSheet(name: string) {
  const remove = onHardwareBack(() => {
    closed.push(name)
    remove()
    return true
  })
  return remove
}

beforeEach(() => {
  visited.length = 0
  closed.length = 0
  openPage('home')
  openPage('results')
})

test('each press closes the newest of what is open, and only the next one leaves the page', async () => {
  openSheet('dates')
  openSheet('duration')
  await pressBack()
  await pressBack()
  expect([closed, visited]).toEqual([['duration', 'dates'], []])
  await pressBack()
  expect(visited).toEqual(['/home'])
})

test('a sheet that closes as a page opens leaves nothing to go back through', async () => {
  openSheet('filter')()
  openPage('property')
  await pressBack()
  await pressBack()
  expect([closed, visited]).toEqual([[], ['/results', '/home']])
})

test('a press that no handler uses up leaves the page', async () => {
  onHardwareBack(() => false)
  await pressBack()
  expect(visited).toEqual(['/home'])
})
