import { escapeText } from './escapeText'
import { localised } from './language'
import { webPage } from './page'

/** Returns a page for paying an amount in rupiah. Without `buttons`, the page says that there is nothing to pay. */
export const payPage = (site: string, title: string, amount: number, buttons?: string, isSilent?: boolean) =>
  webPage(
    site,
    title,
    `<table><tr><td>${localised('Amount due', 'Jumlah tagihan')}
      <td align="right"><b>Rp ${escapeText(amount.toLocaleString('id'))}</b></table>
    ${buttons ?? `<p>${localised('There is nothing to pay.', 'Tidak ada yang perlu dibayar.')}</p>`}`,
    isSilent,
  )

/**
 * Returns a button that pays by sending a POST to the URL of the page, followed by the buttons in `others`.
 * `afterwards` is a script that runs after a successful payment.
 */
export const payButton = (others: string, afterwards: string) => `
  <button class="main" onclick="pay()">${localised('Pay', 'Bayar')}</button>
  ${others}
  <p id="result" role="status"></p>
  <script>
    async function pay() {
      const { ok } = await fetch(location.pathname, { method: 'POST' }).catch(() => ({ ok: false }))
      result.textContent = ok
        ? '${localised('Thank you, we have received your payment.', 'Terima kasih, pembayaran Anda sudah kami terima.')}'
        : '${localised('The payment has failed.', 'Pembayaran gagal.')}'
      if (!ok) return
      ${afterwards}
    }
  </script>`
