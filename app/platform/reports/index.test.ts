import { report } from '.'

test('an event that cannot be converted to JSON is reported as an error, and a missing response does not block the next report', async () => {
  jest.useFakeTimers()
  const sent: unknown[] = []
  const ended = jest.fn()
  globalThis.fetch = (_, init) => {
    const { name } = JSON.parse(init?.body as string) as { name: string }
    sent.push(name)
    init?.signal?.addEventListener('abort', ended)
    return name === 'silent' ? new Promise(() => undefined) : Promise.resolve(new Response())
  }

  report('analytics', 'view_item', { value: 1n })
  report('analytics', 'silent')
  report('analytics', 'last')
  await jest.advanceTimersByTimeAsync(4900)
  expect(sent).toEqual(['error_view_item', 'silent'])
  await jest.advanceTimersByTimeAsync(200)
  expect(sent).toEqual(['error_view_item', 'silent', 'last'])
  expect(ended).toHaveBeenCalledTimes(1)
})

test('the services of advertisers have a host of their own, which iPhones can block', async () => {
  globalThis.rumoraEnvironment = { SERVICES_URL: 'https://services.example/', TRACKING_URL: 'https://ads.example/' }
  const sent: string[] = []
  globalThis.fetch = url => Promise.resolve(new Response()).finally(() => sent.push(url as string))
  jest.isolateModules(() => {
    const isolated = jest.requireActual<{ report: typeof report }>('.')
    for (const service of ['social', 'engagement', 'attribution'] as const) isolated.report(service, 'opened')
  })
  globalThis.rumoraEnvironment = undefined
  await jest.advanceTimersByTimeAsync(5000)
  expect(sent).toEqual([
    'https://ads.example/events/social',
    'https://services.example/events/engagement',
    'https://ads.example/events/attribution',
  ])
})
