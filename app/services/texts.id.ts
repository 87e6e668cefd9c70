import type { Translation } from '@/core/translation'

import type { servicesTexts as english } from './texts.en'

export const servicesTexts: Translation<typeof english> = {}
