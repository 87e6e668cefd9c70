export interface Point {
  longitude: number
  latitude: number
}

/** Where something lies; nothing unless both are numbers. */
export function readPoint(coordinates: unknown): Point | undefined {
  const [longitude, latitude] = Array.isArray(coordinates) ? (coordinates as unknown[]) : []
  return typeof longitude === 'number' && typeof latitude === 'number' ? { longitude, latitude } : undefined
}
