import type { Day } from '@/core/time/day'

import { day } from '../core/clock'
import { collection } from '../core/collection'
import { idOf } from '../core/id'
import type { BilingualText } from '../core/language'

interface Question {
  _id: string
  /** The id of the property. */
  property: string
  /** The name of the user. */
  user: string
  date: Day
  text: BilingualText
  answer?: { date: Day; text: BilingualText }
}

export const questions = collection<Question>('questions', () => [
  {
    _id: idOf('questions', 'parking'),
    property: idOf('properties', 'KEN12A'),
    user: 'Maya Kusuma',
    date: day(-20),
    text: { en: 'Is there a parking space for the unit?', id: 'Apakah unit ini punya tempat parkir?' },
    answer: {
      date: day(-19),
      text: {
        en: 'Yes, one on basement 2. Please send us your licence plate number before you arrive.',
        id: 'Ada, satu di basement 2. Mohon kirim nomor polisi kendaraan Anda sebelum tiba.',
      },
    },
  },
  {
    _id: idOf('questions', 'cat'),
    property: idOf('properties', 'KEN12A'),
    user: 'Rudi Hartono',
    date: day(-2),
    text: { en: 'Can I bring my cat?', id: 'Boleh bawa kucing?' },
  },
])
