import type { Translation } from '@/core/texts/translation'

import type { promotionsTexts as english } from './texts.en'

export const promotionsTexts: Translation<typeof english> = {
  promotion: {
    daily: 'Promo Harian',
    monthly: 'Promo Bulanan',
    yearly: 'Promo Tahunan',
    exclusive: 'Promo Eksklusif',
    until: 'S/d : %{date}',
    clickToDetail: 'Klik di sini untuk rincian promo',
    shareContent: '%{title} dari %{site}. Promo ini berlaku hingga %{timeEnd}.',
    promoPeriod: 'Periode Promo',
    howToUsePromo: 'Cara Sewa Apartemen Pakai Diskon',
    isGone: 'Penawaran ini sudah tidak tersedia.',
  },
  promotionDetail: {
    premium: 'Rumora Premium',
    voucherCopied: 'Voucher disalin!',
    howToTitle: 'Cara mendapatkan Promo',
    tnc: 'Syarat & Ketentuan',
    promoProperty: 'Properti Promo',
    chooseCity: 'Pilih Kota',
    promotionNotFound: "Kami tidak menemukan promosi dengan kata kunci '%{URLPromotion}'",
    seeAvailablePromotions: 'Lihat Promosi Lainnya',
  },
}
