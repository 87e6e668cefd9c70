import type { Translation } from '@/core/translation'

import type { privacyPolicy as english } from './privacyPolicy.en'

export const privacyPolicy: Translation<typeof english> = {}
