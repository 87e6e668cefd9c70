import { collection } from '../core/collection'
import { idOf } from '../core/id'
import type { BilingualText } from '../core/language'

/** A topic of the support chat: a question with its answer, or an issue. */
interface Topic {
  _id: string
  name: BilingualText
  /** Only questions have a category. */
  category?: BilingualText
  response?: BilingualText
}

const topic = (name: BilingualText, more: Partial<Topic> = {}): Topic => ({
  _id: idOf('topics', name.en),
  name,
  ...more,
})

const showing = { en: 'Showing Unit', id: 'Melihat Unit' }
const availability = { en: 'Unit Availability', id: 'Ketersediaan Unit' }
const payment = { en: 'Payment', id: 'Pembayaran' }
const checkIn = { en: 'Check-in', id: 'Check-in' }

export const topics = collection<Topic>('topics', () => [
  topic(
    { en: 'Can I see the unit before I book?', id: 'Bisakah saya melihat unit sebelum memesan?' },
    {
      category: showing,
      response: {
        en: 'Yes. Units let by the month or year can be visited. Choose "Request Showing" on the page of the unit, and we call you to agree on a time.',
        id: 'Bisa, untuk unit sewa bulanan dan tahunan. Pilih "Ajukan Cek Unit" di halaman unit, lalu kami menelepon Anda untuk mengatur waktunya.',
      },
    },
  ),
  topic(
    { en: 'How long does a showing take?', id: 'Berapa lama kunjungan unit berlangsung?' },
    {
      category: showing,
      response: {
        en: 'About half an hour. Our staff waits for you at the lobby and shows you the unit and the building.',
        id: 'Sekitar setengah jam. Staf kami menunggu Anda di lobi, lalu menunjukkan unit dan gedungnya.',
      },
    },
  ),
  topic(
    { en: 'Is the unit on the page still free?', id: 'Apakah unit di halaman ini masih kosong?' },
    {
      category: availability,
      response: {
        en: 'The calendar on the page of a unit shows every free day. If the day you want is taken, look for similar units nearby.',
        id: 'Kalender di halaman unit menunjukkan semua tanggal kosong. Jika tanggal Anda sudah terisi, lihat unit serupa di sekitarnya.',
      },
    },
  ),
  topic(
    { en: 'Can I extend my stay?', id: 'Bisakah saya memperpanjang masa inap?' },
    {
      category: availability,
      response: {
        en: 'Open your booking and choose "Extend". As long as nobody else has booked the unit, you can stay on.',
        id: 'Buka pesanan Anda dan pilih "Perpanjang". Selama unit belum dipesan orang lain, Anda bisa tetap tinggal.',
      },
    },
  ),
  topic(
    { en: 'How can I pay?', id: 'Bagaimana cara membayar?' },
    {
      category: payment,
      response: {
        en: 'By virtual account, bank transfer, card, e-wallet or instalments. Your booking is confirmed as soon as the money has arrived.',
        id: 'Lewat virtual account, transfer bank, kartu, dompet digital, atau cicilan. Pesanan dikonfirmasi begitu pembayaran kami terima.',
      },
    },
  ),
  topic(
    { en: 'When do I get my deposit back?', id: 'Kapan deposit saya dikembalikan?' },
    {
      category: payment,
      response: {
        en: 'Within 14 working days after check-out, on the bank account that you name in your booking.',
        id: 'Paling lambat 14 hari kerja setelah check-out, ke rekening yang Anda isi di pesanan.',
      },
    },
  ),
  topic(
    { en: 'What do I need for the check-in?', id: 'Apa yang perlu saya siapkan untuk check-in?' },
    {
      category: checkIn,
      response: {
        en: 'An identity card or passport. Fill in the online check-in before you arrive, and the key is ready for you.',
        id: 'KTP atau paspor. Isi check-in online sebelum Anda tiba, dan kunci sudah kami siapkan.',
      },
    },
  ),
  topic(payment),
  topic(checkIn),
  topic({ en: 'Broken item', id: 'Barang rusak' }),
  topic({ en: 'Refund', id: 'Pengembalian dana' }),
  topic({ en: 'Other', id: 'Lainnya' }),
])
