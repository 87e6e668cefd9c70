import { localised } from '../core/language'
import { webPage } from '../core/page'
import { payButton, payPage } from '../core/payPage'
import { Answer, refusal, route, success } from '../core/route'
import { anything } from '../core/schema'
import { translated } from '../property/translation'

interface Bill {
  title: string
  /** In rupiah. */
  amount: number
  isPaid: boolean
  pay: () => void
}

/** Adds a page for paying a bill to Rumora's website: `paymentPage('payment/rpm/:id', id => …)`. */
export function paymentPage(path: `${string}/:id`, billWith: (id: string) => Bill | undefined) {
  route('GET', 'rumora', path, { '...': anything }, ({ params }) => {
    const bill = billWith(params.id)
    if (!bill) return webPage('Rumora', localised('This bill does not exist', 'Tagihan ini tidak ada'), '')
    return payPage('Rumora', translated(bill.title), bill.amount, bill.isPaid ? undefined : buttons())
  })
  route('POST', 'rumora', path, {}, ({ params }) => {
    const bill = billWith(params.id)
    if (!bill || bill.isPaid) return new Answer(refusal('There is nothing to pay'), {}, 409)
    bill.pay()
    return success({})
  })
}

function buttons() {
  const failure = localised('The payment has failed.', 'Pembayaran gagal.')
  const fail = `<button onclick="result.textContent = '${failure}'">${localised('Fail', 'Gagalkan')}</button>`
  return payButton(fail, "say('paymentSuccess')")
}
