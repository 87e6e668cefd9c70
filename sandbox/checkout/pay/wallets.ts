import { localised } from '../../core/language'
import { payButton, payPage } from '../../core/payPage'
import { Answer, refusal, route, success } from '../../core/route'
import { anything } from '../../core/schema'
import { pay } from './changes'
import { isPayable } from './payment'
import { wallets } from './records'
import { transactionWith } from './transaction'

for (const { type, name, paid, cancelled } of wallets) {
  route('GET', 'pay', `${type}/:id`, { '...': anything }, ({ params }) => {
    const { order, payment } = transactionWith(params.id, type)
    const cancel = cancelled ? `<a class="button" href="${cancelled}">${localised('Cancel', 'Batal')}</a>` : ''
    const buttons = payButton(cancel, paid ? `location.href = '${paid}'` : '')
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
