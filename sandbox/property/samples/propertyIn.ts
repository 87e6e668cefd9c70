import { day, startOf } from '../../core/clock'
import { idOf } from '../../core/id'
import { placeCalled, places } from '../../search/records'
import { facilityId, unitFacilities } from '../facilities'
import type { Property, Room } from '../types'
import { textsFor } from './texts'

type Overrides = Partial<Omit<Property, 'rooms'>> & { name: string; rooms: Partial<Room>[] }

/**
 * Creates a property with default values, which `overrides` can replace. `where` is the `urlName` of its building,
 * complex or area.
 */
export function propertyIn(where: string, genId: string, { rooms, name, ...overrides }: Overrides): Property {
  const place = placeCalled(where)
  const area = places.find(({ _id }) => _id === place.area) ?? place
  const { propertyType = 'apartment', propertyManagementType = 'RPM', unitType = 1 } = overrides
  const isFurnished = overrides.sellType !== 'Unfurnished'
  const number = Number(genId.replace(/\D/g, ''))
  const notes = propertyManagementType === 'RPM' && isFurnished ? notesForUnits : {}
  const rents = rooms.map(room => roomIn(genId, unitType, { notes, ...room }))
  const isLetByNight = rents.some(({ night }) => night > 0)
  const property: Property = {
    _id: idOf('properties', genId),
    genId,
    name,
    urlName: name.toLowerCase().replaceAll(' ', '-'),
    status: 'active',
    propertyType,
    propertyManagementType,
    businessModel: '',
    sellType: 'Full Furnished',
    city: place.parent ?? place._id,
    area: area._id,
    building: place.category === 'Building' ? place._id : undefined,
    komplek: place.category === 'Kompleks' ? place._id : undefined,
    address: `Jalan ${area.name} Raya ${number}, ${area.name}`,
    coordinates: place.category === 'Building' ? place.coordinates : beside(place.coordinates, number),
    googleStreetViewUrl: '',
    rating: 0,
    displayUniqueness: [],
    promoHotel: [],
    discountable: true,
    isLegacy: false,
    isCompletedRealtyData: propertyManagementType === 'REALTY',
    activeDate: startOf(day(-300)),
    furnishedByRumora: false,
    ...textsFor(propertyType, name, area.name),
    checkinTime: '15:00',
    checkoutTime: '12:00',
    pictures: 5,
    guestPhotos: 0,
    guestVideos: 0,
    photo360: false,
    unitType,
    ...dimensionsOf(propertyType, unitType),
    electricalPower: 2200,
    prepaidElectricity: false,
    facilities: isFurnished ? unitFacilities.slice(0, 7).map(facilityId) : [],
    inventories: isFurnished ? inventoriesFor(unitType) : [],
    deposit:
      propertyManagementType === 'RPM' && isLetByNight ? { daily: 0, monthly: 0, yearly: 0, auto: true } : undefined,
    addOns: [],
    services: servicesFor(overrides.addOns),
    deals: [],
    promotions: [],
    ...overrides,
    rooms: rents,
  }
  return { ...property, promotions: [...property.promotions, ...promotionsFor(property)] }
}

/** The services during a stay that correspond to the add-ons. Linen comes with cleaning, and modems with internet. */
const servicesOfAddOns: Record<string, string> = { linen: 'cleaning', modem: 'internet' }

const servicesFor = (addOns: string[] = []) => [...new Set(addOns.map(code => servicesOfAddOns[code] ?? code))]

const dealPages = { daily: 'flashsalehrn', monthly: 'flashsalebulan', weekly: 'weeklydeals' }

/** Returns the promotions that list a home because of its prices, its place or its deals. */
function promotionsFor({ city, propertyManagementType, rooms, deals }: Property) {
  const isRunInJakarta = propertyManagementType === 'RPM' && city === placeCalled('jakarta')._id
  return [
    ...(isRunInJakarta && rooms.some(({ month }) => month > 0) ? ['hemat-bulanan'] : []),
    ...(rooms.some(({ year }) => year > 0) ? ['sewa-tahunan'] : []),
    ...deals.map(({ period }) => dealPages[period]),
  ]
}

/** Houses and villas are larger than flats with as many bedrooms. Villas have a bathroom for each bedroom. */
function dimensionsOf(propertyType: Property['propertyType'], unitType: number) {
  const sizes = { house: [36, 54, 80, 120], villa: [60, 95, 150, 220] }[propertyType as string] ?? [24, 36, 56, 88]
  return {
    size: sizes[Math.min(unitType, 3)] ?? 0,
    numberOfBathroom: Math.max(1, propertyType === 'villa' ? unitType : unitType - 1),
  }
}

/** Returns a position about 450 metres away, in a direction that depends on the number. */
const beside = ([longitude, latitude]: Property['coordinates'], number: number): Property['coordinates'] => [
  longitude + 0.004 * Math.cos(number),
  latitude + 0.004 * Math.sin(number),
]

function roomIn(genId: string, unitType: number, overrides: Partial<Room>): Room {
  const { roomName = bedroomsAsWords[unitType] ?? '', month = 0, roomCapacity = Math.max(2, 2 * unitType) } = overrides
  return {
    hotelRoomId: idOf('rooms', `${genId} ${roomName}`),
    roomName,
    beds: [{ qty: Math.max(1, unitType) }],
    units: 1,
    night: 0,
    month,
    year: 0,
    extraDay: Math.round(month / 24_000) * 1000,
    roomCapacity,
    maxCapacity: roomCapacity,
    pricePerPerson: 0,
    multiplyByGuest: false,
    monthlyPlans: [1, 3],
    yearlyPlans: [1, 2, 12],
    fees: [],
    maintenanceFee: 0,
    isAutoGeneratedIPL: false,
    minimumStay: 1,
    monthlyMinimumStay: 1,
    bypassMinimumStay: false,
    notAvailableForCheckInDay: [],
    holidayCharge: false,
    breakfastIncluded: false,
    manualOffer: false,
    minMonthReqShowing: 0,
    notes: {},
    closed: [],
    ...overrides,
  }
}

/** What the price includes in homes that Rumora manages. */
const notesForUnits: Room['notes'] = {
  daily: { en: { include: ['Electricity', 'Water', 'Internet', 'Towels and linen'] } },
  monthly: { en: { include: ['Maintenance fee', 'Internet'], exclude: ['Electricity', 'Water'] } },
  yearly: { en: { include: ['Maintenance fee'], exclude: ['Electricity', 'Water', 'Internet'] } },
}

const bedroomsAsWords = ['Studio', 'One Bedroom', 'Two Bedrooms', 'Three Bedrooms', 'Four Bedrooms']

function inventoriesFor(unitType: number): Property['inventories'] {
  const bedroom = (index: number) => ({
    name: `Bedroom ${index + 1}`,
    furniture: ['Wardrobe', 'Bedside Table', 'Air Conditioner'],
    beds: [{ qty: 1, type: index === 0 ? 'Queen Bed' : 'Single Bed' }],
  })
  return [
    { name: 'Living Room', furniture: ['Sofa', 'Television', 'Coffee Table'], beds: [] },
    { name: 'Kitchen', furniture: ['Refrigerator', 'Stove', 'Dining Table'], beds: [] },
    ...Array.from({ length: Math.max(1, unitType) }, (_, index) => bedroom(index)),
  ]
}
