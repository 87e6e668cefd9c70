import { users } from '../account/records'
import { orders } from '../bookings/records'
import { clock } from '../core/clock'
import { buildWorld } from '../core/collection'
import { properties } from './records'

test('Every reset to the same time brings the same records, whatever has happened to them', async () => {
  const resetTo = (time: string) => {
    clock.set(Date.parse(time), false)
    buildWorld()
    return JSON.stringify({ users, properties, orders })
  }
  const world = resetTo('2027-06-01T10:00+07:00')
  users.pop()
  Object.assign(properties[0] ?? {}, { rooms: [] })
  await new Promise(resolve => setTimeout(resolve, 5))
  expect(resetTo('2027-06-01T10:00+07:00') === world).toBe(true)
})
