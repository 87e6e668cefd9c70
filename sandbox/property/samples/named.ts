import { addMonths } from '@/core/time/day'

import { day } from '../../core/clock'
import { facilityId, unitFacilities } from '../facilities'
import type { Property, Room } from '../types'
import { hotelDahlia, hotelTeratai, villaKamboja, villaSoka } from './hotels'
import { propertyIn } from './propertyIn'

type Overrides = Partial<Omit<Property, 'rooms'>>

const kenanga = (unit: string, prices: Partial<Room>, overrides: Overrides = {}) =>
  propertyIn('menara-kenanga', `KEN${unit.padStart(3, '0')}`, {
    name: `Kenanga ${unit}`,
    tower: 'A',
    floor: String(parseInt(unit)),
    unitType: 2,
    size: 64,
    rating: 4.2,
    ...overrides,
    rooms: [prices],
  })

const sriwijaya = (unit: string, prices: Partial<Room>, overrides: Overrides = {}) =>
  propertyIn('sriwijaya-suites', `SRI${unit.padStart(3, '0')}`, {
    name: `Sriwijaya ${unit}`,
    floor: String(parseInt(unit)),
    rating: 4.4,
    ...overrides,
    rooms: [prices],
  })

const matahari = (unit: string, prices: Partial<Room>, overrides: Overrides) =>
  propertyIn('apartemen-matahari', `MAT${unit.padStart(3, '0')}`, {
    name: `Matahari ${unit}`,
    floor: String(parseInt(unit)),
    rating: 4.1,
    ...overrides,
    rooms: [prices],
  })

/** Creates a house that is rented out by its owner, by the month or year. */
const ownersHouse = (where: string, genId: string, name: string, prices: Partial<Room>, overrides: Overrides = {}) =>
  propertyIn(where, genId, {
    name: `Rumah ${name}`,
    propertyType: 'house',
    propertyManagementType: 'REALTY',
    sellType: 'Unfurnished',
    unitType: 3,
    size: 120,
    deposit: { daily: 0, monthly: 2_500_000, yearly: 5_000_000, auto: false },
    land: {
      sumberAir: 'PAM',
      airSudahTerpasang: true,
      listrikSudahTerpasang: true,
      luasBangunan: 120,
      panjangTanah: 15,
      lebarTanah: 10,
      numberOfFloor: 2,
      sizeLandArea: 150,
      jumlahAc: 3,
      kapasitasCarport: 1,
      kapasitasGarasi: 1,
    },
    ...overrides,
    rooms: [{ roomName: 'House', ...prices }],
  })

