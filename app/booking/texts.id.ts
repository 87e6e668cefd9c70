import type { Translation } from '@/core/translation'

import type { bookingTexts as english } from './texts.en'

export const bookingTexts: Translation<typeof english> = {}
