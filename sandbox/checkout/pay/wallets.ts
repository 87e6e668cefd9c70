import { localised } from '../../core/language'
import { payButton, payPage } from '../../core/payPage'
import { Answer, refusal, route, success } from '../../core/route'
import { anything } from '../../core/schema'
import { pay } from './changes'
import { isPayable } from './payment'
import { wallets } from './records'
import { transactionWith } from './transaction'

for (const { type, name, returnPath, ends = { paid: '', cancelled: '' } } of wallets) {
  const page = returnPath && `/rumora${returnPath}`
  route('GET', 'pay', `${type}/:id`, { '...': anything }, ({ params }) => {
    const { order, payment } = transactionWith(params.id, type)
    const cancel = page ? `<a class="button" href="${page + ends.cancelled}">${localised('Cancel', 'Batal')}</a>` : ''
    const buttons = payButton(cancel, page ? `location.href = '${page + ends.paid}'` : '')
    const title = `${localised('Order', 'Pesanan')} ${order.orderId}`
    return payPage(name, title, payment.amount + payment.deposit, isPayable(order) ? buttons : undefined)
  })

  route('POST', 'pay', `${type}/:id`, {}, ({ params }) => {
    const { order, payment } = transactionWith(params.id, type)
    if (!isPayable(order)) return new Answer(refusal('There is nothing to pay'), {}, 409)
    pay(order, payment)
    return success({})
  })
}
