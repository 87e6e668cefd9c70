import type { Translate } from '@/core/texts/i18n'

interface Place {
  tower?: string | number
  floor?: string | number
}

/** "Tower A" and "Floor 12", each if it is known. */
export const placeInBuilding = ({ tower, floor }: Place, t: Translate): string[] => [
  ...(tower ? [`${t('buySell.tower')} ${tower}`] : []),
  ...(floor ? [`${t('common.Floor')} ${floor}`] : []),
]
