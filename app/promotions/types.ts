/** A promotion that a pushed message leads to. */
export interface PromotionPush {
  tagLine: string
  shareContent: string
  landingPage?: { title: string; link: string; image: { id: string; url: string } }
}
