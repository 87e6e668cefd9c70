import type { StayDurationType } from '@/core/constants'
import type { Day } from '@/core/time/day'
import type { PropertyRecord } from '@/homes/types'
import type { AppliedFilter, SellType } from '@/search/types'

interface PromotionPicture {
  _id: string
  c_url: string
  c_largeUrl?: string
  c_smallUrl?: string
}

/** A promotion with its page. Texts that end in `_en` are English and can be missing, the others are Indonesian. */
export interface PromotionRecord {
  _id: string
  /** Its name in the address of its page; some banners have no page. */
  urlName?: string
  title: string
  title_en?: string
  /** Only "active" ones are shown. */
  status: string
  /** Its address on the brand's site. */
  link?: string
  durationTypes?: StayDurationType[]
  exclusivePromos?: boolean
  /** `image` or `imageMobile` is always there. */
  image?: PromotionPicture
  /** The picture for phones, which is preferred. */
  imageMobile?: PromotionPicture
  imageMobile_en?: PromotionPicture
  /** "YYYYMMDDHHmm" */
  formattedTimeStart?: string
  formattedTimeEnd?: string
  shareContent?: string
  shareDescription_en?: string
  intro?: string
  intro_en?: string
  voucherCode?: string
  content?: string
  content_en?: string
  contentImage?: PromotionPicture
  contentImage_en?: PromotionPicture
  pdf?: string
  pdfButton?: string
  video?: string
  howTos?: { image_en?: PromotionPicture; text?: string; text_en?: string }[]
  tcs?: { text?: string; text_en?: string; bold?: boolean }[]
  buttonCTA_URL?: string
  buttonCTA_text?: string
  buttonCTA_EN?: string
  partner?: string
  partnerImage?: PromotionPicture
  /** One entry for each city. The type of stay of the first one is valid for all. */
  promotedProperties?: { city: { _id: string; name: string }; period: StayDurationType }[]
}

/** A page of the brand's site about a promotion, with the text for sharing it. */
export interface LandingPage {
  title: string
  urlName: string
  link: string
  formattedTimeEnd?: string
  shareContent?: string
  image: { id: string; url: string }
}

/** A promotion that a pushed message leads to. */
export interface PromotionPush {
  tagLine: string
  shareContent: string
  landingPage?: LandingPage
}

/** A home on the page of a promotion. Its prices are for a night, a month or a year, as the promotion is. */
export interface PromotedProperty extends PropertyRecord {
  /** In percent, when `discountType` is "promotion". */
  discount?: number
  /** Only network homes have one. */
  expediaPropertyId?: string
}

/** A city in the list to choose from. */
export interface PromotionCityOption {
  _id: string
  text: string
  value: number
}

/** The choices in the panel that sorts and filters. Prices are rupiah, and 0 means no limit. */
export interface HomeChoices extends Pick<AppliedFilter, 'selectedPrice' | 'selectedProvider' | 'sortType'> {
  selectedSellType: SellType | 'all'
}

/** Which homes of a promotion are listed. */
export interface SpecialAccommodationsFilter extends HomeChoices {
  currentCityIndex: number
  checkIn: Day
  checkOut: Day
  /** How many years a yearly stay lasts. */
  yearlyDuration: number
  period: StayDurationType
}
