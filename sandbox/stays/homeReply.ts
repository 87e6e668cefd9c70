import { networkDetailsOf } from '../hotels/networkDetails'
import { photosOf } from '../property/replies'
import { translated, translatedNotes } from '../property/translation'
import { cityLabel, placeLabel, placeWithId } from '../search/records'
import { depositOf, homeOf } from './home'
import { services } from './services/records'
import type { Order } from './types'

/** Returns the home of an order as bids contain it. Some values are in two fields, because the app reads both. */
export function orderedHome(order: Order, origin: string) {
  const { property, room } = homeOf(order)
  const [city, area] = [cityLabel(property.city), placeLabel(property.area)]
  const building = property.building === undefined ? undefined : placeWithId(property.building)
  const depositAmount = depositOf(order)
  return {
    _id: property._id,
    hotelId: property._id,
    genId: property.genId,
    name: property.name,
    hotelName: property.name,
    urlName: property.urlName,
    hotelRoomId: room.hotelRoomId,
    hotelRoomName: translated(room.roomName),
    city,
    cityUrlName: city.urlName,
    area,
    areaName: area.name,
    building: building && { name: building.name, buildingInfo: { buildingOpsInfo: building.opsInfo } },
    address: property.address,
    loc: { coordinates: property.coordinates },
    profilePicture: photosOf(property, origin)[0]?.c_url ?? '',
    propertyType: property.propertyType,
    propertyManagementType: property.propertyManagementType,
    sellType: property.sellType,
    businessModel: property.businessModel,
    roomCapacity: room.roomCapacity,
    maxCapacity: room.maxCapacity,
    pricePerPerson: room.multiplyByGuest ? 0 : room.pricePerPerson,
    additionalFees: order.fees,
    deposit: depositAmount > 0,
    depositAmount,
    pointRate: 1,
    monthlyNotes: translatedNotes(room.notes.monthly),
    yearlyNotes: translatedNotes(room.notes.yearly),
    flagAPI: networkDetailsOf(order, origin) ?? {},
  }
}

/** Returns the home of an order as bookings contain it. Bookings have more data for the guest than bids. */
export function bookedHome(order: Order, origin: string) {
  const { property } = homeOf(order)
  const isOurs = property.propertyManagementType === 'RPM'
  const account = (type: string, bankAccountNumber: string) => ({
    _id: `${order.genId} ${type}`,
    type,
    bank: 'BCA',
    bankAccountNumber,
    bankAccountName: 'Pengelola Lingkungan',
  })
  const home = orderedHome(order, origin)
  return {
    ...home,
    // As in the real backend, a missing picture is null in bookings, and "" in bids.
    profilePicture: home.profilePicture || null,
    internetInfo:
      includesInternet(order) || rentsModem(order)
        ? { userId: `rumora-${property.genId.toLowerCase()}`, password: `guest-${order.orderId}` }
        : undefined,
    iplBankAccount:
      property.propertyManagementType === 'REALTY'
        ? [account('LISTRIK', '530012345678'), account('AIR', '0021984410'), account('IPL', '7730045512')]
        : undefined,
    pdfInventories: isOurs ? `${origin}/files/inventory-${property.genId}.pdf` : undefined,
    pdfQuickGuide: isOurs ? `${origin}/files/quick-guide-${property.genId}.pdf` : undefined,
  }
}

/** Whether the price of a stay includes internet, as the notes of the room say. */
export function includesInternet(order: Order): boolean {
  const { en = '' } = homeOf(order).room.notes[order.stayDurationType] ?? {}
  return /internet/i.test(String(typeof en === 'string' ? en : en.include))
}

/** Whether the guest has paid for a modem, together with the stay or during it. Only modems have packages. */
export function rentsModem({ care, fees }: Order): boolean {
  const paid = [care?.internet, ...fees.map(({ hotelAdditionalItemId }) => hotelAdditionalItemId)]
  return services.some(({ subItem = [] }) => subItem.some(({ _id }) => paid.includes(_id)))
}
