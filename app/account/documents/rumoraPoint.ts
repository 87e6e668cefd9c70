import { addTexts } from '@/core/i18n'

import { rumoraPoint as english } from './rumoraPoint.en'
import { rumoraPoint as indonesian } from './rumoraPoint.id'

addTexts('en', english)
addTexts('id', indonesian)
