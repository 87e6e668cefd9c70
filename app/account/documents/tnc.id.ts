import type { Translation } from '@/core/translation'

import type { tnc as english } from './tnc.en'

export const tnc: Translation<typeof english> = {}
