import { clock } from '../../core/clock'
import { Missing } from '../../core/collection'
import { escapeText } from '../../core/escapeText'
import { anything, count, flag, number, record, text } from '../../core/form'
import { idOf } from '../../core/id'
import { spokenText } from '../../core/language'
import { webPage } from '../../core/page'
import { Answer, refusal, route, success } from '../../core/route'
import { orders } from '../../stays/records'
import { pay, refusePayment } from './changes'
import { isPayable } from './payment'
import { cardStatus } from './replies'

/** The number of a card that the gateway does not know. */
const UNKNOWN = '4000000000000002'

/** Banks that refuse a card whatever its owner says, by how its number begins and ends. */
const refusals: Partial<Record<string, string>> = { '491111-1113': '05', '441111-1118': '503' }

/** The card whose bank does not return the address of its page. */
const SILENT = '451111-1112'

const digitsOf = (number: string) => number.replace(/[^\dX]/g, '')
const isKnown = (digits: string) => digits.length === 16 && digits !== UNKNOWN
const masked = (digits: string) => `${digits.slice(0, 6)}XXXXXX${digits.slice(-4)}`

const card = { card_number: text, 'card_exp_month?': text, 'card_exp_year?': text, client_key: text }
const ofPayment = { 'card_cvv?': text, 'token_id?': text, 'bank?': text, 'installment_term?': count }

route('GET', 'gateway', 'token', { ...card, ...ofPayment }, ({ query }) => {
  const digits = digitsOf(query.card_number)
  if (!isKnown(digits)) return { status_code: '400', status_message: 'Invalid card' }
  return { status_code: '200', token_id: `${digits.slice(0, 6)}-${digits.slice(-4)}-${idOf('cards', digits)}` }
})

route('GET', 'gateway', 'card/register', card, ({ query }) => {
  const digits = digitsOf(query.card_number)
  if (!isKnown(digits)) return { status_code: '400', status_message: 'Invalid card' }
  return { status_code: '200', saved_token_id: idOf('cards', digits), masked_card: masked(digits) }
})

const cardData = record({ account_number: text, exp_month: text, exp_year: text, cvn: text })
const newToken = { is_single_use: flag, should_authenticate: flag, amount: number, card_data: cardData }

route('POST', 'tokens', 'v2/credit_card_tokens', { key: 'tokens', ...newToken }, ({ body }) => {
  const { account_number: digits } = body.card_data
  return {
    id: idOf('tokens', digits),
    status: isKnown(digits) ? 'VERIFIED' : 'FAILED',
    masked_card_number: masked(digits),
    failure_reason: isKnown(digits) ? undefined : 'This card does not exist',
  }
})

route(
  'POST',
  'tokens',
  'credit_card_tokens/:id/authentications',
  { key: 'tokens', amount: number, card_cvn: text },
  ({ params }) => ({ id: params.id, status: 'VERIFIED' }),
)

function transaction(id: string) {
  const order = orders.find(({ payment }) => payment?.transactionId === id)
  if (order?.payment) return { order, payment: order.payment }
  throw new Missing(`transaction ${id}`)
}

route('GET', 'api', 'payments/checkMidtransStatus/:id', { key: 'app' }, ({ params }) =>
  cardStatus(transaction(params.id).payment),
)

/** The page on which the bank asks for a confirmation, and the final page of the gateway. */
route('GET', 'pay', 'card/token/rba/callback', { '...': anything }, ({ query }) =>
  webPage('Card', spokenText('Thank you', 'Terima kasih'), '', 'silent' in query),
)

route('GET', 'pay', 'card/:id', { '...': anything }, ({ params }) => {
  const { order, payment } = transaction(params.id)
  const isOpen = payment.paidAt === undefined && isPayable(order, clock.now())
  const isSilent = payment.card === SILENT
  const amount = payment.amount.toLocaleString('id')
  return webPage(
    spokenText('Card', 'Kartu'),
    `${spokenText('Order', 'Pesanan')} ${order.orderId}`,
    `<table><tr><td>${spokenText('Amount due', 'Jumlah tagihan')}<td align="right"><b>Rp ${escapeText(amount)}</b></table>
    ${isOpen ? buttonsTo(isSilent ? `${END}?silent` : END) : `<p>${spokenText('There is nothing to pay.', 'Tidak ada yang perlu dibayar.')}</p>`}`,
    isSilent,
  )
})

route('POST', 'pay', 'card/:id', { 'refuse?': text }, ({ params, body }) => {
  const { order, payment } = transaction(params.id)
  if (!isPayable(order, clock.now())) return new Answer(refusal('There is nothing to pay'), {}, 409)
  const code = body.refuse ?? refusals[payment.card ?? '']
  if (code) refusePayment(payment, code)
  else pay(order, payment)
  return success({})
})

const END = '/pay/card/token/rba/callback'

const buttonsTo = (end: string) => `
  <button class="main" onclick="answer({})">${spokenText('Pay', 'Bayar')}</button>
  <button onclick="answer({ refuse: '05' })">${spokenText('Decline', 'Tolak')}</button>
  <script>
    async function answer(body) {
      const headers = { 'content-type': 'application/json' }
      await fetch(location.pathname, { method: 'POST', headers, body: JSON.stringify(body) })
      location.href = '${end}'
    }
  </script>`
