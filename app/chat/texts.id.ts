import type { Translation } from '@/core/translation'

import type { chatTexts as english } from './texts.en'

export const chatTexts: Translation<typeof english> = {}
