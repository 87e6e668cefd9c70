import { placeWithId, type Place } from '../../search/records'

/** The price level of each place, where 1 is average. Areas that are not in this list have the level of their city. */
const levels: Record<string, number> = {
  senopati: 1.25,
  menteng: 1.25,
  kuningan: 1.15,
  kemang: 1.15,
  'tanah-abang': 1.05,
  tebet: 0.95,
  pancoran: 0.95,
  kemayoran: 0.9,
  grogol: 0.9,
  'kebon-jeruk': 0.9,
  seminyak: 1.25,
  ubud: 1.15,
  bandung: 0.9,
  surabaya: 0.9,
  tangerang: 0.85,
  medan: 0.8,
  makassar: 0.8,
  'yogyakarta-jogja': 0.8,
  semarang: 0.8,
  depok: 0.75,
  bekasi: 0.75,
  cimahi: 0.7,
  karawang: 0.7,
}

function levelOf({ urlName, area, parent }: Place): number {
  const around = area ?? parent
  return levels[urlName] ?? (around === undefined ? 1 : levelOf(placeWithId(around)))
}

/** Returns a factor from 0.93 to 1.07, so that similar homes differ in price. */
const variation = (n: number) => 0.93 + ((7 * n) % 15) / 100

/** The price of a night in a studio, and in homes with one, two, and at least three bedrooms. */
const nightPrices = [300_000, 450_000, 750_000, 1_100_000]

export const nightIn = (place: Place, bedrooms: number, n: number) =>
  rounded((nightPrices[Math.min(bedrooms, 3)] ?? 0) * levelOf(place) * variation(n), 5000)

/** Returns the price of a home for sale. A square metre of land costs half as much as a square metre of the home. */
export const valueIn = (place: Place, { size, land = 0 }: { size: number; land?: number }, n: number) =>
  rounded(20_000_000 * (size + land / 2) * levelOf(place) * variation(n), 10_000_000)

const rounded = (amount: number, step: number) => Math.round(amount / step) * step
