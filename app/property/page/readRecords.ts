import { pickUsable } from '@/core/result'

import type { PaymentPlan, PropertyData, RoomsPrice } from './pageRecords'

type Lists<Item> = { [Name in keyof Item]?: (entry: Record<string, unknown>) => boolean }

/** The record with only the entries of its lists that can be used. What should be a list and is none goes. */
function withLists<Item extends object>(record: Item, lists: Lists<Item>): Item {
  const names = (Object.keys(lists) as (keyof Item)[]).filter(name => record[name] !== undefined)
  const read = names.map(name => [name, pickUsable(record[name], lists[name] ?? isAny)] as const)
  return { ...record, ...Object.fromEntries(read) }
}

const isAny = () => true
const hasName = ({ name }: { name?: unknown }) => Boolean(name)
const hasAddress = ({ url }: { url?: unknown }) => typeof url === 'string' && url !== ''

/** The record of a property as its page reads it: half an entry must not take the page away. */
export const readProperty = ({ building, ...property }: PropertyData): PropertyData => ({
  ...withLists<Omit<PropertyData, 'building'>>(property, {
    images: isAny,
    imagesGuestReview: isAny,
    videosGuestReviewUrl: hasAddress,
    facilities: hasName,
    otherFacilities: hasName,
    additionalInfos: isAny,
    rooms: isAny,
    unitRooms: isAny,
    listRoomInventories: isAny,
  }),
  ...(building && { building: withLists(building, { facilities: hasName }) }),
})

/** A room as its price is reckoned from it. */
export const readRoom = (record: RoomsPrice): RoomsPrice =>
  withLists(record, {
    bedConfig: isAny,
    checkinPromotions: isAny,
    additionalFees: ({ amount }) => !Number.isNaN(Number(amount)),
    monthlyPrices: isPlan,
    yearlyPrices: isPlan,
  })

const isPlan = ({ price, installments }: Partial<PaymentPlan>) =>
  Number(price) > 0 && Array.isArray(installments) && installments.length > 0
