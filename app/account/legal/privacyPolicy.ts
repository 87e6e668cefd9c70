import { addDocument } from '@/core/texts/i18n'

import { privacyPolicy as english } from './privacyPolicy.en'
import { privacyPolicy as indonesian } from './privacyPolicy.id'

export const usePrivacyTexts = addDocument(english, indonesian)
