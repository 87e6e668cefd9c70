import { day } from '../../core/clock'
import type { Gaps } from '../../core/gaps'
import { placeCalled, places, type Place } from '../../search/records'
import { facilityId, unitFacilities } from '../facilities'
import type { Property, Room } from '../types'
import { nightIn } from './prices'
import { propertyIn } from './propertyIn'

const southJakarta = ['kuningan', 'kemang', 'senopati', 'tebet', 'pancoran', 'fatmawati']
const restOfJakarta = ['tanah-abang', 'kemayoran', 'grogol', 'kebon-jeruk', 'kelapa-gading']

/** Creates many homes. The number of a home decides what it is like. */
export const generatedProperties = (): Property[] => [
  ...numbered('JKT', 1, 40, southJakarta, overridesInJakarta),
  ...numbered('JKT', 41, 60, restOfJakarta, overridesInJakarta),
  ...numbered('BDG', 1, 8, ['dago', 'ciumbuleuit'], n => (n === 2 ? dealWithoutRating : {})),
  ...numbered('SBY', 1, 7, ['gubeng', 'wonokromo'], n => inSurabaya[n] ?? {}),
  ...numbered('TNG', 1, 3, ['serpong']),
  ...numbered('BKS', 1, 2, ['jatiwaringin']),
  ...numbered('BAL', 3, 14, ['ubud', 'seminyak', 'sanur'], n => ({
    propertyType: 'villa',
    promotions: ['hemat-harian'],
    room: n % 3 === 0 ? { promotion: { type: 'earlybird', discount: 20, stays: ['daily'], to: day(60) } } : {},
  })),
  ...numbered('MDN', 1, 4, ['medan-baru']),
  ...numbered('DPK', 1, 4, ['beji']),
  ...numbered('KRW', 1, 4, ['karawang-barat']),
  ...numbered('MKS', 1, 4, ['panakkukang']),
  ...numbered('SMG', 1, 4, ['candisari']),
  ...numbered('YOG', 1, 4, ['gondokusuman']),
  ...numbered('CMH', 1, 6, ['cimahi-tengah']),
]

type Overrides = Partial<Omit<Property, 'rooms'>> & { room?: Partial<Room> }

function overridesInJakarta(n: number): Overrides {
  const themed = (name: string, font: NonNullable<Property['propertyTheme']>['font']): Overrides => ({
    propertyTheme: { name, font },
    promotions: ['didivaz'],
  })
  const overridesByNumber: Record<number, Overrides> = {
    7: { pictures: 0 },
    8: { pictures: 1 },
    9: { room: { minimumStay: 3, monthlyMinimumStay: 6 } },
    10: { promoHotel: [{ description: 'Influencer Approve', color: 'blue' }] },
    13: themed('Ubud Garden', 'cairo'),
    14: themed('Cherry Blossom', 'caesar-dressing'),
    15: themed('Bali Spa', 'bebas-neue'),
    16: themed('Lombok Breeze', 'do-hyeon'),
    17: themed('Java Coffee', 'cairo'),
  }
  return n % 12 === 0 ? { room: { freeFrom: day(5) } } : (overridesByNumber[n] ?? {})
}

/** The building is not among these gaps, because the card of a deal shows its name. */
const dealWithoutRating: Overrides = { gaps: { rating: null, promoHotel: null } }

/**
 * Special values for homes 2 and 5, which the home tab shows. Home 5 has no gaps, because the home tab needs its
 * photos.
 */
const inSurabaya: Record<number, Overrides> = {
  2: { ...dealWithoutRating, badge: 'RUMORA PREMIUM' },
  5: { gaps: undefined },
}

/** The deals for generated homes. No home has both a monthly and a weekly deal. */
const deals = [
  { period: 'daily', coupon: 'MALAM30', homes: 'JKT26' },
  { period: 'daily', coupon: 'MALAM20', homes: 'JKT22 BDG01 BDG03 BDG06 SBY01 SBY02 SBY03 SBY06' },
  { period: 'monthly', coupon: 'BULAN1JT', homes: 'JKT18 JKT28 JKT52 BDG01 BDG03 BDG07 BDG08 SBY01 SBY02 SBY04 SBY07' },
  { period: 'weekly', coupon: 'PEKAN10', homes: 'JKT34 JKT43 JKT46 BDG02 BDG04 BDG06 SBY03 SBY05 SBY06' },
] as const

const dealsOf = (genId: string) => deals.filter(({ homes }) => homes.split(' ').includes(genId))

/** Creates the homes with the numbers `from` to `to`, spread evenly over the areas. */
function numbered(prefix: string, from: number, to: number, areas: string[], overrides?: (n: number) => Overrides) {
  const numbers = Array.from({ length: to - from + 1 }, (_, index) => from + index)
  return numbers.map((n, index) =>
    generatedHome(prefix, n, placeCalled(areas[index % areas.length] ?? ''), overrides?.(n)),
  )
}

const flowers = [
  'Seroja',
  'Tanjung',
  'Alamanda',
  'Krisan',
  'Azalea',
  'Gardenia',
  'Lili',
  'Aster',
  'Kantil',
  'Kaca Piring',
  'Sedap Malam',
  'Wijaya Kusuma',
]

function generatedHome(prefix: string, n: number, area: Place, { room, ...overrides }: Overrides = {}): Property {
  const isVilla = overrides.propertyType === 'villa'
  // Villas are for holidays, so they are always furnished.
  const isUnfurnished = n % 5 === 0 && !isVilla
  const building = places.find(({ category, area: around }) => category === 'Building' && around === area._id)
  const where = isUnfurnished ? area : (building ?? area)
  const unitType = n % 4
  const floor = 1 + (n % 40)
  const night = nightIn(area, unitType, n)
  const genId = `${prefix}${String(n).padStart(2, '0')}`
  const { gaps = {} } = { gaps: gapsOf[n % 9], ...overrides }
  const isRated = n % 7 !== 4 && !('rating' in gaps)
  return propertyIn(where.urlName, genId, {
    ...(where === building
      ? { name: `${building.name} ${floor}${'ABCDEF'.charAt(n % 6)}`, floor: String(floor) }
      : { name: isVilla ? `Villa ${flowers[n % 12]}` : `Rumah ${flowers[(n / 5) % 12]}` }),
    propertyType: isUnfurnished ? 'house' : 'apartment',
    propertyManagementType: n % 3 === 0 ? 'RTR' : 'RPM',
    sellType: isUnfurnished ? 'Unfurnished' : 'Full Furnished',
    rating: isRated ? (38 + ((7 * n) % 12)) / 10 : 0,
    unitType,
    facilities: isUnfurnished
      ? []
      : unitFacilities.filter((_, index) => index < 5 || (n + index) % 3 === 0).map(facilityId),
    gaps,
    deals: dealsOf(genId).map(({ period, coupon }) => ({ period, coupon })),
    ...overrides,
    rooms: [{ night: isUnfurnished ? 0 : night, month: 10 * night, year: 110 * night, ...room }],
  })
}

/** Two of every nine homes lack some data, so that all lists contain incomplete homes. */
const gapsOf: Record<number, Gaps> = {
  2: {
    building: null,
    displayUniqueness: null,
    minimumStay: null,
    monthlyMinimumStay: null,
    promoHotel: null,
    propertyTheme: null,
    rating: null,
    tripAdvisorRating: null,
  },
  5: { building: undefined, finalPrice: undefined, images: undefined, promoHotel: undefined, rating: undefined },
}
