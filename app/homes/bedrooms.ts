import type { Translate } from '@/core/texts/i18n'

/** Returns the number of bedrooms, 0 for a studio, or undefined if `unitType` is not a number. */
export function countBedrooms(unitType: string | number = ''): number | undefined {
  if (String(unitType).toLowerCase() === 'studio') return 0
  const count = unitType === '' ? NaN : Number(unitType)
  return Number.isFinite(count) ? count : undefined
}

/** Returns "Studio" or the number of bedrooms. For a house, 0 means that the number is unknown, so "" is returned. */
export function bedroomText(unitType: string | number | undefined, propertyType: string | undefined, t: Translate) {
  const count = countBedrooms(unitType)
  if (count !== 0) return String(count ?? unitType ?? '')
  return propertyType?.toLowerCase() === 'house' ? '' : t('unitTypes.studio')
}

/** Returns "2 Bedrooms" for "2" or "2BR", and any other text unchanged. */
export function bedroomWords(bedrooms: string, t: Translate) {
  const [, count] = /^(\d+)(BR)?$/.exec(bedrooms) ?? []
  return count ? t('common.Bedrooms', { count: Number(count) }) : bedrooms
}
