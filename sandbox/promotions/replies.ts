import { dayOf, minuteOf } from '@/core/time/day'

import { photoOf } from '../pictures/photo'
import { propertyReply } from '../property/replies'
import { placeLabel } from '../search/records'
import type { Hit } from '../search/rules'
import type { Promotion } from './records'

/** Returns the data of a promotion, with its texts in both languages. */
export function promotionReply(promotion: Promotion, origin: string) {
  const { _id, code, urlName, title, intro, content, share, contentImage, partner, cta } = promotion
  return {
    _id,
    urlName,
    link: `${origin}/rumora/special/${urlName}`,
    status: promotion.status,
    durationTypes: promotion.durationTypes,
    exclusivePromos: promotion.exclusivePromos,
    title: title.id,
    title_en: title.en || undefined,
    imageMobile: bannerOf(promotion, title.id, origin),
    imageMobile_en: title.en ? bannerOf(promotion, title.en, origin) : undefined,
    formattedTimeStart: timeText(promotion.start),
    formattedTimeEnd: timeText(promotion.end),
    shareContent: '',
    shareDescription: share.id,
    shareDescription_en: share.en || undefined,
    intro: intro.id,
    intro_en: intro.en || undefined,
    content: content.id,
    content_en: content.en || undefined,
    contentImage: contentImage && photoOf(origin, contentImage, `${code}-content`),
    voucherCode: promotion.voucherCode ?? null,
    pdf: promotion.pdf ? `${origin}/files/${code}.pdf` : undefined,
    pdfButton: promotion.pdf ? 'PDF' : undefined,
    video: promotion.video ? `${origin}/video/embed/villa` : undefined,
    howTos: promotion.howTos.map(({ en, id }, index) => ({
      image_en: photoOf(origin, 'icon', `${code}-${index + 1}`),
      text: id,
      text_en: en,
    })),
    tcs: promotion.tcs.map(({ text, bold }) => ({ text: text.id, text_en: text.en, bold })),
    buttonCTA_URL: cta?.url,
    buttonCTA_text: cta?.text.id,
    buttonCTA_EN: cta?.text.en,
    partner,
    partnerImage: partner && photoOf(origin, 'icon', `${code}-partner`),
    promotedProperties: promotion.promotedProperties.map(({ city, period }) => ({ city: placeLabel(city), period })),
  }
}

/** Returns the banner of a promotion, which is twice as wide as it is high. */
export const bannerOf = ({ code }: Promotion, title: string, origin: string) =>
  photoOf(origin, 'banner', code, title, 2)

/** Formats a time in Jakarta as "YYYYMMDDHHmm". */
function timeText(time: number) {
  const minute = minuteOf(time)
  const twoDigits = (count: number) => String(count).padStart(2, '0')
  return dayOf(time) + twoDigits(Math.floor(minute / 60)) + twoDigits(minute % 60)
}

/** Returns a home as the page of a promotion shows it. `directBookPrice` is the price before the room's discount. */
export function promotedReply(
  { property, price, finalPrice }: Hit,
  period: 'daily' | 'monthly' | 'yearly',
  origin: string,
) {
  const { unitType, numberOfBathroom, size, network, tower, floor } = property
  const home = propertyReply(property, origin, period)
  const [room] = property.rooms
  const discount = room?.promotion?.stays.includes(period) ? room.promotion.discount : 0
  return {
    ...home,
    profilePicture: home.profilePicture ?? '',
    tower,
    floor,
    rooms: [{ unitType: unitType === 0 ? 'Studio' : String(unitType), numberOfBathroom, size }],
    discountType: discount > 0 ? 'promotion' : undefined,
    discount,
    directBookPrice: Math.round((price / (100 - discount)) * 100),
    finalPrice,
    expediaPropertyId: network?.id ?? '',
    roomCapacity: room?.roomCapacity,
    displayMaxCapacity: room?.maxCapacity,
    ...property.gaps,
  }
}
