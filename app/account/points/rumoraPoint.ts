import { addDocument } from '@/core/texts/i18n'

import { rumoraPoint as english } from './rumoraPoint.en'
import { rumoraPoint as indonesian } from './rumoraPoint.id'

export const usePointTexts = addDocument(english, indonesian)
