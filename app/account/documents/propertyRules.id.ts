import type { Translation } from '@/core/translation'

import type { propertyRules as english } from './propertyRules.en'

export const propertyRules: Translation<typeof english> = {}
