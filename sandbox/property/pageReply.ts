import { photoOf } from '../pictures/photo'
import { countries } from '../search/countries'
import { placeWithId } from '../search/records'
import { facilities } from './facilities'
import { facilityReply, propertyReply } from './replies'
import { translated } from './translation'
import type { Property } from './types'

/** Returns a property with everything that its page shows. */
export const propertyPage = (property: Property, origin: string) => ({
  ...propertyReply(property, origin),
  status: property.status,
  stars: property.stars,
  discountable: property.discountable,
  isLegacy: property.isLegacy,
  isCompletedRealtyData: property.isCompletedRealtyData,
  activeDate: property.activeDate,
  furnishedByRumora: property.furnishedByRumora,
  formattedContractEndDate: property.formattedContractEndDate,
  tripAdvisorRating: property.tripAdvisorRating,
  checkinTime: property.checkinTime,
  checkoutTime: property.checkoutTime,
  checkinMinimumAge: property.checkinMinimumAge,
  ...whereItIs(property, origin),
  ...whatItSays(property),
  ...whatGuestsSaw(property, origin),
  ...whatIsInside(property, origin),
  ...depositFields(property),
  ...property.land,
  ...networkPartOf(property),
})

function whereItIs({ city, building, komplek, tower, floor, ...property }: Property, origin: string) {
  const { country } = placeWithId(city)
  return {
    loc: { coordinates: property.coordinates },
    address: property.address,
    country: { name: countries.find(({ _id }) => _id === country)?.name },
    building: building && buildingPart(building, origin),
    komplek: komplek && { name: placeWithId(komplek).name },
    tower,
    floor,
    googleStreetViewUrl: property.googleStreetViewUrl && origin + property.googleStreetViewUrl,
  }
}

function buildingPart(id: string, origin: string) {
  const { name, facilities = [], videoUrl = '', popUpInfo, closedWeekdays } = placeWithId(id)
  return {
    name,
    facilities: facilitiesWith(facilities, origin),
    videoUrl: videoUrl && origin + videoUrl,
    popUpInfo: popUpInfo?.id,
    popUpInfoEn: popUpInfo?.en,
    notAvailableForCheckInDay: closedWeekdays,
  }
}

const facilitiesWith = (ids: string[], origin: string) =>
  facilities.filter(({ _id }) => ids.includes(_id)).map(facility => facilityReply(facility, origin))

const whatItSays = ({ intro, description, checkinInstruction, additionalInfos }: Property) => ({
  intro: intro.id,
  intro_eng: intro.en,
  description: description.id,
  description_eng: description.en,
  checkinInstruction: checkinInstruction.en,
  checkinInstruction_id: checkinInstruction.id,
  additionalInfos: additionalInfos.map(({ title, description }) => ({
    title: title.id,
    title_eng: title.en,
    description,
  })),
})

function whatGuestsSaw({ genId, guestPhotos, guestVideos, videoUrl = '', photo360 }: Property, origin: string) {
  const photo = (index: number) => photoOf(origin, 'living', `${genId}/guest-${index + 1}`)
  return {
    imagesGuestReview: Array.from({ length: guestPhotos }, (_, index) => photo(index)),
    videosGuestReviewUrl: Array.from({ length: guestVideos }, () => ({
      url: `${origin}/files/films/guest.mp4`,
      imageUrl: `${origin}/files/films/guest.jpg`,
    })),
    videoUrl: videoUrl && origin + videoUrl,
    photo360enabled: photo360,
    photo360: photo360 ? `${origin}/files/360/${genId}` : '',
  }
}

function whatIsInside(
  { genId, unitType, size, numberOfBathroom, inventories, rooms, ...property }: Property,
  origin: string,
) {
  const beds = rooms[0]?.beds ?? []
  const named = (name: string) => ({ name: translated(name) })
  return {
    size,
    unitType,
    numberOfBathroom,
    displayMaxCapacity: Math.max(...rooms.map(({ maxCapacity }) => maxCapacity)),
    electricalPower: property.electricalPower,
    prepaidElectricity: { status: property.prepaidElectricity },
    facilities: facilitiesWith(property.facilities, origin),
    shareAc: property.shareAc !== undefined,
    shareAcNotes: property.shareAc?.id,
    shareAcNotesEng: property.shareAc?.en,
    rooms: rooms.map(({ hotelRoomId, roomName }) => ({
      _id: hotelRoomId,
      name: translated(roomName),
      unitType,
      numberOfBathroom,
      size,
      bedConfig: beds,
    })),
    unitRooms: inventories.map(({ name, furniture }) => ({ ...named(name), roomFurnitures: furniture.map(named) })),
    listRoomInventories: inventories.map(({ name, furniture, beds }) => ({
      _id: `${genId} ${name}`,
      roomName: translated(name),
      listInventories: furniture.map(name => ({ furniture: named(name) })),
      bedConfig: beds.map(({ qty, type }) => ({ qty, type: translated(type) })),
    })),
  }
}

const depositFields = ({ deposit, depositInfo }: Property) => ({
  deposit: deposit !== undefined,
  depositAutoSystem: deposit?.auto ?? false,
  depositAmount: deposit?.daily ?? 0,
  depositAmountMonthly: deposit?.monthly ?? 0,
  depositAmountYearly: deposit?.yearly ?? 0,
  depositInfo: depositInfo?.id,
  depositInfo_eng: depositInfo?.en,
})

const networkPartOf = ({ network }: Property) =>
  network && {
    expediaItemStatus: 'online',
    otherFacilities: network.facilities.map(name => ({ name })),
    fee: network.fee,
    ...network.about,
  }
