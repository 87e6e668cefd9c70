import type { Translate } from '@/core/texts/i18n'

/** How many bedrooms a home has, 0 for a studio; nothing when it does not say so in a number. */
export function countBedrooms(unitType: string | number = ''): number | undefined {
  if (String(unitType).toLowerCase() === 'studio') return 0
  const count = unitType === '' ? NaN : Number(unitType)
  return Number.isFinite(count) ? count : undefined
}

/** "Studio", or the bedrooms in whatever words they come. A house without any is no studio: nobody has counted them. */
export function bedroomText(unitType: string | number | undefined, propertyType: string | undefined, t: Translate) {
  const count = countBedrooms(unitType)
  if (count !== 0) return String(count ?? unitType ?? '')
  return propertyType?.toLowerCase() === 'house' ? '' : t('unitTypes.studio')
}
