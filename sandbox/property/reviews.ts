import { day, startOf } from '../core/clock'
import { collection } from '../core/collection'
import type { Gaps } from '../core/gaps'
import { idOf } from '../core/id'
import type { BilingualText } from '../core/language'
import { properties } from './records'
import type { Property } from './types'

interface Review {
  _id: string
  /** The id of the property. */
  property: string
  name: string
  date: number
  /** The rating from 1 to 5 for each aspect, such as "location". Guests can skip aspects. */
  ratings: Record<string, number>
  review: BilingualText
  gaps?: Gaps
}

const review = (
  name: string,
  daysAgo: number,
  ratings: Record<string, number>,
  text: BilingualText,
  genId = 'KEN12A',
): Review => ({
  _id: idOf('reviews', `${genId} ${name}`),
  property: idOf('properties', genId),
  name,
  date: startOf(day(-daysAgo)),
  ratings: { cleanliness: 5, satisfaction: 5, affordability: 4, checkin: 5, staff: 5, location: 5, ...ratings },
  review: text,
})

export const reviews = collection<Review>('reviews', () => [
  review(
    'Maya Kusuma',
    12,
    {},
    {
      en: 'Bright and quiet, with a view over half of the city. The pool was never crowded, the lift never slow, and the staff in the lobby knew all of our names!',
      id: 'Terang dan tenang, dengan pemandangan ke separuh kota. Kolamnya tidak pernah ramai, liftnya tidak pernah lama, dan staf lobi hafal nama kami semua!',
    },
  ),
  review(
    'Andi Wibowo',
    25,
    { affordability: 5 },
    {
      en: 'The unit is just like in the photos. We will be back.',
      id: 'Unitnya persis seperti di foto. Pasti balik lagi.',
    },
  ),
  review(
    'Sarah Lim',
    41,
    { checkin: 3, staff: 4 },
    {
      en: 'Lovely flat. The check-in took a while, since many guests came at once.',
      id: 'Apartemennya nyaman. Check-in agak lama karena banyak tamu datang bersamaan.',
    },
  ),
  review(
    'Rudi Hartono',
    66,
    { cleanliness: 4, satisfaction: 4, checkin: 4 },
    { en: 'Good for working, the internet is fast.', id: 'Enak buat kerja, internetnya kencang.' },
  ),
  review(
    'Nina Zahra',
    90,
    { location: 4 },
    { en: 'Five minutes on foot to the station.', id: 'Lima menit jalan kaki ke stasiun.' },
  ),
  {
    ...review('Tom Becker', 130, {}, { en: 'Nice unit.', id: 'Unitnya bagus.' }),
    ratings: { cleanliness: 4, satisfaction: 3, affordability: 4, checkin: 4, location: 4 },
  },
  // The ratings of some hotels come from another website, together with their reviews.
  ...properties
    .filter(({ genId, rating, tripAdvisorRating }) => genId !== 'KEN12A' && rating > 0 && !tripAdvisorRating)
    .flatMap(reviewsOf),
])

const noText = { en: '', id: '' }

const opinions: [name: string, text: BilingualText][] = [
  ['Putri Ananda', { en: 'Clean, quiet and just like in the photos.', id: 'Bersih, tenang, dan sesuai foto.' }],
  [
    'Bayu Saputra',
    {
      en: 'The right price for this area. The staff answers quickly.',
      id: 'Harganya pas untuk daerah ini. Stafnya cepat membalas.',
    },
  ],
  [
    'Grace Tanujaya',
    { en: 'The bed was great, the kitchen had all we needed.', id: 'Kasurnya nyaman, dapurnya lengkap.' },
  ],
  [
    'Fajar Nugroho',
    {
      en: 'Some noise from the street in the morning, otherwise comfortable.',
      id: 'Agak bising dari jalan kalau pagi, selebihnya nyaman.',
    },
  ],
  [
    'Emma Wright',
    {
      en: 'Easy check-in and fast internet. We stayed a week longer than planned.',
      id: 'Check-in mudah dan internetnya kencang. Kami menambah seminggu dari rencana.',
    },
  ],
  ['Yusuf Hakim', noText],
]

/** The aspects that count for the stars of a single review. The location only counts for the home. */
const stayAspects = ['cleanliness', 'satisfaction', 'affordability', 'checkin', 'staff']

/** Returns two or four reviews. Their stars average to the rating of the home, and so do the ratings of all aspects. */
function reviewsOf({ genId, rating }: Property): Review[] {
  const n = Number(genId.replace(/\D/g, ''))
  // With an even number of reviews, whole marks can average to any rating with one decimal.
  const count = n % 2 === 0 ? 2 : 4
  const marks = marksFor(rating, count * stayAspects.length)
  const locationMarks = marksFor(rating, count)
  return Array.from({ length: count }, (_, index) => {
    const [name, text] = opinions[(n + index) % opinions.length] ?? ['', noText]
    const ratings: Review['ratings'] = { location: locationMarks[index] ?? 0 }
    stayAspects.forEach((aspect, column) => (ratings[aspect] = marks[index * stayAspects.length + column] ?? 0))
    return {
      ...review(name, 9 + ((17 * n + 31 * index) % 200), ratings, text, genId),
      gaps: text.en === '' ? { review: null } : undefined,
    }
  })
}

/** Returns whole marks that average to the rating, the best first. */
function marksFor(rating: number, count: number): number[] {
  const lowest = Math.floor(rating)
  const better = Math.round((rating - lowest) * count)
  return Array.from({ length: count }, (_, place) => (place < better ? lowest + 1 : lowest))
}
