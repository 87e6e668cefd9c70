import { offsetOf, zoomFor } from './project'

test.each([
  { latitude: -6.2, longitude: 106.8, latitudeDelta: 0.0025, longitudeDelta: 0.0025 },
  { latitude: -8.65, longitude: 115.2, latitudeDelta: 0.4, longitudeDelta: 0.1 },
  { latitude: 1.1, longitude: 104, latitudeDelta: 0.01, longitudeDelta: 0.3 },
])('the zoom is the highest at which the map contains %j', region => {
  const size = { width: 390, height: 200 }
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region
  const corner = { latitude: latitude + latitudeDelta / 2, longitude: longitude + longitudeDelta / 2 }
  const { x, y } = offsetOf(corner, region, zoomFor(region, size))
  const filled = Math.max(x / (size.width / 2), -y / (size.height / 2))
  expect(filled).toBeLessThanOrEqual(1.001)
  expect(filled).toBeGreaterThan(0.499)
})
