/*
 * The Indonesian table, typed after the English one so their keys agree.
 */
import type { Translation } from '@/core/translation'

import type { paymentGuides as english } from './paymentGuides.en'

export const paymentGuides: Translation<typeof english> = {}