/** Creates the homes that tests refer to. Each home covers a special case. */
export const namedProperties = (): Property[] => [
  kenanga(
    '12A',
    {
      night: 800_000,
      month: 6_000_000,
      year: 60_000_000,
      roomCapacity: 2,
      maxCapacity: 3,
      pricePerPerson: 100_000,
      monthlyPlans: [1, 3],
      promotion: { type: 'earlybird', discount: 20, stays: ['daily'], to: day(90) },
      maintenanceFee: 750_000,
    },
    {
      rating: 4.5,
      promoHotel: [{ description: 'Early Bird 20%', color: 'red' }],
      coupon: 'HEMAT500',
      pictures: 12,
      guestPhotos: 2,
      guestVideos: 1,
      facilities: unitFacilities.map(facilityId),
      videoUrl: '/video/embed/apartment',
      googleStreetViewUrl: '/rumora/street-view/kenanga-12a',
    },
  ),
  kenanga('3B', { night: 800_000, month: 6_000_000, year: 60_000_000 }),
  kenanga('7C', { month: 5_500_000, freeFrom: day(5) }),
  kenanga(
    '15D',
    { night: 800_000, month: 6_000_000, closed: [[day(3), day(4)]] },
    {
      promoHotel: [{ description: 'Flash Sale', color: 'red' }],
      deals: [
        { period: 'daily', coupon: 'MALAM20' },
        { period: 'monthly', coupon: 'BULAN1JT' },
      ],
    },
  ),
  kenanga(
    '20F',
    { night: 1_200_000, month: 9_000_000, year: 90_000_000 },
    {
      size: 72,
      numberOfBathroom: 2,
      rating: 0,
      badge: 'RUMORA PREMIUM',
      promoHotel: [{ description: 'Premium', color: 'premium' }],
      furnishedByRumora: true,
      formattedContractEndDate: addMonths(day(0), 8),
      deals: [{ period: 'weekly', coupon: 'PEKAN10' }],
      promotions: ['premium'],
    },
  ),

  ownersHouse(
    'kemang',
    'CEM01',
    'Cempaka',
    { month: 12_000_000, year: 120_000_000, minMonthReqShowing: 6 },
    { rating: 4.8 },
  ),
  ownersHouse('kebon-jeruk', 'MEL02', 'Melati', { year: 60_000_000 }),
  ownersHouse(
    'pancoran',
    'MAW03',
    'Mawar',
    { month: 8_000_000, year: 80_000_000, closed: [[day(-30), day(400)]] },
    { isCompletedRealtyData: false },
  ),
  ownersHouse('bunga-raya', 'BUN11', 'Bungur', { year: 90_000_000, yearlyPlans: [1, 3], minMonthReqShowing: 3 }),
  ownersHouse('fatmawati', 'KNR06', 'Kenari', { year: 72_000_000 }),
  ownersHouse('serpong', 'LAN11', 'Lantana', { month: 6_500_000, year: 65_000_000 }, { rating: 4.6 }),
  ownersHouse('serpong', 'BGV12', 'Bugenvil', { month: 7_500_000, year: 75_000_000 }, { rating: 4.3 }),
  ownersHouse('serpong', 'KRS13', 'Krisan', { year: 58_000_000 }, { rating: 4.1 }),
  ownersHouse('serpong', 'DLM14', 'Delima', { month: 9_000_000, year: 90_000_000 }, { rating: 4.7 }),

  propertyIn('kemang', 'ANY07', {
    name: 'Villa Anyelir',
    propertyType: 'villa',
    propertyManagementType: 'RTR',
    unitType: 3,
    size: 210,
    rating: 4.7,
    discountable: false,
    propertyTheme: { name: 'Lombok Breeze', font: 'caesar-dressing' },
    photo360: true,
    displayUniqueness: ['BATHTUB'],
    rooms: [{ night: 2_000_000 }],
  }),
  hotelDahlia(),
  hotelTeratai(),
  propertyIn('tebet', 'CEN04', {
    name: 'Kamar Cendana',
    propertyType: 'room',
    propertyManagementType: 'RTR',
    size: 14,
    rating: 3.9,
    rooms: [
      {
        roomName: 'Room',
        night: 50_000,
        month: 1_200_000,
        roomCapacity: 1,
        notes: {
          daily: { en: 'Towels are not included.' },
          monthly: { en: 'Water and internet are included, electricity is not.' },
        },
      },
    ],
  }),

  sriwijaya(
    '5B',
    { night: 500_000, month: 8_000_000, fees: [{ title: 'Cleaning Fee', amount: 50_000 }] },
    {
      badge: 'RUMORA PREMIUM',
      promoHotel: [{ description: 'Premium', color: 'premium' }],
      deposit: { daily: 1_000_000, monthly: 3_000_000, yearly: 0, auto: false },
      promotions: ['premium'],
    },
  ),
  sriwijaya(
    '8D',
    { night: 400_000, month: 4_000_000, year: 44_000_000, monthlyPlans: [1, 3, 12], yearlyPlans: [1, 2, 12] },
    { addOns: ['cleaning', 'modem', 'linen'] },
  ),
  sriwijaya('9A', {
    month: 5_000_000,
    suggestionCoupon: { bannerSlogan: 'Stay by the month', bannerDiscountText: 'IDR 250K OFF', code: 'BULANAN' },
  }),
  sriwijaya('12C', { night: 500_000, lowestNight: 400_000, month: 7_000_000, manualOffer: true }),
  sriwijaya(
    '14E',
    { night: 600_000 },
    {
      deposit: { daily: 0, monthly: 0, yearly: 0, auto: true, withBooking: true },
      deals: [{ period: 'daily', coupon: 'MALAM75' }],
    },
  ),
  propertyIn('taman-flamboyan', 'FLA01', {
    name: 'Flamboyan 1',
    unitType: 2,
    rating: 4,
    rooms: [
      { roomName: 'Attic Bed', beds: [{ qty: 1 }], night: 180_000, roomCapacity: 1, multiplyByGuest: true },
      {
        roomName: 'Garden Side',
        night: 450_000,
        minimumStay: 7,
        roomCapacity: 2,
        maxCapacity: 4,
        pricePerPerson: 75_000,
      },
      { roomName: 'Whole Floor', night: 700_000, roomCapacity: 4, maxCapacity: 6 },
    ],
  }),
  matahari(
    '8B',
    { night: 350_000, month: 3_500_000, year: 38_000_000, units: 4 },
    { unitType: 0, services: ['cleaning', 'ac', 'mites', 'internet'] },
  ),
  matahari('10C', { night: 375_000, month: 3_600_000, units: 3 }, { services: ['cleaning', 'mites', 'internet'] }),
  propertyIn('wisma-lontar', 'LON01', { name: 'Lontar 1A', unitType: 2, rooms: [{ year: 55_000_000 }] }),
  propertyIn('puri-angsana', 'SEP99', { name: 'Sepi 9Z', status: 'inactive', rooms: [{ night: 300_000 }] }),
  propertyIn('dago-asri', 'DAG02', {
    name: 'Dago Asri 2A',
    rating: 4.6,
    deals: [
      { period: 'daily', coupon: 'DAGO10' },
      { period: 'weekly', coupon: 'PEKAN10' },
    ],
    rooms: [{ night: 450_000, month: 4_500_000, year: 48_000_000 }],
  }),
  villaKamboja(),
  villaSoka(),
]
