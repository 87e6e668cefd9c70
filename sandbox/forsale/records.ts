import { collection } from '../core/collection'
import type { Gaps } from '../core/gaps'
import { idOf } from '../core/id'
import { facilityId, unitFacilities } from '../property/facilities'
import { valueIn } from '../property/samples/prices'
import { placeCalled, type Position } from '../search/records'

/** A home for sale. Amounts are in rupiah. */
export interface SaleProperty {
  _id: string
  genId: string
  /** The id of the rental property, if the home is also for rent. */
  hotelId?: string
  name: string
  urlName: string
  status: 'active' | 'new' | 'sold'
  displayPrice: number
  fixedPrice: boolean
  propertyType: 'apartment' | 'house' | 'hotel'
  furnished: 'furnished' | 'semifurnished' | 'unfurnished'
  /** The number of bedrooms. A studio has 0. */
  bedroom: number
  bathroom: number
  /** `propertySize` and `landSize` are in square metres. */
  propertySize: number
  landSize?: number
  floorAmount?: number
  /** In watts. */
  electricalPower: number
  /** `city`, `area` and `building` are ids of places. */
  city: string
  area: string
  building?: string
  tower?: string
  floor?: string
  coordinates?: Position
  propertyOrientation: string
  certification: string
  marketType: string
  /** The ids of facilities. */
  facilities: string[]
  furnitures: string[]
  /** The number of photos. */
  pictures: number
  /** The path of a video of the home or its building. */
  videoUrl?: string
  developerLogo: boolean
  /** Homes with a priority above 0 are recommended. The highest priority comes first. */
  priority: number
  gaps?: Gaps
}

const million = 1_000_000

/** Creates a home for sale with default values. `where` is the `urlName` of a building or area. */
function sale(where: string, genId: string, name: string, overrides: Partial<SaleProperty>): SaleProperty {
  const place = placeCalled(where)
  const isHouse = place.category === 'Area'
  const number = Number(genId.replace(/\D/g, ''))
  const { propertySize = isHouse ? 96 : 54, landSize = isHouse ? 120 : undefined } = overrides
  return {
    _id: idOf('saleProperties', genId),
    genId,
    name,
    urlName: `${name} ${genId}`.toLowerCase().replaceAll(' ', '-'),
    status: 'active',
    displayPrice: valueIn(place, { size: propertySize, land: landSize }, number),
    fixedPrice: false,
    propertyType: isHouse ? 'house' : 'apartment',
    furnished: 'furnished',
    bedroom: 2,
    bathroom: 1,
    propertySize,
    landSize,
    floorAmount: isHouse ? 2 : undefined,
    electricalPower: 2200,
    city: place.parent ?? place._id,
    area: place.area ?? place._id,
    building: isHouse ? undefined : place._id,
    coordinates: place.coordinates,
    propertyOrientation: ['North', 'East', 'South', 'West'][number % 4] ?? '',
    certification: isHouse ? 'SHM' : 'Strata Title',
    marketType: 'Secondary',
    facilities: unitFacilities.slice(1, 6).map(facilityId),
    furnitures: ['Sofa', 'Queen Bed', 'Wardrobe', 'Dining Table'],
    pictures: 5,
    videoUrl: place.videoUrl,
    developerLogo: false,
    priority: 0,
    ...overrides,
  }
}

export const saleProperties = collection<SaleProperty>('saleProperties', () => [
  sale('menara-kenanga', 'JUA01', 'Kenanga 31C', {
    displayPrice: 1250 * million,
    fixedPrice: true,
    hotelId: idOf('properties', 'KEN12A'),
    tower: 'A',
    floor: '31',
    developerLogo: true,
    priority: 2,
  }),
  sale('kebon-jeruk', 'JUA02', 'Rumah Teratai', {
    displayPrice: 0,
    furnished: 'unfurnished',
    furnitures: [],
    videoUrl: '/files/films/house.mp4',
  }),
  sale('sriwijaya-suites', 'JUA10', 'Sriwijaya 21A', {
    displayPrice: 1000 * million,
    tower: 'B',
    floor: '21',
    priority: 1,
  }),
  sale('puri-angsana', 'JUA11', 'Angsana 6F', {
    furnished: 'semifurnished',
    furnitures: ['Wardrobe', 'Kitchen Set'],
    priority: 1,
  }),
  sale('menteng', 'JUA12', 'Rumah Delima', { status: 'new', priority: 1 }),
  sale('menara-bakung', 'JUA13', 'Bakung 9C', { status: 'sold' }),
  sale('wisma-lontar', 'JUA14', 'Lontar 4B', {}),
  sale('taman-flamboyan', 'JUA15', 'Flamboyan 8A', { coordinates: undefined }),
  ...generated(),
])

/** Creates 42 homes for sale: three in Bandung, three in Surabaya, four in Karawang, and the others in Jakarta. */
function generated(): SaleProperty[] {
  const elsewhere = ['dago-asri', 'menara-mirah', 'apartemen-candi']
  const inJakarta = ['menara-kenanga', 'puri-angsana', 'apartemen-matahari', 'menara-kemuning', 'apartemen-sawo']
  return Array.from({ length: 42 }, (_, index) => {
    const n = 21 + index
    const where =
      (index < 10 ? elsewhere[Math.min(2, Math.floor(index / 3))] : inJakarta[index % inJakarta.length]) ?? ''
    const furnished = (['furnished', 'semifurnished', 'unfurnished'] as const)[n % 3] ?? 'furnished'
    return sale(where, `JUA${n}`, `${placeCalled(where).name} ${n}${'ABCDEF'[n % 6]}`, {
      fixedPrice: n % 2 === 0,
      furnished,
      furnitures: furnished === 'unfurnished' ? [] : ['Wardrobe', 'Kitchen Set'],
      bedroom: n % 4,
      propertySize: 24 + 15 * (n % 4),
      floor: String(n),
      tower: n % 4 === 0 ? undefined : 'ABC'[n % 3],
      propertyType: n === 62 ? 'hotel' : 'apartment',
      priority: index < 6 ? 1 : 0,
      gaps: n === 31 ? { area: undefined, fixedPrice: null, profilePicture: null } : undefined,
    })
  })
}

interface MortgageBank {
  bankName: string
  /** The minimum down payment, in per cent of the price. */
  minDPPercentage: number
  /** `value` is the interest rate in per cent per year. */
  interestRates: { value: number; label: string }[]
}

export const mortgageBanks = collection<MortgageBank>(
  'mortgageBanks',
  () => [
    {
      bankName: 'BTN',
      minDPPercentage: 20,
      interestRates: [
        { value: 6, label: '6% fixed for 10 years' },
        { value: 0, label: '0% for the first year' },
      ],
    },
    { bankName: 'BCA', minDPPercentage: 30, interestRates: [{ value: 7.5, label: '7.5% fixed for 5 years' }] },
  ],
  'bankName',
)
