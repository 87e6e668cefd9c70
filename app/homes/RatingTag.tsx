import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { Icon } from '@/components/Icon'
import { Colors } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

import { Tag } from './card/Tag'

/** Formats a rating out of five with one decimal. A rating above five is out of ten, so it is halved. */
export const ratingText = (rating: number) => (Math.round((rating > 5 ? rating / 2 : rating) * 10) / 10).toFixed(1)

/** Shows a rating, or "NEW" if it is 0. */
export function RatingTag({ rating, style }: { rating: number; style?: StyleProp<ViewStyle> }) {
  const t = useTexts()
  return (
    <Tag style={[styles.tag, style]}>
      {rating > 0 && <Icon name="star" size={15} color={Colors.white} />}
      <RumoraText size={12} bold style={styles.text}>
        {rating > 0 ? ratingText(rating) : t('homeCard.new')}
      </RumoraText>
    </Tag>
  )
}

const styles = StyleSheet.create({
  tag: { backgroundColor: Colors.rumoraRed },
  text: { color: Colors.white },
})
