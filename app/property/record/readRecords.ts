import { pickUsable } from '@/core/http/result'

import type { RoomPaymentPlan, PropertyData, RoomsPrice } from './records'

type Lists<Item> = { [Name in keyof Item]?: (entry: Record<string, unknown>) => boolean }

/** Leaves out the entries of these lists that cannot be used. A value that is no list becomes an empty one. */
function withLists<Item extends object>(record: Item, lists: Lists<Item>): Item {
  const names = (Object.keys(lists) as (keyof Item)[]).filter(name => record[name] !== undefined)
  const read = names.map(name => [name, pickUsable(record[name], lists[name] ?? isAny)] as const)
  return { ...record, ...Object.fromEntries(read) }
}

const isAny = () => true
const hasName = ({ name }: { name?: unknown }) => typeof name === 'string' || name instanceof Object
const hasAddress = ({ url }: { url?: unknown }) => typeof url === 'string' && url !== ''

/** Cleans the record of a property, so that an incomplete entry does not break its page. */
export function readProperty({ building, propertyType, activeDate, ...record }: PropertyData): PropertyData {
  const property = withLists<Omit<PropertyData, 'building'>>(record, {
    images: isAny,
    imagesGuestReview: isAny,
    videosGuestReviewUrl: hasAddress,
    facilities: hasName,
    otherFacilities: hasName,
    additionalInfos: isAny,
    rooms: isAny,
    unitRooms: isAny,
    listRoomInventories: isAny,
  })
  return {
    ...property,
    building: building && withLists(building, { facilities: hasName }),
    propertyType: typeof propertyType === 'string' ? propertyType : undefined,
    activeDate: Number(activeDate) || undefined,
    rooms: property.rooms?.map(room => withLists(room, { bedConfig: isAny })),
    unitRooms: property.unitRooms?.map(room => withLists(room, { bedConfig: isAny, roomFurnitures: hasName })),
    listRoomInventories: property.listRoomInventories?.map(room =>
      withLists(room, { bedConfig: isAny, listInventories: isAny }),
    ),
  }
}

/** Cleans the record of a room. */
export const readRoom = (record: RoomsPrice): RoomsPrice => ({
  ...withLists(record, {
    bedConfig: isAny,
    checkinPromotions: isAny,
    additionalFees: ({ amount }) => !Number.isNaN(Number(amount)),
    monthlyPrices: isPlan,
    yearlyPrices: isPlan,
  }),
  maintenanceFee: Number(record.maintenanceFee) || 0,
})

const isPlan = ({ price, times = 0, installments }: Partial<RoomPaymentPlan>) =>
  Number(price) > 0 && pickUsable<object>(installments, isAny).length === times && times > 0
