import { day } from '../core/clock'
import { placeCalled, places, type Place } from '../search/records'
import { facilityId, unitFacilities } from './facilities'
import { propertyIn } from './sample'
import type { Property, Room } from './types'

const southOfJakarta = ['kuningan', 'kemang', 'senopati', 'tebet', 'pancoran', 'fatmawati']
const restOfJakarta = ['tanah-abang', 'kemayoran', 'grogol', 'kebon-jeruk', 'kelapa-gading']

/** Many more, of which each follows from its number alone. */
export const generatedProperties = (): Property[] => [
  ...numbered('JKT', 1, 40, southOfJakarta, particularInJakarta),
  ...numbered('JKT', 41, 60, restOfJakarta, particularInJakarta),
  ...numbered('BDG', 1, 8, ['dago', 'ciumbuleuit']),
  ...numbered('SBY', 1, 7, ['gubeng', 'wonokromo']),
  ...numbered('TNG', 1, 3, ['serpong']),
  ...numbered('BKS', 1, 2, ['jatiwaringin']),
  ...numbered('BAL', 3, 14, ['ubud', 'seminyak', 'sanur'], () => ({ propertyType: 'villa' })),
]

type Particular = Partial<Omit<Property, 'rooms'>> & { room?: Partial<Room> }

function particularInJakarta(n: number): Particular {
  const themed = (name: string, font: NonNullable<Property['propertyTheme']>['font']): Particular => ({
    propertyTheme: { name, font },
    promotions: ['didivaz'],
  })
  const particulars: Record<number, Particular> = {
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
  return n % 12 === 0 ? { room: { freeFrom: day(14) } } : (particulars[n] ?? {})
}

/** The areas take turns. */
function numbered(prefix: string, from: number, to: number, areas: string[], particular?: (n: number) => Particular) {
  const numbers = Array.from({ length: to - from + 1 }, (_, index) => from + index)
  return numbers.map((n, index) => home(prefix, n, placeCalled(areas[index % areas.length] ?? ''), particular?.(n)))
}

function home(prefix: string, n: number, area: Place, { room, ...particular }: Particular = {}): Property {
  const isUnfurnished = n % 5 === 0
  const building = places.find(({ category, area: around }) => category === 'Building' && around === area._id)
  const where = isUnfurnished ? area : (building ?? area)
  const { propertyType = isUnfurnished ? 'house' : 'apartment' } = particular
  const night = (250 + 25 * ((7 * n) % 40)) * 1000
  return propertyIn(where.urlName, `${prefix}${String(n).padStart(2, '0')}`, {
    name: where === area ? `${propertyType === 'villa' ? 'Villa' : 'Rumah'} ${area.name} ${n}` : `${where.name} ${n}`,
    propertyType,
    propertyManagementType: n % 3 === 0 ? 'RTR' : 'RPM',
    sellType: isUnfurnished ? 'Unfurnished' : 'Full Furnished',
    rating: n % 4 === 0 ? 0 : (35 + (n % 15)) / 10,
    unitType: n % 4,
    facilities: isUnfurnished
      ? []
      : unitFacilities.filter((_, index) => index < 5 || (n + index) % 3 === 0).map(facilityId),
    ...particular,
    rooms: [{ night, month: 10 * night, year: 110 * night, ...room }],
  })
}
