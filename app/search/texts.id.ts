import type { Translation } from '@/core/translation'

import type { searchTexts as english } from './texts.en'

export const searchTexts: Translation<typeof english> = {}
