import type { Translation } from '@/core/translation'

import type { faq as english } from './faq.en'

export const faq: Translation<typeof english> = {}
