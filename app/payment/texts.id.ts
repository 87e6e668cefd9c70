/*
 * The Indonesian texts, typed after the English ones so their keys agree.
 */
import type { Translation } from '@/core/translation'

import type { paymentTexts as english } from './texts.en'

export const paymentTexts: Translation<typeof english> = {}
