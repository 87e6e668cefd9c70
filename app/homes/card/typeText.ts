import type { Translate } from '@/core/texts/i18n'

const knownTypes = ['apartment', 'house', 'villa', 'room', 'guesthouse', 'hotel', 'hostel', 'building'] as const

/** Translates the type of a home. An unknown type is returned unchanged. */
export function typeText(propertyType: string, t: Translate) {
  const known = knownTypes.find(name => name === propertyType.toLowerCase())
  return known ? t(`common.${known}`) : propertyType
}

/** Like `typeText`, but returns "Apt" for an apartment. */
export const shortTypeText = (propertyType: string, t: Translate) =>
  propertyType.toLowerCase() === 'apartment' ? t('homeCard.apartment') : typeText(propertyType, t)
