import { useState } from 'react'
import { ScrollView, StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { FailureView } from '@/components/FailureView'
import { generateTestLabel } from '@/components/generateTestLabel'
import { GreyBlock } from '@/components/GreyBlock'
import { shadows } from '@/components/looks/shadows'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { useColumnWidth } from '@/components/PhoneColumn'
import { RumoraText } from '@/components/RumoraText'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { fetchAccommodationReview } from '../record/requests'
import { getAccommodationData } from '../selectors'
import { PageSection } from '../shared/PageSection'
import { ReviewItem } from './ReviewItem'
import type { FeaturedReview } from './reviews'

/** Shows the best reviews, or a link to the reviews on an external site. */
export function ReviewsSection({ handleShowReviews }: { handleShowReviews: () => void }) {
  const t = useTexts()
  const { review } = useAppSelector(getAccommodationData)
  const count = review?.reviews?.length ?? 0

  if (count > 0 && review?.provider === 'tripadvisor') {
    return (
      <RumoraPressable
        style={[styles.section, styles.row]}
        onPress={handleShowReviews}
        {...generateTestLabel('see-reviews')}
      >
        <RumoraText size={18} bold>
          {t('common.reviewsBy', { by: 'TripAdvisor' })}
        </RumoraText>
        <RumoraText bold style={styles.link}>
          {t('common.details')}
        </RumoraText>
      </RumoraPressable>
    )
  }

  return (
    <PageSection title={t('common.Reviews')}>
      {count === 0 || review?.provider !== 'tripreview' ? (
        <ReviewsPlaceholder hasLoaded={review !== null} />
      ) : (
        <>
          <View style={styles.row}>
            <RumoraText>{`${t('propPage.basedOn')} ${t('common.reviews', { count })}`}</RumoraText>
            <RumoraPressable
              hitSlop={Layout.baseMargin}
              onPress={handleShowReviews}
              {...generateTestLabel('see-reviews')}
            >
              <RumoraText bold style={styles.link}>{`${t('common.seeAll')} (${count})`}</RumoraText>
            </RumoraPressable>
          </View>
          <Featured reviews={review.featuredReview} />
        </>
      )}
    </PageSection>
  )
}

/** Replaces the reviews while they are loading, after a failure, and if there are none. */
function ReviewsPlaceholder({ hasLoaded }: { hasLoaded: boolean }) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const { isLoadingReview, accommodationReviewError: error } = useAppSelector(state => state.accommodationReducer)
  if (!hasLoaded && isLoadingReview) return <GreyBlock style={styles.waiting} />
  if (!hasLoaded && error !== null)
    return <FailureView reason={error} onRetry={() => dispatch(fetchAccommodationReview())} />
  return <RumoraText style={styles.none}>{t('propPage.noReview')}</RumoraText>
}

/** A carousel of reviews, each as high as its own text. */
function Featured({ reviews }: { reviews: FeaturedReview[] }) {
  const t = useTexts()
  const width = useColumnWidth() - 2 * Layout.baseMargin
  const [position, setPosition] = useState(0)

  // Updates the active dot while the user is still swiping.
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setPosition(Math.round(nativeEvent.contentOffset.x / width))

  return (
    <View>
      <ScrollView
        horizontal
        pagingEnabled
        tabIndex={0}
        role="group"
        aria-label={t('common.Reviews')}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={follow}
        style={styles.card}
        contentContainerStyle={styles.slides}
      >
        {reviews.map((review, index) => (
          <View key={index} style={[styles.slide, { width }]}>
            <ReviewItem item={review} />
          </View>
        ))}
      </ScrollView>
      {reviews.length > 1 && (
        <View style={styles.dots}>
          {reviews.map((_, index) => (
            <View key={index} style={[styles.dot, index === position && styles.present]} />
          ))}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  section: { padding: Layout.baseMargin, borderBottomWidth: 1, borderColor: Colors.lightGray },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  link: { color: Colors.rumoraDarkred },
  waiting: { height: 50 },
  none: { paddingVertical: Layout.baseMargin, textAlign: 'center' },
  card: {
    marginTop: Layout.smallMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.white,
    boxShadow: shadows.raised,
  },
  slides: { alignItems: 'flex-start' },
  slide: { padding: Layout.baseMargin },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: Layout.smallMargin, paddingTop: Layout.baseMargin },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.rumoraDarkgray, opacity: 0.4 },
  present: { backgroundColor: Colors.rumoraRed, opacity: 1 },
})
