import type { Translation } from '@/core/texts/translation'

import type { bookingTexts as english } from './texts.en'

export const bookingTexts: Translation<typeof english> = {
  unitDetailPage: {
    extend: 'Perpanjang',
    maxExceeded: 'Kamar ini hanya dapat menampung maksimal %{max} orang. Apakah Anda ingin melanjutkan?',
    for1Person:
      'Tipe kamar ini hanya untuk 1 orang. Jika Anda ingin memesan untuk lebih dari 1 orang, silakan buat pesanan tambahan sesuai jumlah tamu yang akan menginap.',
    minStayProceed: 'Minimum menginap untuk unit ini adalah %{min} malam. Apakah Anda ingin melanjutkan?',
    minStay: 'Minimum menginap untuk unit ini adalah',
    unitDetail: 'Harga untuk %{roomCap} per %{period} (maks. %{maxCap})',
    notAvailFor: 'Kamar ini tidak tersedia untuk pemesanan %{period}',
    notAvail: 'Kamar ini tidak tersedia pada tanggal yang dipilih, silakan cek ketersediaan di tanggal lain',
    notAvailRealty: 'Minimal 3 hari setelah hari ini',
    instant: 'Pesanan Anda akan langsung dikonfirmasi',
    manual: 'Status pemesanan Anda akan diberitahukan dalam waktu %{duration} jam',
    totalFor: 'Total harga untuk',
    book: 'pesan',
    reqToBook: 'ajukan pesanan',
    paymentSchedule: 'Jadwal Pembayaran',
    simulationInfo: 'Perhitungan pada tabel simulasi belum termasuk diskon dan biaya lainnya',
    bmInfo: 'Perkiraan dan tidak mengikat (Dibayar langsung ke pengelola gedung)',
    payNow: 'Bayar sekarang',
    total: 'Total',
    subtotal: 'Subtotal',
    promo: 'PROMO',
    iplFee: 'IPL',
    stayingUntil: 'Anda sedang menginap di unit ini hingga',
    manyBookings: 'Anda memiliki lebih dari 1 booking di unit ini',
    loginForCoupon: 'Mohon login untuk menggunakan kupon',
    discount: 'Harga Spesial (Diskon)',
    ensure: 'Mohon periksa tanggal dan jumlah tamu sebelum memesan',
    unitDetails: 'Detail Unit',
    roomDetails: 'Detail Kamar',
    todayCINA: 'Maaf, unit ini tidak tersedia untuk check-in hari ini',
    pricePerYear: 'Harga per tahun',
    anotherDate: 'Pilih tanggal lain',
    installment: {
      label: 'Cicilan / rencana pembayaran',
      full: 'Pembayaran penuh',
      Installment: 'Cicilan',
      every: 'bayar setiap %{duration}',
      title: 'PILIH CICILAN / RENCANA PEMBAYARAN',
    },
    iplEstimation: 'Estimasi IPL (Gratis untuk sewa bulanan)',
    suggestionMonthly:
      '<b>Berencana tinggal lebih lama?</b><br>Pesan untuk jangka panjang dan pilih cicilan bulanan: ketersediaan dan harga unit dapat berubah sewaktu-waktu tanpa pemberitahuan.',
    cleaningFeeInfo: 'Unit akan dibersihkan satu kali setelah check-out',
    internetIncluded: 'Internet terbatas gratis tanpa biaya dari pengelola gedung (S&K berlaku)',
  },
}
