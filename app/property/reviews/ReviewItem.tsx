import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import { RatingTag } from '@/homes/RatingTag'

import type { FeaturedReview } from './reviews'

/** A review on the page of a home. A long text is cut until the user expands it. */
export function ReviewItem({ item }: { item: FeaturedReview }) {
  const t = useTexts()
  const [isOpen, setIsOpen] = useState(false)
  const { name, rate, review, strippedReview, isStripped, date } = item
  return (
    <View style={styles.item}>
      <View style={styles.head}>
        <RumoraText size={16} bold numberOfLines={1} style={styles.name}>
          {name}
        </RumoraText>
        {rate !== undefined && <RatingTag rating={rate} />}
      </View>
      <RumoraText size={16} style={styles.words}>
        {isOpen ? review : strippedReview}
        {isStripped && (
          <Text role="button" style={styles.link} onPress={() => setIsOpen(!isOpen)}>
            {` ${t(isOpen ? 'common.Hide' : 'common.More')}`}
          </Text>
        )}
      </RumoraText>
      <RumoraText size={12} style={styles.date}>
        {date}
      </RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  item: { gap: Layout.smallMargin },
  head: { flexDirection: 'row', alignItems: 'center', gap: Layout.smallMargin },
  name: { flexShrink: 1 },
  words: { textAlign: 'justify' },
  link: { color: Colors.rumoraDarkred },
  date: { color: Colors.dimgray },
})
