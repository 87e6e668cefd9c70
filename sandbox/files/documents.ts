import { Missing } from '../core/collection'
import { propertyCalled } from '../property/records'
import { contractFor } from './contract'
import { forOrder, rupiah } from './orderDocument'
import type { PdfPage } from './pdf'

const invoice = forOrder(({ payment }) => {
  const total = rupiah((payment?.amount ?? 0) + (payment?.deposit ?? 0))
  return {
    en: {
      title: 'Invoice',
      paragraphs: [`Total: ${total}`, 'Thank you for your booking. This invoice is valid without a signature.'],
    },
    id: {
      title: 'Tagihan',
      paragraphs: [`Total: ${total}`, 'Terima kasih atas pesanan Anda. Tagihan ini sah tanpa tanda tangan.'],
    },
  }
})

const voucher = forOrder(() => ({
  en: {
    title: 'Hotel Voucher',
    paragraphs: ['Your room is paid for. Show this voucher and your identity card at the front desk.'],
  },
  id: {
    title: 'Voucher Hotel',
    paragraphs: ['Kamar Anda sudah dibayar. Tunjukkan voucher ini dan kartu identitas Anda kepada resepsionis.'],
  },
}))

function inventory(unit: string): PdfPage {
  const { name, inventories } = propertyCalled(unit)
  return {
    title: 'Inventaris / Inventory',
    facts: [['Unit', name], ...inventories.map(room => [room.name, room.furniture.join(', ')] as [string, string])],
    paragraphs: [
      'Beri tahu kami dalam 24 jam jika ada yang kurang atau rusak.',
      'Please tell us within 24 hours if anything is missing or broken.',
    ],
  }
}

function quickGuide(unit: string): PdfPage {
  const { name, checkinInstruction } = propertyCalled(unit)
  return {
    title: 'Panduan Singkat / Quick Guide',
    facts: [['Unit', name]],
    paragraphs: [
      `${checkinInstruction.id} Sakelar utama ada di samping pintu masuk. Matikan AC dan lampu saat Anda pergi.`,
      `${checkinInstruction.en} The main switch is beside the front door. Please switch off the AC and the lights when you leave.`,
    ],
  }
}

/** Documents about an order or a unit. Their names end with the code of the order or unit, as in "voucher-860005". */
const documentKinds: [start: string, pageOf: (id: string) => PdfPage][] = [
  ['contract-', forOrder(contractFor)],
  ['invoice-', invoice],
  ['voucher-', voucher],
  ['inventory-', inventory],
  ['quick-guide-', quickGuide],
]

const otherDocuments: Record<string, PdfPage> = {
  'rental-terms': {
    title: 'Ketentuan Sewa / Rental Terms',
    paragraphs: [
      'Pesanan berlaku setelah pembayaran diterima. Check-in memerlukan kartu identitas, dan deposit dikembalikan paling lambat 14 hari kerja setelah check-out.',
      'A booking is valid once it has been paid. Check-in requires an identity card, and the deposit is returned within 14 working days after check-out.',
    ],
  },
  'ketentuan-sewa-rumah': {
    title: 'Ketentuan Sewa Rumah',
    paragraphs: [
      'Rumah disewakan langsung oleh pemiliknya, per bulan atau per tahun. Listrik, air, dan iuran lingkungan dibayar oleh penyewa.',
    ],
  },
  'house-rental-terms': {
    title: 'House Rental Terms',
    paragraphs: [
      'The house is let by its owner, by the month or year. The tenant pays for electricity, water and the neighbourhood fee.',
    ],
  },
  'Ketentuan-Jual-Beli-Rumah-dan-Apartment-15032021-Pembeli': {
    title: 'Ketentuan Jual Beli',
    paragraphs: [
      'Rumora mempertemukan pembeli dengan penjual dan mendampingi keduanya sampai akta jual beli ditandatangani di hadapan notaris.',
      'Harga yang tercantum belum termasuk pajak dan biaya notaris. Tanda jadi dikembalikan jika pemeriksaan sertifikat menemukan masalah.',
    ],
  },
  'hemat-bulanan': {
    title: 'Hemat Bulanan / Monthly Savings',
    paragraphs: [
      'Harga hemat berlaku untuk sewa mulai dari satu bulan selama unit tersedia.',
      'The reduced price is for stays of a month or longer, while homes last.',
    ],
  },
  'panduan-ac-kamar-utama': {
    title: 'Panduan AC Kamar Utama',
    paragraphs: [
      'Matikan AC dengan remote, lalu turunkan sakelar bertanda "AC" di kotak listrik samping pintu masuk.',
      'Letakkan handuk di bawah unit AC dan tunggu teknisi kami. Jangan membuka penutupnya sendiri.',
    ],
  },
}

/** Returns the document with this name, such as "voucher-860005". */
export function documentCalled(name: string): PdfPage {
  const [start, pageOf] = documentKinds.find(([start]) => name.startsWith(start)) ?? []
  const page = start && pageOf ? pageOf(name.slice(start.length)) : otherDocuments[name]
  if (page) return page
  throw new Missing(`document ${name}`)
}
