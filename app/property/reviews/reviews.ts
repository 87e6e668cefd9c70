import { i18n } from '@/core/texts/i18n'
import { dayOf, monthName, yearOf } from '@/core/time/day'

import type { PropertyData, RatedAspect, ReviewRecord } from '../record/records'

export interface GuestReview {
  name: string
  /** The month and year, such as "January 2027". */
  date: string
  /** Missing if the guest has given no ratings. */
  rate?: number
  review: string
}

export interface FeaturedReview extends GuestReview {
  strippedReview: string
  isStripped: boolean
}

/** Average ratings from 1 to 5. A category without ratings is missing. */
type AverageRatings = Partial<Record<RatedAspect | 'rating', number>>

/** The reviews of a home. They come from an external site or from our own guests. */
export type ReviewSummary =
  | ({ provider: 'tripadvisor'; reviews?: object[] } & Omit<NonNullable<PropertyData['tripAdvisorRating']>, 'reviews'>)
  | ({ provider: 'tripreview'; reviews: GuestReview[]; featuredReview: FeaturedReview[] } & AverageRatings)

/** The categories that count for the rating of a single review. The location only counts for the rating of the home. */
const STAY_ASPECTS: RatedAspect[] = ['cleanliness', 'satisfaction', 'affordability', 'checkin', 'staff']
const ASPECTS: RatedAspect[] = [...STAY_ASPECTS, 'location']

const REVIEWED_HERE = ['apartment', 'house', 'villa']
const MAX_FEATURED = 5

/** How many characters of a long review are shown before the user expands it. */
export const SHORT_REVIEW = 150

export function reviewSummaryOf(property: PropertyData, records: ReviewRecord[] | null): ReviewSummary | null {
  const { tripAdvisorRating, propertyType = '' } = property
  if (tripAdvisorRating?.place_id) return { provider: 'tripadvisor', ...tripAdvisorRating }
  if (!records || !REVIEWED_HERE.includes(propertyType.toLowerCase())) return null

  const reviews = records.map(reviewOf).sort((one, other) => (other.rate ?? 0) - (one.rate ?? 0))
  const marks = Object.fromEntries(
    ASPECTS.map(aspect => [aspect, meanOf(records.map(({ ratings }) => ratings?.[aspect]))]),
  )
  return {
    provider: 'tripreview',
    reviews,
    featuredReview: reviews.slice(0, MAX_FEATURED).map(shortenedReview),
    ...marks,
    rating: meanOf(Object.values(marks)),
  }
}

function reviewOf({ user, booking, username, dateCreated, ratings, review = '' }: ReviewRecord): GuestReview {
  const isOfBooking = Boolean(user && booking)
  const day = isOfBooking ? booking?.formattedCheckinDate : dateCreated && dayOf(dateCreated)
  return {
    name: (isOfBooking ? booking?.guestName : username) ?? '',
    date: day ? `${monthName(day, i18n.locale)} ${yearOf(day)}` : '',
    rate: meanOf(STAY_ASPECTS.map(aspect => ratings?.[aspect])),
    review,
  }
}

function meanOf(marks: (number | string | undefined)[]): number | undefined {
  const given = marks.filter(mark => mark !== undefined && mark !== '').map(Number)
  return given.length > 0 ? given.reduce((sum, mark) => sum + mark, 0) / given.length : undefined
}

function shortenedReview(review: GuestReview): FeaturedReview {
  const { review: text } = review
  const isStripped = text.length > SHORT_REVIEW
  return { ...review, isStripped, strippedReview: isStripped ? `${text.slice(0, SHORT_REVIEW)}...` : text }
}
