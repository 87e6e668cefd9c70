import type { Translation } from '@/core/texts/translation'

import type { rumoraPoint as english } from './rumoraPoint.en'

export const rumoraPoint: Translation<typeof english> = {
  rumoraPoint: {
    whatIs: {
      label: 'Apa itu Rumora Rewards?',
      label2: 'Apa itu Rumora Reward Point?',
      desc1:
        'Rumora Rewards adalah program loyalitas dari %{website}. Setiap pemesanan harian memberi Anda poin yang kami sebut Rumora Point.',
      desc2:
        'Poin dapat ditukar dengan diskon untuk pemesanan berikutnya di %{website}. Poin hanya diperoleh dari pemesanan harian dan tidak dapat diuangkan.',
    },
    howToUse: {
      label: 'Cara Menggunakan Rumora Point',
      label2: 'Cara Menggunakan Rumora Reward Point',
      desc1: 'Pilih properti, tentukan tanggal menginap, lalu kirim pesanan Anda.',
      desc2: 'Setelah pesanan diterima atau sedang menunggu persetujuan, isi detail tamu dan lanjutkan ke pembayaran.',
      desc3:
        'Di halaman pembayaran, tekan Pakai Rumora Point dan pilih jumlah poinnya. Total pembayaran langsung berkurang.',
    },
    howToGet: {
      label: 'Bagaimana Cara Mendapatkan Rumora Rewards?',
      desc1:
        'Pesan dan bayar akomodasi harian, lalu poin akan masuk ke akun Anda. Pemesanan bulanan dan tahunan tidak menghasilkan poin.',
      desc2: 'Poin berlaku selama 365 hari sejak diperoleh. Tanggal kedaluwarsanya dapat dilihat di riwayat poin.',
    },
    use: {
      label: 'Bagaimana Cara Menukar Rumora Rewards?',
      desc1: 'Poin ditukar dalam kelipatan 200, jadi Anda memerlukan minimal 200 poin untuk mendapatkan diskon.',
      andSoOn: 'dan seterusnya',
    },
    tnc: {
      desc1:
        'Setiap orang hanya boleh mengumpulkan poin dengan satu akun %{website}. Poin dan pesanan yang diperoleh melalui akun ganda, pesanan fiktif, atau penyalahgunaan lain dapat dibatalkan.',
      desc2:
        '%{companyName} dapat mengubah atau mengakhiri program Rumora Rewards. Poin yang sudah terkumpul tidak dapat dituntut dalam bentuk pembayaran atau ganti rugi.',
    },
    faq: 'FAQ Rumora Rewards',
    history: 'Riwayat Rumora Point',
    history2: 'Riwayat Rumora Point',
    expires: 'Hingga %{date}',
    sources: { REWARD: 'HADIAH', BOOKING: 'PEMESANAN' },
  },
}
