import type { Translation } from '@/core/texts/translation'

import type { forSaleTexts as english } from './texts.en'

export const forSaleTexts: Translation<typeof english> = {
  buySell: {
    fixed: 'fixed',
    negotiable: 'negotiable',
    tower: 'Tower',
    furnished: 'Full Furnished',
    semifurnished: 'Semi Furnished',
    unfurnished: 'Unfurnished',
    fixedPrice: 'Fixed Price',
    negotiablePrice: 'Negotiable',
    shared: 'Ini daftar properti di %{place} yang saya temukan. Coba lihat.',
    sellTypes: { 'Full Furnished': 'Full Furnished', 'Semi-Furnished': 'Semi-Furnished', Unfurnished: 'Unfurnished' },
    reqShowing: 'Request Showing',
    kprSimulation: 'KPR',
    buildingFacilities: 'Fasilitas Gedung',
    detailNav3: 'Furtinur',
    detailNav5: 'Harga',
    specification: {
      propSize: 'Luas',
      orientation: 'Orientasi',
      bedroom: 'Kamar Tidur',
      bathroom: 'Kamar Mandi',
      ownership: 'Kepemilikan',
      electricalPower: 'Daya Listrik',
      floorAmount: 'Jumlah Lantai',
      landSize: 'Luas Tanah',
      adsType: 'Tipe Iklan',
      marketType: 'Tipe Market',
      certification: 'Sertifikasi',
    },
    noFurniture: 'Tidak ada furnitur karena ini unit unfurnished.',
    sold: 'Sold',
    hardCash: {
      title: 'Cash Keras',
      noInstallment: 'Pembayaran tunai tanpa cicilan',
      totalPrice: 'Total Harga',
    },
    kpr: {
      title: 'Simulasi KPR',
      bankLabel: 'Bank',
      propertyPriceLabel: 'Harga Property',
      downPaymentLabel: 'Down Payment',
      loanAmountTotalLabel: 'Total Pinjaman',
      interestLabel: 'Interest',
      tenorLabel: 'Tenor',
      calculateLabel: 'Hitung',
      installmentDetailLabel: 'Detail Cicilan',
      installmentPerMonthLabel: 'Cicilan / bulan',
      disclaimerKPR:
        '*Kalkulator KPR ini hanya merupakan simulasi kredit, bukan sebagai acuan harga dan cicilan sebenarnya.',
      chooseBank: 'Pilih Bank',
      chooseTenor: 'Pilih Tenor',
      chooseInterest: 'Pilih Suku Bunga',
    },
    furniture: {
      title: 'Daftar Furnitur',
    },
    requestShowingUnit: {
      error: {
        fullname: 'Nama lengkap harus diisi',
        phone: 'Nomor telepon harus diisi',
        email: 'Email harus diisi',
      },
      success: 'Anda telah mengajukan Request Showing Unit.',
      failed: 'Terjadi kesalahan ketika mengirim data.',
      btn: 'Ajukan Request Showing Unit',
    },
    offer: {
      detail: {
        label: {
          seeLess: 'Lihat Lebih Sedikit',
          seeMore: 'Lihat Lebih Banyak',
        },
      },
    },
  },
}
