import type { MapPosition, MapRegion } from './types'

/** The width of the world map at zoom level 0, in pixels. Each further level doubles it. */
const WORLD = 256
const MIN_ZOOM = 1
const MAX_ZOOM = 20

export interface MapSize {
  width: number
  height: number
}

/** Returns the highest zoom level at which the whole region fits into the map. */
export function zoomFor({ latitude, latitudeDelta, longitudeDelta }: MapRegion, { width, height }: MapSize): number {
  const degreesAcross = Math.min(width / longitudeDelta, (height / latitudeDelta) * Math.cos(radiansOf(latitude)))
  return Math.max(MIN_ZOOM, Math.min(MAX_ZOOM, Math.floor(Math.log2((degreesAcross * 360) / WORLD))))
}

/** Returns the distance of a place from the centre of the map, in pixels to the right and down. */
export function offsetOf(place: MapPosition, middle: MapPosition, zoom: number) {
  const world = WORLD * 2 ** zoom
  return {
    x: ((place.longitude - middle.longitude) / 360) * world,
    y: (northOf(middle.latitude) - northOf(place.latitude)) * world,
  }
}

/** The distance from the equator in the Mercator projection, as a fraction of the world map's height. */
const northOf = (latitude: number) => Math.log(Math.tan(Math.PI / 4 + radiansOf(latitude) / 2)) / (2 * Math.PI)

const radiansOf = (degrees: number) => (degrees * Math.PI) / 180
