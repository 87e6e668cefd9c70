import type { Property, Room } from '../types'
import { propertyIn } from './propertyIn'

/** A hotel that is booked like any other home, and not like a partner hotel. */
export const hotelDahlia = () =>
  propertyIn('kuningan', 'DAH45', {
    name: 'Hotel Dahlia',
    propertyType: 'hotel',
    propertyManagementType: 'RTR',
    stars: 4.5,
    rating: 4.4,
    tripAdvisorRating: { place_id: '1234567', avgrating: 4.4, reviews: [{ title: 'Close to everything' }] },
    rooms: [
      { roomName: 'Superior', night: 900_000, notAvailableForCheckInDay: [0] },
      { roomName: 'Deluxe', night: 1_100_000, notAvailableForCheckInDay: [0], breakfastIncluded: true },
      { roomName: 'Family Suite', night: 1_600_000, notAvailableForCheckInDay: [0], roomCapacity: 4 },
    ],
  })

export const hotelTeratai = () =>
  partnerHotel('menteng', 'TER01', 'Teratai Inn', {
    rating: 4.1,
    rooms: [
      networkRoom('TER01', 'Standard Room', 950_000, {
        tax: 0,
        strikeThrough: 1_150_000,
        promotions: 'Member price',
        left: 8,
      }),
    ],
  })

export const villaKamboja = () =>
  partnerHotel('ubud', 'BAL01', 'Villa Kamboja', {
    propertyType: 'villa',
    rating: 4.8,
    promotions: ['hemat-harian'],
    rooms: [
      {
        roomCapacity: 4,
        ...networkRoom('BAL01', 'Garden Room', 1_210_000, {
          beds: [
            { description: '1 King Bed', token: 'garden-king' },
            { description: '2 Twin Beds', token: 'garden-twin' },
          ],
          left: 5,
        }),
      },
      networkRoom('BAL01', 'Sea Room', 1_430_000, { fails: 'price_mismatch' }),
      networkRoom('BAL01', 'Old Room', 1_320_000, { fails: 'rooms_unavailable' }),
    ],
  })

export const villaSoka = () =>
  partnerHotel('seminyak', 'BAL02', 'Villa Soka', {
    propertyType: 'villa',
    rating: 4.5,
    promotions: ['hemat-harian'],
    rooms: [networkRoom('BAL02', 'Pool Room', 900_000, {})],
  })

type Overrides = Partial<Omit<Property, 'rooms'>> & { rooms: Partial<Room>[] }

const partnerHotel = (where: string, genId: string, name: string, overrides: Overrides) =>
  propertyIn(where, genId, {
    name,
    propertyType: 'hotel',
    propertyManagementType: 'RTR',
    discountable: false,
    checkinMinimumAge: '18',
    network: {
      id: genId.replace(/\D+/, '8800'),
      propertyFee: 100_000,
      facilities: [
        { en: 'Outdoor pool', id: 'Kolam renang terbuka' },
        { en: '24-hour front desk', id: 'Resepsionis 24 jam' },
        { en: 'Free self parking', id: 'Parkir mandiri gratis' },
        { en: 'Restaurant', id: 'Restoran' },
        { en: 'Airport shuttle', id: 'Antar-jemput bandara' },
        { en: 'Spa services', id: 'Layanan spa' },
        { en: 'Free breakfast', id: 'Sarapan gratis' },
      ],
      about: {
        strategicLocation: {
          en: `${name} is close to shops, restaurants and the beach road.`,
          id: `${name} dekat dengan toko, restoran, dan jalan menuju pantai.`,
        },
        otherAttractions: {
          en: '<p>Art market - 1.2 km<br />Rice fields - 2 km</p><p>Airport - 12 km</p>',
          id: '<p>Pasar seni - 1,2 km<br />Sawah - 2 km</p><p>Bandara - 12 km</p>',
        },
        nearbyRestaurant: {
          en: '<p>Breakfast is served from 7:00 to 10:00.</p>',
          id: '<p>Sarapan tersedia pukul 07.00 sampai 10.00.</p>',
        },
        checkinSpecialInstruction: {
          en: '<p>Call the front desk when you arrive after 22:00.</p>',
          id: '<p>Hubungi resepsionis bila Anda tiba setelah pukul 22.00.</p>',
        },
        policies: {
          en: '<ul><li>No pets</li><li>No parties</li></ul>',
          id: '<ul><li>Tanpa hewan peliharaan</li><li>Tanpa pesta</li></ul>',
        },
      },
      fee: {
        mandatory: {
          en: '<p>Tourism tax: IDR 100,000 per stay</p>',
          id: '<p>Pajak wisata: IDR 100,000 per pemesanan</p>',
        },
        // This text is only in English, like some texts of the real partner hotels.
        optional: { en: '<p>Late check-out: IDR 250,000</p>' },
      },
    },
    ...overrides,
  })

/** Creates a room in a partner hotel. `night` is the price of a night with tax. */
const networkRoom = (
  genId: string,
  roomName: string,
  night: number,
  { left = 12, ...rate }: Partial<NonNullable<Room['rate']>>,
): Partial<Room> => ({
  roomName,
  night,
  units: left,
  rate: {
    id: `${genId}-${roomName.toLowerCase().replaceAll(' ', '-')}`,
    beds: [{ description: '1 King Bed', token: 'king' }],
    amenities: ['Free breakfast', 'Free WiFi'],
    promotions: '',
    valueAdd: [],
    tax: Math.round(night / 11),
    strikeThrough: 0,
    left,
    ...rate,
  },
})
