import type { Translate } from '@/core/texts/i18n'

interface UnitPosition {
  tower?: string | number
  floor?: string | number
}

/** Returns the tower and the floor if they are known, such as ["Tower A", "Floor 12"]. */
export const placeInBuilding = ({ tower, floor }: UnitPosition, t: Translate): string[] => [
  ...(tower ? [`${t('buySell.tower')} ${tower}`] : []),
  ...(floor ? [`${t('common.Floor')} ${floor}`] : []),
]
