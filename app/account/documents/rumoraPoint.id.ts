import type { Translation } from '@/core/translation'

import type { rumoraPoint as english } from './rumoraPoint.en'

export const rumoraPoint: Translation<typeof english> = {}
