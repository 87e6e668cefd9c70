import { addDocument } from '@/core/texts/i18n'

import { tnc as english } from './tnc.en'
import { tnc as indonesian } from './tnc.id'

export const useTermsTexts = addDocument(english, indonesian)
