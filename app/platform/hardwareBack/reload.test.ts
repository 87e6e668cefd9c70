/** @jest-environment jsdom */

const pause = () => new Promise(resolve => setTimeout(resolve, 10))

test('a reload under an open sheet leaves nothing to go back through', async () => {
  history.pushState({ id: 'results' }, '', '/results')
  history.pushState({ id: 'results', handlers: 1 }, '', '/results?instant=true')
  jest.requireActual('./index.web')
  while ((history.state as { handlers?: number }).handlers || !location.search) await pause()
  expect([history.length, location.search]).toEqual([3, '?instant=true'])
})
