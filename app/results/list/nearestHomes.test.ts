import { metresBetween, nearestHomes } from './nearestHomes'

const monas = { latitude: -6.1754, longitude: 106.8272 }
const at = (latitude: number, longitude: number) => ({ ...monas, latitude, longitude })
const homeAt = (id: string, latitude: number, longitude: number) => ({
  id,
  position: { coordinate: at(latitude, longitude), title: id, identifier: id },
})

test.each([
  ['the cathedral, in the same city', at(-6.1691, 106.8331), 959],
  ['Bandung, two hours away', at(-6.9218, 107.6071), 119_700],
  ['itself', monas, 0],
])('measures the distance to %s', (_, place, metres) => {
  const measured = metresBetween(monas, place)
  expect(Math.abs(measured - metres)).toBeLessThanOrEqual(metres / 100)
})

test('finds the nearest homes, keeps the order within a building, and leaves out homes without a position', () => {
  const tower = ['12A', '3B', '15D'].map(id => homeAt(id, -6.2, 106.8))
  const others = Array.from({ length: 40 }, (_, index) => homeAt(`far ${index}`, -6.3 - index / 100, 106.8))
  const unknown = { id: 'unknown', position: undefined }
  const nearest = nearestHomes([...others, unknown, ...tower, homeAt('near', -6.176, 106.827)], monas)
  expect(nearest.map(({ id }) => id).slice(0, 5)).toEqual(['near', '12A', '3B', '15D', 'far 0'])
  expect(nearest).toHaveLength(15)
})
