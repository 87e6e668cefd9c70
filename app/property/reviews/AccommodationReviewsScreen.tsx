import { StyleSheet, View } from 'react-native'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { RumoraList } from '@/components/lists/RumoraList'
import { Layout } from '@/components/looks/StyleConstants'
import { MessageView } from '@/components/MessageView'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { RumoraText } from '@/components/RumoraText'
import type { ScreenProps } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts, type PlainTextKey } from '@/core/texts/i18n'

import type { RatedAspect } from '../record/records'
import { fetchAccommodationReview } from '../record/requests'
import { getAccommodationData } from '../selectors'
import type { ReviewSummary } from '../types'
import { showReportMenu } from './report'
import { ReviewSitePage } from './ReviewSitePage'
import { RumoraRatingBar } from './RumoraRatingBar'
import { RumoraReviewRow } from './RumoraReviewRow'

export default function AccommodationReviewsScreen({ route }: ScreenProps<'accommodationReviews'>) {
  const t = useTexts()
  const { review: loaded } = useAppSelector(getAccommodationData)
  const review = route.params.review ?? loaded
  const title = t('common.Reviews')
  return (
    <RumoraScreen
      header={<RumoraHeader title={title} renderRightItem={() => <RumoraNavigationButton type="close" />} />}
    >
      {review?.provider === 'tripadvisor' ? (
        <ReviewSitePage placeId={review.place_id} title={title} />
      ) : (
        <GuestReviews summary={review} />
      )}
    </RumoraScreen>
  )
}

type OwnReviews = Extract<ReviewSummary, { provider: 'tripreview' }>

/** Lists the reviews by guests. `summary` is null while they are loading, after a failure, and if there are none. */
function GuestReviews({ summary }: { summary: OwnReviews | null }) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const { isLoadingReview, accommodationReviewError } = useAppSelector(state => state.accommodationReducer)
  return (
    <RumoraList
      data={summary?.reviews ?? []}
      isLoading={!summary && isLoadingReview}
      error={summary ? null : accommodationReviewError}
      onRetry={() => dispatch(fetchAccommodationReview())}
      initialListSize={20}
      listHeaderComponent={summary ? <AspectRatings summary={summary} /> : undefined}
      renderRow={({ item }) => (
        <RumoraReviewRow
          review={item}
          showReportMenu={() => dispatch(showReportMenu({ from: 'reviews', author: item.name, text: item.review }))}
        />
      )}
      renderEmptyList={() => <MessageView icon="chatbubbles-outline" message={t('propPage.noReview')} />}
    />
  )
}

const aspects: [aspect: RatedAspect, label: PlainTextKey][] = [
  ['cleanliness', 'common.Cleanliness'],
  ['staff', 'common.Staff'],
  ['checkin', 'propPage.checkInOut'],
  ['affordability', 'common.Affordability'],
  ['location', 'common.Location'],
  ['satisfaction', 'common.Satisfaction'],
]

function AspectRatings({ summary }: { summary: OwnReviews }) {
  const t = useTexts()
  return (
    <View style={styles.ratings}>
      <RumoraText role="heading" size={18} bold style={styles.title}>
        {`${t('common.Reviews')} (${summary.reviews.length})`}
      </RumoraText>
      {aspects.map(([aspect, label]) => {
        const rating = summary[aspect]
        return (
          <View key={aspect} style={styles.rating}>
            <RumoraText numberOfLines={1} style={styles.label}>
              {t(label)}
            </RumoraText>
            <RumoraRatingBar rating={rating} />
            <RumoraText bold style={styles.value}>
              {rating === undefined ? '-' : (Math.round(rating * 10) / 10).toFixed(1)}
            </RumoraText>
          </View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  ratings: { gap: Layout.tinyMargin, padding: Layout.baseMargin, paddingBottom: Layout.mediumMargin },
  title: { marginBottom: Layout.smallMargin },
  rating: { flexDirection: 'row', alignItems: 'center' },
  label: { width: 110 },
  value: { width: 35, textAlign: 'right' },
})
