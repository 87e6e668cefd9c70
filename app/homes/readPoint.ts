export interface Point {
  longitude: number
  latitude: number
}

/** Reads `[longitude, latitude]`. Returns undefined unless both are numbers. */
export function readPoint(coordinates: unknown): Point | undefined {
  const [longitude, latitude] = Array.isArray(coordinates) ? (coordinates as unknown[]) : []
  return typeof longitude === 'number' && typeof latitude === 'number' ? { longitude, latitude } : undefined
}
