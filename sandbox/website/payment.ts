import { escapeText } from '../core/escapeText'
import { anything } from '../core/form'
import { spokenText } from '../core/language'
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
    return bill ? pageFor(bill) : webPage('Rumora', spokenText('This bill does not exist', 'Tagihan ini tidak ada'), '')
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
    `<table><tr><td>${spokenText('Amount due', 'Jumlah tagihan')}<td align="right"><b>Rp ${escapeText(amount.toLocaleString('id'))}</b></table>
    ${isPaid ? `<p>${spokenText('This bill is paid.', 'Tagihan ini sudah dibayar.')}</p>` : buttons()}`,
  )

const buttons = () => `
  <button class="main" onclick="pay()">${spokenText('Pay', 'Bayar')}</button>
  <button onclick="result.textContent = '${spokenText('The payment has failed.', 'Pembayaran gagal.')}'">${spokenText('Fail', 'Gagalkan')}</button>
  <p id="result" role="status"></p>
  <script>
    async function pay() {
      const { ok } = await fetch(location.href, { method: 'POST' }).catch(() => ({ ok: false }))
      result.textContent = ok ? '${spokenText('Thank you, we have received your payment.', 'Terima kasih, pembayaran Anda sudah kami terima.')}' : '${spokenText('The payment has failed.', 'Pembayaran gagal.')}'
      if (ok) say('paymentSuccess')
    }
  </script>`
