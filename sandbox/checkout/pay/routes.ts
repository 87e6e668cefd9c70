import { users } from '../../account/records'
import { localised } from '../../core/language'
import { bareSuccess, refusal, route, success } from '../../core/route'
import { date, number, text } from '../../core/schema'
import { latestUser } from '../../core/sessions'
import './cards'
import './events'
import { cardPromos, paymentMethods, payoutBanks } from './records'
import './wallets'

const forBid = { platforms: text, 'section?': text, 'bidId?': text, 'formattedCheckinDate?': date }

/** Returns the payment methods. The keys are their groups: `{ gopay: …, credit_card: … }`. */
route('GET', 'api', 'paymentTypesDelta', { key: 'app', ...forBid }, () =>
  success(Object.fromEntries(paymentMethods.map(({ group, ...method }) => [group, method]))),
)

const card = { userId: text, hotelId: text, bin: text, hashcc: text, purchase: number, bidId: text }

route('GET', 'api', 'ccPromos', { key: 'user', ...card }, ({ query }) => {
  const promo = cardPromos.find(({ bin }) => bin === query.bin)
  return bareSuccess(promo ? { _id: promo._id, amount: promo.amount, note: promo.note } : {})
})

route('GET', 'api', 'banks/iris', { key: 'app' }, () => bareSuccess(payoutBanks))

/**
 * Returns the owner of a bank account, which is the user who has signed in last. Account numbers that end in 000 have no
 * known owner, and account numbers that end in 999 do not exist.
 */
route('GET', 'api', 'banks/iris/check', { key: 'app', accountNumber: text, bank: text }, ({ query }) => {
  const { accountNumber } = query
  const owner = users.find(({ genId }) => genId === latestUser())
  if (!owner || accountNumber.endsWith('000'))
    return refusal(
      localised('We could not find out who holds this account', 'Pemilik rekening ini tidak dapat ditemukan'),
    )
  if (accountNumber.endsWith('999')) {
    return {
      ...refusal(localised('There is no such account', 'Rekening ini tidak ada')),
      error_message: 'Account not found',
    }
  }
  return success({ account_name: owner.name })
})
