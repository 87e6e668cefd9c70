import { StyleSheet } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { GreyBlock } from '@/components/GreyBlock'
import { Layout } from '@/components/looks/StyleConstants'
import { PROPERTY_MANAGEMENT_TYPE } from '@/core/constants'
import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { RatingTag, ratingText } from '@/homes/RatingTag'

import { getAccommodationData, type AccommodationPage } from '../../selectors'

/** Shows the rating of the home. Pressing it opens the reviews. */
export function RatingChip({ onPress }: { onPress: () => void }) {
  const t = useTexts()
  const { data, review } = useAppSelector(getAccommodationData)
  const isLoading = useAppSelector(state => state.accommodationReducer.isLoadingReview)
  if (!data || isLoading) return <GreyBlock style={styles.waiting} />

  const rating = shownRating(data, review)
  if (rating === undefined) return null
  const count = review?.reviews?.length ?? 0
  if (rating === 0 || count === 0) return <RatingTag rating={rating} />
  return (
    <RumoraPressable
      aria-label={`${ratingText(rating)}, ${t('common.reviews', { count })}`}
      hitSlop={Layout.smallMargin}
      onPress={onPress}
      {...generateTestLabel('rating-chip')}
    >
      <RatingTag rating={rating} />
    </RumoraPressable>
  )
}

type Rated = Pick<NonNullable<AccommodationPage['data']>, 'rating' | 'stars' | 'isHotel' | 'propertyManagementType'>

/** Returns the rating by guests or the stars of a hotel. 0 is shown as "NEW", and undefined is not shown. */
export function shownRating(property: Rated, review: { provider: string } | null): number | undefined {
  const { rating = 0, stars = 0, isHotel, propertyManagementType: type } = property
  const isRated = review?.provider === 'tripreview' || type === PROPERTY_MANAGEMENT_TYPE.RTR
  if (isRated && rating > 0) return rating
  if (type === PROPERTY_MANAGEMENT_TYPE.RPM && !rating) return 0
  return isHotel && stars > 0 ? stars : undefined
}

const styles = StyleSheet.create({
  waiting: { width: 60, height: 25 },
})
