import type { Translation } from '@/core/texts/translation'

import type { servicesTexts as english } from './texts.en'

export const servicesTexts: Translation<typeof english> = {
  addOn: {
    title: 'Layanan Tambahan',
    addEach: 'Ditambahkan ke setiap cicilan',
    divEach: 'Dibagi ke setiap cicilan',
    notSelected: 'Belum dipilih',
    notAvailable: 'Layanan tambahan tidak tersedia',
    haveSubscribeInternet: 'Anda telah berlangganan paket layanan internet',
    success: 'Pemesanan berhasil',
    chooseInternet: 'Pilih Paket Internet',
    noAddOn: 'Tidak ada layanan tambahan',
    modemDelivery: 'Modem akan diantar maksimum 1x24 jam',
    scheduleWarning: '*jadwal tidak bisa dibatalkan atau diubah',
    request: 'Permintaan Anda',
    scheduleNotAvailable: 'Waktu tidak tersedia. Silakan ganti tanggal.',
    loadingSchedule: 'Mencari jadwal..',
    notFound: 'Jadwal tidak ditemukan',
    thankyou: 'Terima kasih atas permintaan Anda!',
    pleaseCheckSchedule: 'Silakan cek jadwal berikut',
    noAddOnAvailable: 'Maaf, tidak ada Add On yang tersedia untuk bookingan ini',
    alert: {
      notEnoughPoint: 'Anda tidak memiliki Poin Cleaning yang cukup',
      cantPurchaseOnCheckout: 'Anda tidak bisa membeli poin di tanggal check-out.',
      cantProcess: 'Kami tidak bisa memproses permintaan Anda',
    },
  },
  serviceAC: {
    purchasePoint: 'Beli poin untuk membersihkan AC',
    pointInfo: '*1 poin = 1 unit AC',
    alert: {
      requestAfterCheckin: 'Anda bisa melakukan permintaan setelah check in.',
      notEnoughtPoint: 'Poin Anda tidak cukup. Silakan beli terlebih dahulu.',
      purchaseAfterCheckout: 'Kamu tidak bisa membeli poin di tanggal check-out.',
      purchaseAfterCheckin: 'Kamu bisa membeli setelah check in.',
      usePointBeforeBuying: 'Silakan gunakan poin Anda saat ini sebelum membeli.',
      cantProcess: 'Kami tidak bisa memproses permintaan Anda',
      notEnoughPoint: 'Anda tidak memiliki Poin Cleaning AC yang cukup',
    },
    choose: 'Pilih 1 AC atau lebih yang ingin Anda bersihkan :',
    howMany: 'Berapa AC yang ingin Anda bersihkan?',
    pointAvailable: 'Poin Tersedia',
    request: {
      label: 'Request AC Cleaning',
      success1: 'Terima kasih atas permintaan Anda',
      success2: 'Silakan cek jadwal berikut',
    },
    purchase: {
      label: 'Beli Cleaning Point AC',
      success1: 'Terima kasih!',
      success2: 'Poin Anda akan tersedia segera',
    },
  },
  services: {
    notFound: 'Jadwal tidak ditemukan',
  },
  privy: {
    dataOnBooking: 'Data pada booking :',
    dataOnPrivy: 'Data pada PrivyID :',
    chatWithOurCS: 'Chat dengan CS kami',
    loginAnotherAccount: 'Login ke akun PrivyID yang lain',
    registerAnotherAccount: 'Register akun PrivyID yang lain',
    refresh: 'Refresh',
    privyConfCaption:
      'Jika Anda ingin menggunakan data pada booking detail, mohon hubungi Customer Service kami untuk info lebih lanjut',
  },
}
