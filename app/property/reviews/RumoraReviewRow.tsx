import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import { RatingTag } from '@/homes/RatingTag'

import type { GuestReview } from '../types'
import { GuestLine } from './GuestLine'
import { SHORT_REVIEW } from './reviews'

interface RumoraReviewRowProps {
  review: GuestReview
  showReportMenu?: () => void
}

/** A review by a guest. Pressing a long text expands it or cuts it again. */
export function RumoraReviewRow({ review: { name, rate, review, date }, showReportMenu }: RumoraReviewRowProps) {
  const t = useTexts()
  const [isExpanded, setIsExpanded] = useState(false)
  const isLong = review.length > SHORT_REVIEW
  const isCut = isLong && !isExpanded
  return (
    <View style={styles.row}>
      <GuestLine name={name} onMenu={showReportMenu}>
        {rate === undefined ? <RumoraText>-</RumoraText> : <RatingTag rating={rate} />}
      </GuestLine>
      <RumoraPressable
        {...generateTestLabel('review-text')}
        onPress={isLong ? () => setIsExpanded(!isExpanded) : undefined}
        disabled={!isLong}
        aria-expanded={isLong ? isExpanded : undefined}
        style={styles.text}
      >
        {review !== '' && (
          <RumoraText>
            {isCut ? `${review.slice(0, SHORT_REVIEW)}... ` : review}
            {isCut && <RumoraText style={styles.more}>{t('common.showMore')}</RumoraText>}
          </RumoraText>
        )}
        <RumoraText size={12} style={styles.date}>
          {date}
        </RumoraText>
      </RumoraPressable>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { padding: Layout.baseMargin, borderTopWidth: 1, borderColor: Colors.lightGray },
  text: { gap: Layout.tinyMargin, paddingTop: Layout.tinyMargin },
  more: { color: Colors.rumoraDarkred },
  date: { color: Colors.dimgray },
})
