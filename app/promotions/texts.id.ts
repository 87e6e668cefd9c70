import type { Translation } from '@/core/translation'

import type { promotionsTexts as english } from './texts.en'

export const promotionsTexts: Translation<typeof english> = {}
