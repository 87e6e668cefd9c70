import { escapeText } from '../core/escapeText'
import { anything } from '../core/form'
import { webPage } from '../core/page'
import { Answer, refusal, route, success } from '../core/route'

interface Bill {
  title: string
  /** Rupiah. */
  amount: number
  isPaid: boolean
  pay: () => void
}

/** A page of the brand's site that takes the money for a bill: `paymentPage('payment/rpm/:id', id => …)` */
export function paymentPage(path: `${string}/:id`, billWith: (id: string) => Bill | undefined) {
  route('GET', 'rumora', path, { '...': anything }, ({ params }) => {
    const bill = billWith(params.id)
    return bill ? pageFor(bill) : webPage('Rumora', 'This bill does not exist', '')
  })
  route('POST', 'rumora', path, {}, ({ params }) => {
    const bill = billWith(params.id)
    if (!bill || bill.isPaid) return new Answer(refusal('There is nothing to pay'), {}, 409)
    bill.pay()
    return success({})
  })
}

const pageFor = ({ title, amount, isPaid }: Bill) =>
  webPage(
    'Rumora',
    title,
    `<table><tr><td>Amount due<td align="right"><b>Rp ${escapeText(amount.toLocaleString('id'))}</b></table>
    ${isPaid ? '<p>This bill is paid.</p>' : buttons}`,
  )

const buttons = `
  <button class="main" onclick="pay()">Pay</button>
  <button onclick="result.textContent = 'The payment has failed.'">Fail</button>
  <p id="result" role="status"></p>
  <script>
    async function pay() {
      const { ok } = await fetch(location.href, { method: 'POST' }).catch(() => ({ ok: false }))
      result.textContent = ok ? 'Thank you, we have received your payment.' : 'The payment has failed.'
      if (ok) say('paymentSuccess')
    }
  </script>`
