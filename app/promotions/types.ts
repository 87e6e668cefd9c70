interface Picture {
  _id: string
  c_url: string
}

/** A landing page for a promotion. */
export interface PromotionRecord {
  _id: string
  title: string
  /** Only "active" ones are shown. */
  status: string
  /** Its address on the brand's site. */
  link?: string
  /** One of the two is always there. */
  image?: Picture
  /** For phones, and better there. */
  imageMobile?: Picture
}

/** A promotion that a pushed message leads to. */
export interface PromotionPush {
  tagLine: string
  shareContent: string
  landingPage?: { title: string; link: string; image: { id: string; url: string } }
}
