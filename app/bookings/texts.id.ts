import type { Translation } from '@/core/translation'

import type { bookingsTexts as english } from './texts.en'

export const bookingsTexts: Translation<typeof english> = {}
