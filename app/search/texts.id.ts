import type { Translation } from '@/core/texts/translation'

import type { searchTexts as english } from './texts.en'

export const searchTexts: Translation<typeof english> = {
  searchBox: {
    title: 'Cari',
    acPlaceholder: 'Cari apartemen, vila, rumah, dsb.',
    yearPlaceholder: 'Pilih jumlah tahun',
    monthPlaceholder: 'Pilih jumlah bulan',
    yearlyFeature: 'BISA DICICIL!',
    dest: 'Destinasi',
    destPlaceholder: 'Kota, gedung, area, atau landmark',
    refineBtn: 'UBAH PENCARIAN',
    findBtn: 'CARI AKOMODASI',
    nearYou: 'Akomodasi Terdekat dengan Anda',
    accommodations: 'Akomodasi',
    nearby: 'terdekat',
    noResult: 'Maaf, tidak ditemukan hasil pencarian untuk "%{query}"',
    tryAnother: 'Silakan coba kata kunci lain',
    checkinDate: 'Tanggal Check-in',
    checkoutDate: 'Tanggal Check-out',
    Building: 'Gedung Apartemen',
    Kompleks: 'Kompleks',
    Apartment: 'Apartemen',
    Landmark: 'Landmark',
    City: 'Kota',
    Property: 'Properti',
    Region: 'Wilayah',
    Google: 'Lainnya',
    Area: 'Area',
    Others: 'Lainnya',
    Recent: 'Terakhir Dilihat 🔍',
    aroundMe: 'Di Sekitar Saya',
  },
}
