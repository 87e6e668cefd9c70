/** @jest-environment jsdom */
import { device } from './index.web'

test('a new browser gets one id, however many ask for it at once', async () => {
  const [first, second] = await Promise.all([device.getUniqueId(), device.getUniqueId()])
  expect(second).toBe(first)
})
