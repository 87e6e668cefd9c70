import type { Translation } from '@/core/translation'

import type { forSaleTexts as english } from './texts.en'

export const forSaleTexts: Translation<typeof english> = {}
