import { addTexts } from '@/core/texts/i18n'

import { rumoraPoint as english } from './rumoraPoint.en'
import { rumoraPoint as indonesian } from './rumoraPoint.id'

addTexts('en', english)
addTexts('id', indonesian)
