import { guestLanguage } from '../core/language'
import type { PictureKind } from '../pictures/draw'
import { photoOf } from '../pictures/photo'
import { cityLabel, placeLabel, type Place } from '../search/records'
import { priceInDeal } from './coupons'
import type { Facility } from './facilities'
import { activeProperties } from './records'
import { fromPrice } from './rules'
import type { Property, StayType } from './types'

/** The kind of building that the photos show, for each type of property. */
const buildings = {
  apartment: 'tower',
  room: 'tower',
  house: 'house',
  guesthouse: 'house',
  villa: 'villa',
  hotel: 'hotel',
  hostel: 'hotel',
}

const roomViews: PictureKind[] = ['living', 'bedroom', 'kitchen', 'bathroom', 'pool']

/** Returns the photos of a property for rent or for sale. */
export function photosOf(
  { genId, propertyType, pictures }: Pick<Property, 'genId' | 'propertyType' | 'pictures'>,
  origin: string,
) {
  const building = buildings[propertyType]
  const views = building === 'tower' ? roomViews : ['facade' as const, ...roomViews]
  return Array.from({ length: pictures }, (_, index) =>
    photoOf(origin, views[index % views.length] ?? 'living', `${building}-${genId}/${index + 1}`),
  )
}

/** Returns the badges of a property, or none if its promotion is not for this type of stay. */
export const badgesFor = ({ promoHotel, rooms }: Property, stay?: StayType) =>
  !stay || rooms.every(({ promotion }) => !promotion || promotion.stays.includes(stay)) ? promoHotel : []

/** Returns the fields with the price for each type of stay. */
export const displayPrices = (priceFor: (stay: StayType) => number) => ({
  displayPrice: priceFor('daily'),
  displayMonthlyPrice: priceFor('monthly'),
  displayYearlyPrice: priceFor('yearly'),
})

/**
 * Returns a property as lists show it, with its prices after the current deals. `stay` is only set for lists with a
 * single type of stay.
 */
export function propertyReply(property: Property, origin: string, stay?: StayType) {
  const images = photosOf(property, origin)
  const prices = displayPrices(stay => priceInDeal(property, stay, fromPrice(property.rooms, stay)))
  return {
    _id: property._id,
    genId: property.genId,
    name: property.name,
    urlName: property.urlName,
    city: cityLabel(property.city),
    area: placeLabel(property.area),
    building: property.building && placeLabel(property.building),
    propertyType: property.propertyType,
    propertyManagementType: property.propertyManagementType,
    sellType: property.sellType,
    displayUnitType: property.unitType,
    rating: property.rating,
    badge: property.badge,
    promoHotel: badgesFor(property, stay),
    propertyTheme: property.propertyTheme,
    profilePicture: images[0],
    images,
    ...prices,
    displayPriceActive: prices.displayPrice > 0,
    displayMonthlyPriceActive: prices.displayMonthlyPrice > 0,
    displayYearlyPriceActive: prices.displayYearlyPrice > 0,
    ...property.gaps,
  }
}

/** Returns a facility for the app's filters, which expect the name in one language only. */
export const facilityChoice = (facility: Facility, origin: string) => ({
  ...facilityReply(facility, origin),
  name: guestLanguage() === 'id' ? facility.nameInIndonesian : facility.name,
})

export const facilityReply = ({ _id, name, nameInIndonesian, priority, favorite, gaps }: Facility, origin: string) => ({
  _id,
  name: { en: name, id: nameInIndonesian },
  priority,
  favorite,
  image: photoOf(origin, 'icon', name),
  ...gaps,
})

/** Returns a building with the lowest prices of the homes in it. */
export function buildingReply({ _id, genId, name, urlName, area, gaps }: Place, origin: string) {
  const homes = activeProperties().filter(({ building }) => building === _id)
  const rooms = homes.flatMap(home => home.rooms)
  return {
    _id,
    genId,
    name,
    urlName,
    profilePicture: photoOf(origin, 'facade', `tower-${urlName}`),
    area: area && placeLabel(area),
    dailyPrice: fromPrice(rooms, 'daily'),
    monthlyPrice: fromPrice(rooms, 'monthly'),
    yearlyPrice: fromPrice(rooms, 'yearly'),
    totalUnits: rooms.reduce((sum, { units }) => sum + units, 0),
    count: homes.length,
    ...gaps,
  }
}
