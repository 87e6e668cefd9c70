import { photoOf } from '../pictures/photo'
import { facilities } from '../property/facilities'
import { facilityChoice, photosOf } from '../property/replies'
import { translated } from '../property/translation'
import { distanceBetween } from '../search/destination'
import { placeLabel, placeWithId, type Position } from '../search/records'
import type { SaleProperty } from './records'

/** Returns a home for sale with the few fields that short lists show. */
export function saleReply(property: SaleProperty, origin: string) {
  const { _id, genId, name, urlName, propertyType, furnished, city, area, displayPrice, fixedPrice } = property
  return {
    _id,
    genId,
    name,
    urlName,
    propertyType,
    furnished,
    city: placeLabel(city),
    area: placeLabel(area),
    profilePicture: photosOf(property, origin)[0],
    displayPrice,
    fixedPrice,
    ...property.gaps,
  }
}

/** Returns a home for sale as a search result, with its distance from `point`. */
export function saleHitReply(property: SaleProperty, origin: string, point?: Position) {
  const { status, bedroom, bathroom, propertySize, building, facilities, floor, tower, coordinates } = property
  return {
    status,
    bedroom,
    bathroom,
    propertySize,
    facilities,
    additionalAreas: [],
    building: building === undefined ? null : placeLabel(building),
    images: photosOf(property, origin).map(({ _id, c_url }) => ({ _id, c_url })),
    floor,
    tower,
    loc: coordinates && { coordinates },
    distance: point && coordinates && distanceBetween(point, coordinates),
    ...saleReply(property, origin),
  }
}

/** Returns a home for sale with everything that its page shows. */
export function saleDetailReply(property: SaleProperty, origin: string) {
  const [profilePicture, ...galleries] = photosOf(property, origin).map(({ c_largeUrl }) => ({ c_largeUrl }))
  const { coordinates: [longitude, latitude] = [] } = property
  const named = (ids: string[] = []) =>
    facilities.filter(({ _id }) => ids.includes(_id)).map(facility => facilityChoice(facility, origin))
  const building = property.building === undefined ? undefined : placeWithId(property.building)
  return {
    ...saleReply(property, origin),
    hotelId: property.hotelId,
    status: property.status,
    city: { name: placeWithId(property.city).name },
    bedroom: property.bedroom,
    bathroom: property.bathroom,
    propertySize: property.propertySize,
    landSize: property.landSize,
    floorAmount: property.floorAmount,
    electricalPower: property.electricalPower,
    propertyOrientation: property.propertyOrientation,
    certification: property.certification,
    marketType: property.marketType,
    tower: property.tower,
    floor: property.floor,
    building: building && { name: building.name, facilities: named(building.facilities) },
    facilities: named(property.facilities),
    furnitures: property.furnitures.map(name => ({ name: translated(name) })),
    profilePicture,
    galleries,
    videoLink: property.videoUrl ? origin + property.videoUrl : '',
    developerLogo: property.developerLogo ? photoOf(origin, 'icon', 'developer').c_smallUrl : '',
    latitude,
    longitude,
  }
}
