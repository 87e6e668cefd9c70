import type { Translate } from '@/core/texts/i18n'

/** The number of bedrooms of a home, 0 for a studio. Undefined when its type is no number. */
export function countBedrooms(unitType: string | number = ''): number | undefined {
  if (String(unitType).toLowerCase() === 'studio') return 0
  const count = unitType === '' ? NaN : Number(unitType)
  return Number.isFinite(count) ? count : undefined
}

/** "Studio", or the bedrooms as their owner typed them. For a house, 0 means that nobody has counted them. */
export function bedroomText(unitType: string | number | undefined, propertyType: string | undefined, t: Translate) {
  const count = countBedrooms(unitType)
  if (count !== 0) return String(count ?? unitType ?? '')
  return propertyType?.toLowerCase() === 'house' ? '' : t('unitTypes.studio')
}
