import type { Locale } from '@/core/texts/i18n'

import type { PromotionRecord } from './types'

/** The promotion in one language. Where it has an English text, that replaces the Indonesian one. */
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
