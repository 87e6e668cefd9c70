/*
 * Importing this module registers both guide tables, each under its language.
 */
import { addTexts } from '@/core/texts/i18n'

import { paymentGuides as english } from './paymentGuides.en'
import { paymentGuides as indonesian } from './paymentGuides.id'

addTexts('en', english)
addTexts('id', indonesian)
