import environment from '../../environment.json'
import { depositOf } from '../stays/home'
import type { Order } from '../stays/types'
import { guestOf, rupiah, type Texts } from './orderDocument'

const company = environment.COMPANY_NAME

export function contractFor(order: Order): Texts {
  const rent = rupiah(order.price)
  const deposit = rupiah(depositOf(order))
  return {
    en: {
      title: 'Rental Agreement',
      paragraphs: [
        `${company} lets the home named above, with everything on its inventory, to the guest for the time of the stay.`,
        `1. The rent is ${rent} for each period and is paid in advance. A deposit of ${deposit} is returned within 14 working days after the check-out, less open bills and damage.`,
        '2. Only the guest and those who are named in the booking live in the home. They follow the rules of the building and do not sublet.',
        '3. Rumora repairs what wears out. The guest reports damage at once and pays for what he or his visitors have broken.',
        '4. A guest who leaves early pays the rent until the end of the current period. Rumora may end the agreement when the rent is 14 days late.',
        '5. Both sides have read this agreement and sign it of their own free will.',
      ],
      signers: [
        ['For Rumora', company],
        ['Guest', guestOf(order)],
      ],
    },
    id: {
      title: 'Perjanjian Sewa',
      paragraphs: [
        `${company} menyewakan hunian tersebut di atas beserta seluruh isi daftar inventarisnya kepada tamu selama masa inap.`,
        `1. Harga sewa sebesar ${rent} per periode dibayar di muka. Deposit sebesar ${deposit} dikembalikan paling lambat 14 hari kerja setelah check-out, dikurangi tagihan dan kerusakan.`,
        '2. Hunian hanya ditempati oleh tamu dan orang yang tercantum dalam pesanan. Mereka menaati peraturan gedung dan tidak menyewakannya kembali.',
        '3. Rumora memperbaiki kerusakan akibat pemakaian wajar. Tamu segera melaporkan kerusakan dan mengganti barang yang dirusak oleh tamu atau tamunya.',
        '4. Tamu yang keluar lebih awal tetap membayar sewa sampai akhir periode berjalan. Rumora dapat mengakhiri perjanjian jika sewa terlambat 14 hari.',
        '5. Kedua pihak telah membaca perjanjian ini dan menandatanganinya tanpa paksaan.',
      ],
      signers: [
        ['Untuk Rumora', company],
        ['Tamu', guestOf(order)],
      ],
    },
  }
}
