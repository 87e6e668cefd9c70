import { addDocument } from '@/core/texts/i18n'

import { faq as english } from './faq.en'
import { faq as indonesian } from './faq.id'

export const useFaqTexts = addDocument(english, indonesian)
