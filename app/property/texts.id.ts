import type { Translation } from '@/core/translation'

import type { propertyTexts as english } from './texts.en'

export const propertyTexts: Translation<typeof english> = {}
