import { report } from '.'

test('neither an event that is no JSON nor a silent service holds up the reports after it', async () => {
  jest.useFakeTimers()
  const sent: unknown[] = []
  const ended = jest.fn()
  globalThis.fetch = (_, init) => {
    const { name } = JSON.parse(init?.body as string) as { name: string }
    sent.push(name)
    init?.signal?.addEventListener('abort', ended)
    return name === 'silent' ? new Promise(() => undefined) : Promise.resolve(new Response())
  }

  report('analytics', 'endless', { amount: 1n })
  report('analytics', 'silent')
  report('analytics', 'last')
  await jest.advanceTimersByTimeAsync(4900)
  expect(sent).toEqual(['silent'])
  await jest.advanceTimersByTimeAsync(200)
  expect(sent).toEqual(['silent', 'last'])
  expect(ended).toHaveBeenCalledTimes(1)
})
