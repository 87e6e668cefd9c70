import { formatDay } from '@/core/time/day'

import { day } from '../core/clock'
import { idOf } from '../core/id'
import { localised } from '../core/language'
import { bareSuccess, refusal, route, success } from '../core/route'
import { count, date, flag, inText, text } from '../core/schema'
import { modifications } from './modifications'
import { questions } from './questions'
import { propertyWithId } from './records'
import { reviews } from './reviews'

route('GET', 'api', 'tripReviews/getByPropertyId/:propertyId', { key: 'app' }, ({ params, language }) =>
  success(
    reviews
      .filter(({ property }) => property === params.propertyId)
      .map(({ name, date, ratings, review, gaps }) => ({
        username: name,
        dateCreated: date,
        ratings,
        review: review[language],
        ...gaps,
      })),
  ),
)

route('GET', 'api', 'qnasProperty', { key: 'app', propertyId: text }, ({ query, language }) =>
  success(
    questions
      .filter(({ property }) => property === query.propertyId)
      .map(({ user, date, text, answer }) => ({
        user: { name: user },
        date: formatDay(date, language),
        text: text[language],
        answer: answer && { date: formatDay(answer.date, language), text: answer.text[language] },
      })),
  ),
)

route('POST', 'api', 'qnas', { key: 'user', propertyId: text, text }, ({ body, user, now }) => {
  const text = body.text.trim()
  if (text === '') return refusal(localised('Please write your question', 'Mohon tulis pertanyaan Anda'))
  questions.unshift({
    _id: idOf('questions', `${user.genId} ${now}`),
    property: propertyWithId(body.propertyId)._id,
    user: user.name,
    date: day(0),
    text: { en: text, id: text },
  })
  return success({})
})

route('GET', 'api', 'nonStructuralModifications', { key: 'user' }, () => success(modifications))

const guest = { email: text, phone: text, numberOfGuests: inText(count) }

const enquiry = {
  ...guest,
  genId: text,
  hotelName: text,
  roomName: text,
  formattedCheckInDate: date,
  formattedCheckOutDate: date,
  url: text,
}

/** The fields of the contact forms for homes to rent, homes for sale and buildings. */
const contactForm = {
  ...guest,
  name: text,
  'duration?': inText(count),
  'formattedCheckInDate?': date,
  'hotel?': text,
  'hotelRoom?': text,
  'url?': text,
  'building?': text,
  'isLeadsPfs?': flag,
  'captchaToken?': text,
}

// Enquiries are not stored. Tests find them in the call log.
route('POST', 'api', 'hotels/checkAvailability', { key: 'app', ...enquiry }, () => bareSuccess({}))
route('POST', 'api', 'yearlyLeads', { key: 'app', ...contactForm }, () => bareSuccess({}))
