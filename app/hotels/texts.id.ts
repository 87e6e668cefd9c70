import type { Translation } from '@/core/translation'

import type { hotelsTexts as english } from './texts.en'

export const hotelsTexts: Translation<typeof english> = {}
