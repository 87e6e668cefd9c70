import type { Translation } from '@/core/texts/translation'

import type { hotelsTexts as english } from './texts.en'

export const hotelsTexts: Translation<typeof english> = {
  expedia: {
    nonRefundInfo: {
      title: 'Non Refundable',
      desc: 'Jika Anda mengubah atau membatalkan pemesanan, Anda tidak akan mendapatkan refund atau kredit untuk digunakan saat menginap berikutnya. Kebijakan ini akan berlaku terlepas dari kondisi COVID-19, sesuai undang-undang perlindungan konsumen setempat.',
    },
    standartRate: {
      title: 'Informasi',
      desc: 'Harga yang dicoret adalah harga standar properti di situs web kami, seperti yang diberikan properti berdasarkan pencarian Anda.',
    },
    taxInfo: {
      title: 'Information',
      desc: 'Biaya ini termasuk perkiraan jumlah pajak yang dibayarkan oleh penyedia layanan perjalanan (yaitu hotel, perusahaan persewaan mobil), dan/atau pajak yang kami bayarkan, kepada otoritas pajak atas pemesanan Anda (termasuk namun tidak terbatas pada penjualan, hunian, dan pajak pertambahan nilai). Jumlah ini juga dapat mencakup jumlah yang dibebankan kepada kami untuk biaya resor, biaya kebersihan, dan biaya lain dan/atau biaya yang kami, hotel dan/atau situs tempat Anda memesan, tetap sebagai bagian dari kompensasi kami dan/atau layanan mereka, yang bervariasi berdasarkan faktor seperti lokasi, jumlah, dan cara Anda memesan. Untuk lebih lanjut, silakan lihat Syarat dan Ketentuan.',
    },
    promoInfo: {
      title: 'Information',
      desc: 'Ini adalah diskon untuk harga standar properti di situs web kami, seperti yang diberikan properti berdasarkan pencarian Anda.',
    },
    error: {
      noAvailableRoom: 'Maaf, kamar yg Anda cari tidak tersedia',
    },
    chooseRoom: 'Pilih Kamar Anda',
    propFacilities: 'Fasilitas Properti',
    policies: 'Kebijakan',
    fees: 'Biaya lainnya',
    description: 'Deskripsi',
    instruction: 'Instruksi',
    minimumAge: 'Minimal umur untuk Check-in',
    specialInstruction: 'Instruksi khusus terkait Check-in',
    importantInfo: 'Check-in & Informasi Penting',
    strategicLocation: 'Lokasi Strategis',
    nearby: 'Sekitar',
    restaurant: 'Restoran',
    about: 'Tentang Properti',
    gettingAround: 'Sekeliling',
    propAmenities: 'Fasilitas Properti',
    include: 'Tersedia di kamar anda',
    totalBooking: 'Total Harga Booking',
    roomDetail: 'Rincian Kamar',
    guests: '%{guests} Tamu, %{nights} Malam ( %{adults} Dewasa )',
    guestsWithChildren: '%{guests} Tamu, %{nights} Malam ( %{adults} Dewasa %{children} Anak)',
    checkin: 'Check-in',
    checkout: 'Check-out',
    cancelPolicy: 'Kebijakan Pembatalan',
    nonRefundRate: 'Non Refundable Rate',
    bedType: 'Tipe Tempat Tidur',
    bedNotGuaranteed: 'Pilihan tempat tidur tidak dijamin',
    dueAtNow: 'Dibayar Sekarang',
    dueAtProperty: 'Dibayar di Properti',
    priceDetail: 'Rincian Harga',
    nonRefundable: 'Non Refundable',
    taxesAndFees: 'Pajak dan Biaya',
    includeTaxesAndFees: 'Termasuk Pajak dan Biaya',
    priceMayIncrease: 'Harga ini dapat naik jika Anda memesan nanti.',
    weConfirmToday: 'Pesanan Anda akan dikonfirmasi dan pembayarannya diproses hari ini.',
    approximatePrice: '*Harga ini adalah perkiraan berdasarkan kurs saat ini dan dapat berubah sebelum Anda menginap.',
  },
}
