import { StyleSheet } from 'react-native'

import { Colors } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

interface DistanceLineProps {
  distance: string | null
  /** The place that the distance is measured from. */
  location?: { name: string } | null
}

/** Shows a distance as "(± 1.25 km) from Jakarta Selatan". */
export function DistanceLine({ distance, location }: DistanceLineProps) {
  const t = useTexts()
  if (!distance || !location?.name) return null
  const isHere = location.name === t('searchBox.nearYou')
  const place = isHere ? t('searchPage.yourLocation') : location.name.split(',')[0]
  return (
    <RumoraText size={12} numberOfLines={1} style={styles.distance}>
      {`(± ${distance}) ${t('common.from')} ${place}`}
    </RumoraText>
  )
}

const styles = StyleSheet.create({ distance: { color: Colors.dimgray } })
