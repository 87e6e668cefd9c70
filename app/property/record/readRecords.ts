import { cleanLists, isAny, listOf, pickUsable } from '@/core/http/result'

import type { RoomPaymentPlan, PropertyData, RoomsPrice } from './records'

const hasName = ({ name }: { name?: unknown }) => typeof name === 'string' || name instanceof Object
const hasUrl = ({ url }: { url?: unknown }) => typeof url === 'string' && url !== ''

/** Cleans the record of a home, so that an incomplete entry does not break its page. */
export function readProperty({ building, propertyType, activeDate, ...record }: PropertyData): PropertyData {
  const property = cleanLists<Omit<PropertyData, 'building'>>(record, {
    images: isAny,
    imagesGuestReview: isAny,
    videosGuestReviewUrl: hasUrl,
    facilities: hasName,
    otherFacilities: hasName,
    additionalInfos: isAny,
    rooms: isAny,
    unitRooms: isAny,
    listRoomInventories: isAny,
  })
  return {
    ...property,
    building: building && cleanLists(building, { facilities: hasName }),
    propertyType: typeof propertyType === 'string' ? propertyType : undefined,
    activeDate: Number(activeDate) || undefined,
    rooms: property.rooms?.map(room => cleanLists(room, { bedConfig: isAny })),
    unitRooms: property.unitRooms?.map(room => cleanLists(room, { bedConfig: isAny, roomFurnitures: hasName })),
    listRoomInventories: property.listRoomInventories?.map(room =>
      cleanLists(room, { bedConfig: isAny, listInventories: isAny }),
    ),
  }
}

/** Cleans the record of a room, so that an incomplete entry does not break its price. */
export const readRoom = (record: RoomsPrice): RoomsPrice => ({
  ...cleanLists(record, {
    images: isAny,
    bedConfig: isAny,
    checkinPromotions: isAny,
    additionalFees: ({ amount }) => !Number.isNaN(Number(amount)),
    monthlyPrices: isPlan,
    yearlyPrices: isPlan,
  }),
  notAvailableForCheckInDay: listOf(record.notAvailableForCheckInDay),
  maintenanceFee: Number(record.maintenanceFee) || 0,
})

const isPlan = ({ price, times = 0, installments }: Partial<RoomPaymentPlan>) =>
  Number(price) > 0 && pickUsable<object>(installments, isAny).length === times && times > 0
