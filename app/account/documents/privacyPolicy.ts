import { addTexts } from '@/core/texts/i18n'

import { privacyPolicy as english } from './privacyPolicy.en'
import { privacyPolicy as indonesian } from './privacyPolicy.id'

addTexts('en', english)
addTexts('id', indonesian)
