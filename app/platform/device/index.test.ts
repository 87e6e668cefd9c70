/** @jest-environment jsdom */
import { device, modelOf } from './index.web'

test('simultaneous first calls return the same id', async () => {
  const [first, second] = await Promise.all([device.getUniqueId(), device.getUniqueId()])
  expect(second).toBe(first)
})

test.each([
  ['iPhone; CPU iPhone OS 18_5 like Mac OS X', 'iPhone'],
  ['Linux; Android 14; SM-A546E Build/UP1A.231005.007; wv', 'SM-A546E'],
  ['Linux; Android 9; Redmi Note 8 Pro', 'Redmi Note 8 Pro'],
  ['Linux; Android 10; K', undefined],
  ['Android 14; Mobile; rv:139.0', undefined],
  ['Windows NT 10.0; Win64; x64', undefined],
])('the model in a user agent with "%s" is %s', (system, model) => {
  expect(modelOf(`Mozilla/5.0 (${system}) AppleWebKit/537.36 (KHTML, like Gecko)`)).toBe(model)
})
