/** @jest-environment jsdom */

const pause = () => new Promise(resolve => setTimeout(resolve, 10))

test('after a reload with an open sheet, the entry of the sheet is removed from the history', async () => {
  history.pushState({ id: 'results' }, '', '/results')
  history.pushState({ id: 'results', handlers: 1 }, '', '/results?instant=true')
  jest.requireActual('./index.web')
  while ((history.state as { handlers?: number }).handlers || !location.search) await pause()
  expect([history.length, location.search]).toEqual([3, '?instant=true'])
})
