import { addDocument } from '@/core/texts/i18n'

import { paymentGuides as english } from './paymentGuides.en'
import { paymentGuides as indonesian } from './paymentGuides.id'

export const useGuideTexts = addDocument(english, indonesian)
