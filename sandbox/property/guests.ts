import type { Day } from '@/core/day'

import { day, startOf } from '../core/clock'
import { collection } from '../core/collection'
import { idOf } from '../core/id'

interface Review {
  _id: string
  /** Id. */
  property: string
  name: string
  date: number
  /** 1 to 5; a guest may leave some out. */
  ratings: Record<string, number>
  review: string
}

const review = (name: string, daysAgo: number, ratings: Record<string, number>, text: string): Review => ({
  _id: idOf('reviews', name),
  property: idOf('properties', 'KEN12A'),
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
    'Bright and quiet, with a view over half of the city. The pool was never crowded, the lift never slow, and the staff in the lobby knew all of our names!',
  ),
  review('Andi Wibowo', 25, { affordability: 5 }, 'Everything as in the pictures. I will be back.'),
  review(
    'Sarah Lim',
    41,
    { checkin: 3, staff: 4 },
    'Lovely flat. The check-in took a while, since many guests came at once.',
  ),
  review('Rudi Hartono', 66, { cleanliness: 4, satisfaction: 4 }, 'Good place to work from, the internet is fast.'),
  review('Nina Zahra', 90, { location: 4 }, 'Five minutes on foot to the station.'),
  {
    ...review('Tom Becker', 130, {}, 'Nice unit.'),
    ratings: { cleanliness: 3, satisfaction: 4, affordability: 4, checkin: 4, location: 5 },
  },
])

interface Question {
  _id: string
  /** Id. */
  property: string
  user: string
  date: Day
  text: string
  answer?: { date: Day; text: string }
}

export const questions = collection<Question>('questions', () => [
  {
    _id: idOf('questions', 'parking'),
    property: idOf('properties', 'KEN12A'),
    user: 'Maya Kusuma',
    date: day(-20),
    text: 'Is there a parking space for the unit?',
    answer: {
      date: day(-19),
      text: 'Yes, one on basement 2. Please tell us the number of your car before you arrive.',
    },
  },
  {
    _id: idOf('questions', 'cat'),
    property: idOf('properties', 'KEN12A'),
    user: 'Rudi Hartono',
    date: day(-2),
    text: 'Can I bring my cat?',
  },
])
