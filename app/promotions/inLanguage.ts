import type { Locale } from '@/core/texts/i18n'

import type { PromotionRecord } from './types'

/** Returns a promotion with its texts in one language. Where an English text is missing, the Indonesian one is used. */
export function inLanguage<Some extends Partial<PromotionRecord>>(promotion: Some, locale: Locale): Some {
  if (locale !== 'en') return promotion
  return {
    ...promotion,
    title: promotion.title_en || promotion.title,
    intro: promotion.intro_en || promotion.intro,
    content: promotion.content_en || promotion.content,
    contentImage: promotion.contentImage_en ?? promotion.contentImage,
    imageMobile: promotion.imageMobile_en ?? promotion.imageMobile,
    buttonCTA_text: promotion.buttonCTA_EN || promotion.buttonCTA_text,
  }
}
