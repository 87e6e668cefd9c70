import { addTexts } from '@/core/texts/i18n'

import { tnc as english } from './tnc.en'
import { tnc as indonesian } from './tnc.id'

addTexts('en', english)
addTexts('id', indonesian)
