import { clock } from '../../core/clock'
import { Missing } from '../../core/collection'
import { escapeText } from '../../core/escapeText'
import { anything, text } from '../../core/form'
import { spokenText } from '../../core/language'
import { webPage } from '../../core/page'
import { Answer, refusal, route, success } from '../../core/route'
import { orders } from '../../stays/records'
import { pay } from './changes'
import { isPayable } from './payment'

/** The wallets with a payment page, and the page that each opens at the end. */
const wallets = {
  gopay: { name: 'GoPay', end: undefined },
  shopeepay: { name: 'ShopeePay', end: undefined },
  dana: { name: 'DANA', end: { paid: '/rumora/payment/dana', left: '/rumora/payment/dana' } },
  kredivo: {
    name: 'Kredivo',
    end: { paid: '/rumora/payment/waiting?tr_status=settlement', left: '/rumora/payment/waiting?tr_status=cancel' },
  },
}

type Wallet = keyof typeof wallets

function paidWith(wallet: Wallet, id: string) {
  const order = orders.find(({ payment }) => payment?.transactionId === id && payment.paymentType === wallet)
  if (order?.payment) return { order, payment: order.payment }
  throw new Missing(`transaction ${id}`)
}

for (const wallet of Object.keys(wallets) as Wallet[]) {
  const { name, end } = wallets[wallet]

  route('GET', 'pay', `${wallet}/:id`, { '...': anything }, ({ params }) => {
    const { order, payment } = paidWith(wallet, params.id)
    const amount = (payment.amount + payment.deposit).toLocaleString('id')
    const isOpen = isPayable(order, clock.now()) && payment.paidAt === undefined
    return webPage(
      name,
      `${spokenText('Order', 'Pesanan')} ${order.orderId}`,
      `<table><tr><td>${spokenText('Amount due', 'Jumlah tagihan')}<td align="right"><b>Rp ${escapeText(amount)}</b></table>
      ${isOpen ? buttonsTo(end) : `<p>${spokenText('There is nothing to pay.', 'Tidak ada yang perlu dibayar.')}</p>`}`,
    )
  })

  route('POST', 'pay', `${wallet}/:id`, { 'qr?': text }, ({ params }) => {
    const { order, payment } = paidWith(wallet, params.id)
    if (!isPayable(order, clock.now())) return new Answer(refusal('There is nothing to pay'), {}, 409)
    pay(order, payment)
    return success({})
  })
}

const buttonsTo = (end?: { paid: string; left: string }) => `
  <button class="main" onclick="pay()">${spokenText('Pay', 'Bayar')}</button>
  ${end ? `<a class="button" href="${end.left}">${spokenText('Cancel', 'Batal')}</a>` : ''}
  <p id="result" role="status"></p>
  <script>
    async function pay() {
      const { ok } = await fetch(location.pathname, { method: 'POST' }).catch(() => ({ ok: false }))
      result.textContent = ok ? '${spokenText('Thank you, we have received your payment.', 'Terima kasih, pembayaran Anda sudah kami terima.')}' : '${spokenText('The payment has failed.', 'Pembayaran gagal.')}'
      const end = ${JSON.stringify(end?.paid ?? '')}
      if (ok && end) location.href = end
    }
  </script>`
