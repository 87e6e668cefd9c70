import { StyleSheet, View } from 'react-native'

import { useTexts } from '@/core/texts/i18n'

import { RumoraPressable } from '../buttons/RumoraPressable'
import { generateTestLabel } from '../generateTestLabel'
import { Icon } from '../Icon'
import { Colors, Layout } from '../looks/StyleConstants'

interface StarRatingProps {
  /** From 1 to 5, or 0 for no rating yet. */
  value: number
  onChange: (stars: number) => void
  color?: string
  /** The name of what is rated, for screen readers. */
  'aria-label'?: string
}

export function StarRating({ value, onChange, color = Colors.ratingYellow, 'aria-label': label }: StarRatingProps) {
  const t = useTexts()
  return (
    <View role="radiogroup" aria-label={label} style={styles.row}>
      {[1, 2, 3, 4, 5].map(count => (
        <RumoraPressable
          key={count}
          {...generateTestLabel(`star-${count}`)}
          role="radio"
          aria-checked={count === value}
          aria-label={t('common.stars', { count })}
          onPress={() => onChange(count)}
          style={styles.star}
        >
          <Icon
            name={count <= value ? 'star' : 'star-outline'}
            size={Layout.mediumIconSize}
            color={count <= value ? color : Colors.gray}
          />
        </RumoraPressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  star: { alignItems: 'center', justifyContent: 'center', width: 45, height: 45 },
})
