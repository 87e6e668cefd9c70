import type { StayDurationType } from '@/core/constants'
import { pageOf } from '@/core/links/link'
import { formatExactPrice } from '@/core/money'
import { backendText } from '@/core/texts/backendText'
import { i18n } from '@/core/texts/i18n'
import type { Currency } from '@/core/types'
import { homePrices } from '@/homes/card/stayPrices'
import { photosOf } from '@/homes/homeCard'
import { smallPhoto } from '@/homes/photoSizes'
import { isOfNetwork } from '@/homes/propertyPage'
import { readPoint } from '@/homes/readPoint'
import type { PropertyRecord } from '@/homes/types'

import type { DisplayPrices } from '../types'
import type { PropertyData, UnitRoom } from './records'
import { toPropertyShare } from './shareLink'

export type GuestMedia =
  | { type: 'video'; url: string; thumbnail?: string }
  | { type: 'photo'; url: string; thumbnail?: string; imageDescription?: string }

/** The data of a home for its page, in the current language. */
export interface AccommodationProfile extends Omit<
  PropertyData,
  '_id' | 'description' | 'intro' | 'checkinInstruction' | 'photo360enabled'
> {
  id: string
  description: string
  intro: string
  checkinInstruction: string
  isHotel: boolean
  /** Whether the home is a partner hotel. */
  isExpedia: boolean
  /** Missing if the position of the home is unknown. */
  location?: { latitude: number; longitude: number }
  /** All photos, beginning with the main one. */
  images: NonNullable<PropertyData['images']>
  mediaGuestReview: GuestMedia[]
  videoGuestReview: GuestMedia[]
  photo360enabled: boolean
  pageUrl: string
  shareContent: string
  /** The lowest price for the searched type of stay. Without a price, it is "", and `noDisplayPriceText` is shown. */
  displayPriceText: string
  noDisplayPriceText: string
  /** The rooms of the unit with their furniture. */
  inventories: UnitRoom[]
}

export function profileOf(property: PropertyData, stay: StayDurationType, currency: Currency): AccommodationProfile {
  const { _id: id, videosGuestReviewUrl = [], imagesGuestReview = [], photo360, ...record } = property
  const { locale } = i18n
  const videoGuestReview = videosGuestReviewUrl.map(({ url, imageUrl }) => ({
    type: 'video' as const,
    url: url.replaceAll(' ', '%20'),
    thumbnail: imageUrl,
  }))
  const photos = imagesGuestReview.flatMap(({ imageDescription, ...photo }) =>
    photo.c_largeUrl
      ? { type: 'photo' as const, url: photo.c_largeUrl, thumbnail: smallPhoto(photo), imageDescription }
      : [],
  )
  const price = homePrices(property)[stay]

  return {
    ...record,
    id,
    description: backendText({ en: record.description_eng, id: record.description }, locale),
    intro: backendText({ en: record.intro_eng, id: record.intro }, locale),
    checkinInstruction: backendText({ en: record.checkinInstruction, id: record.checkinInstruction_id }, locale),
    isHotel: isHotel(property),
    isExpedia: isOfNetwork(property),
    location: readPoint(property.loc?.coordinates),
    images: photosOf(property),
    mediaGuestReview: [...videoGuestReview, ...photos],
    videoGuestReview,
    photo360,
    photo360enabled: Boolean(record.photo360enabled && photo360 && pageOf(photo360)),
    ...toPropertyShare(property),
    displayPriceText: price > 0 ? formatExactPrice(price, currency) : '',
    noDisplayPriceText: price > 0 ? '' : i18n.t('propPage.notAvailFor', { period: i18n.t(`common.${stay}`) }),
    inventories: inventoriesOf(property),
  }
}

export const isHotel = ({ propertyType }: Pick<PropertyData, 'propertyType'>) => propertyType?.toLowerCase() === 'hotel'

/** Returns the lowest prices for a night, a month and a year; 0 if not offered. */
export function offeredPrices(home: PropertyRecord): DisplayPrices {
  const { daily, monthly, yearly } = homePrices(home)
  return { displayPrice: daily, displayMonthlyPrice: monthly, displayYearlyPrice: yearly }
}

export const displayPriceNames = {
  daily: 'displayPrice',
  monthly: 'displayMonthlyPrice',
  yearly: 'displayYearlyPrice',
} as const satisfies Record<StayDurationType, keyof DisplayPrices>

function inventoriesOf({ listRoomInventories = [], unitRooms = [] }: PropertyData): UnitRoom[] {
  if (listRoomInventories.length === 0) return unitRooms
  return listRoomInventories.map(({ _id, roomName: name, listInventories = [], bedConfig }) => ({
    _id,
    name,
    roomFurnitures: listInventories.flatMap(({ furniture }) => furniture ?? []),
    bedConfig,
  }))
}

/** Returns the number of beds in the unit, or 0 for a hotel. */
export const bedsIn = ({ rooms = [], ...property }: PropertyData) =>
  isHotel(property) ? 0 : (rooms[0]?.bedConfig ?? []).reduce((sum, { qty }) => sum + Number(qty), 0)

/** Returns the facts about a house, or null for homes that are not of the type "REALTY". */
export function realtyInfoOf(property: PropertyData) {
  if (property.propertyManagementType !== 'REALTY') return null
  return {
    sumberAir: property.sumberAir,
    airSudahTerpasang: property.airSudahTerpasang,
    listrikSudahTerpasang: property.listrikSudahTerpasang,
    luasBangunan: property.luasBangunan,
    panjangTanah: property.panjangTanah,
    lebarTanah: property.lebarTanah,
    jumlahLantai: property.numberOfFloor,
    luasTanah: property.sizeLandArea,
    dayaListrik: property.electricalPower,
    jumlahAc: property.jumlahAc,
    kapasitasCarport: property.kapasitasCarport,
    kapasitasGarasi: property.kapasitasGarasi,
    complexName: property.komplek?.name,
  }
}
