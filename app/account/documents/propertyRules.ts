import { addTexts } from '@/core/texts/i18n'

import { propertyRules as english } from './propertyRules.en'
import { propertyRules as indonesian } from './propertyRules.id'

addTexts('en', english)
addTexts('id', indonesian)
