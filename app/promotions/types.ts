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

/** A promotion. Texts that end in `_en` are English and can be missing, the others are Indonesian. */
export interface PromotionRecord {
  _id: string
  /** The promotion's name in URLs. Missing for a banner without a page. */
  urlName?: string
  title: string
  title_en?: string
  /** Only promotions with the status "active" are shown. */
  status: string
  /** The URL of the promotion's web page. */
  link?: string
  durationTypes?: StayDurationType[]
  exclusivePromos?: boolean
  /** At least one of `image` and `imageMobile` is set. */
  image?: PromotionPicture
  /** The picture for phones. If it is set, `image` is not used. */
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
  /** One entry for each city. The `period` of the first entry applies to all cities. */
  promotedProperties?: { city: { _id: string; name: string }; period: StayDurationType }[]
}

/** The web page of a promotion, with the text for sharing it. */
export interface LandingPage {
  title: string
  urlName: string
  link: string
  formattedTimeEnd?: string
  shareContent?: string
  image: { id: string; url: string }
}

/** The content of a push notification about a promotion. */
export interface PromotionPush {
  tagLine: string
  shareContent: string
  landingPage?: LandingPage
}

/** A home on the page of a promotion. Its prices are for a night, a month or a year, depending on the promotion. */
export interface PromotedProperty extends PropertyRecord {
  /** In percent. Only used if `discountType` is "promotion". */
  discount?: number
  /** Only set for partner hotels. */
  expediaPropertyId?: string
}

/** A city that the guest can choose in the filter. */
export interface PromotionCityOption {
  _id: string
  text: string
  value: number
}

/** The choices in the sheet for sorting and filtering. Prices are in rupiah, and 0 means no limit. */
export interface HomeChoices extends Pick<AppliedFilter, 'selectedPrice' | 'selectedProvider' | 'sortType'> {
  selectedSellType: SellType | 'all'
}

/** The filter for the homes of a promotion. */
export interface SpecialAccommodationsFilter extends HomeChoices {
  currentCityIndex: number
  checkIn: Day
  checkOut: Day
  /** The length of a yearly stay in years. */
  yearlyDuration: number
  period: StayDurationType
}
