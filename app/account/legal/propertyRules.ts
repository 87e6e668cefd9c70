import { addDocument } from '@/core/texts/i18n'

import { propertyRules as english } from './propertyRules.en'
import { propertyRules as indonesian } from './propertyRules.id'

export const useRulesTexts = addDocument(english, indonesian)
