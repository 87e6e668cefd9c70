import { collection } from '../core/collection'
import { idOf } from '../core/id'

/** What a support chat can be about: a question with its ready answer, or an issue. */
interface Topic {
  _id: string
  name: string
  /** Only questions have one. */
  category?: string
  response?: string
}

const question = (category: string, name: string, response: string): Topic => ({
  _id: idOf('topics', name),
  name,
  category,
  response,
})

const issue = (name: string): Topic => ({ _id: idOf('topics', name), name })

export const topics = collection<Topic>('topics', () => [
  question(
    'Showing Unit',
    'Can I see the unit before I book?',
    'Yes. Units let by the month or year can be visited. Choose "Request Showing" on the page of the unit, and we call you to agree on a time.',
  ),
  question(
    'Showing Unit',
    'How long does a showing take?',
    'About half an hour. Our staff waits for you at the lobby and shows you the unit and the building.',
  ),
  question(
    'Unit Availability',
    'Is the unit on the page still free?',
    'The calendar on the page of a unit shows every free day. If the day you want is taken, look for similar units nearby.',
  ),
  question(
    'Unit Availability',
    'Can I extend my stay?',
    'Open your booking and choose "Extend". As long as nobody else has booked the unit, you can stay on.',
  ),
  question(
    'Payment',
    'How can I pay?',
    'By virtual account, bank transfer, card, e-wallet or instalments. Your booking is confirmed as soon as the money has arrived.',
  ),
  question(
    'Payment',
    'When do I get my deposit back?',
    'Within 14 working days after check-out, on the bank account that you name in your booking.',
  ),
  question(
    'Check-in',
    'What do I need for the check-in?',
    'An identity card or passport. Fill in the online check-in before you arrive, and the key is ready for you.',
  ),
  issue('Payment'),
  issue('Check-in'),
  issue('Broken item'),
  issue('Refund'),
  issue('Other'),
])
