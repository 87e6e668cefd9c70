import type { Translate } from '@/core/texts/i18n'

interface UnitPosition {
  tower?: string | number
  floor?: string | number
}

/** Returns the tower and the floor, such as ["Tower A", "Floor 12"]. Unknown ones are left out. */
export const placeInBuilding = ({ tower, floor }: UnitPosition, t: Translate): string[] => [
  ...(tower ? [`${t('buySell.tower')} ${tower}`] : []),
  ...(floor ? [`${t('common.Floor')} ${floor}`] : []),
]
