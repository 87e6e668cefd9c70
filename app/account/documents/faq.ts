import { addTexts } from '@/core/texts/i18n'

import { faq as english } from './faq.en'
import { faq as indonesian } from './faq.id'

addTexts('en', english)
addTexts('id', indonesian)
