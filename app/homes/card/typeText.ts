import type { Translate } from '@/core/texts/i18n'

const knownTypes = ['apartment', 'house', 'villa', 'room', 'guesthouse', 'hotel', 'hostel', 'building'] as const

/** "House"; an unknown type is shown as it was sent. */
export function typeText(propertyType: string, t: Translate) {
  const known = knownTypes.find(name => name === propertyType.toLowerCase())
  return known ? t(`common.${known}`) : propertyType
}
