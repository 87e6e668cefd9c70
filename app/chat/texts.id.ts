import type { Translation } from '@/core/texts/translation'

import type { chatTexts as english } from './texts.en'

export const chatTexts: Translation<typeof english> = {
  talkToUs: {
    hello: 'Halo',
    askAbout: 'Apa yang ingin Anda tanyakan tentang %{topic}?',
    askGreet: 'Ada yang bisa kami bantu?',
    moreInfo: 'Butuh informasi lebih?',
    chatBtn: 'Mulai obrolan dengan layanan pelanggan kami',
    chatHistory: 'Riwayat Obrolan',
    ask: 'Tanya Pertanyaan',
    faq: 'F.A.Q',
    report: 'Laporkan Masalah',
    topicAsk: 'Silakan pilih topik yang ingin Anda tanyakan',
    topicIssue: 'Silakan pilih topik untuk mulai berbicara dengan layanan pelanggan kami',
    tab1: 'Talk to Us',
    tab2: 'Notifikasi (%{count})',
  },
  notification: {
    noNotif: 'Tidak ada notifikasi',
    ago: {
      seconds: 'beberapa detik yang lalu',
      minutes: { one: 'semenit yang lalu', other: '%{count} menit yang lalu' },
      hours: { one: 'sejam yang lalu', other: '%{count} jam yang lalu' },
      days: { one: 'sehari yang lalu', other: '%{count} hari yang lalu' },
      months: { one: 'sebulan yang lalu', other: '%{count} bulan yang lalu' },
      years: { one: 'setahun yang lalu', other: '%{count} tahun yang lalu' },
    },
  },
  chat: {
    title: 'Obrolan',
    media: 'Media Obrolan',
    send: 'Kirim',
    sendPhoto: 'Kirim foto',
    copied: 'Tersalin!',
    submit: 'Kirim',
    photo: 'Foto',
    placeholder: 'Pesan Anda',
    alert: {
      block: {
        title: 'Akses diblokir',
        label: 'Untuk mengirim gambar, mohon izinkan Rumora menggunakan kamera dan foto Anda di pengaturan.',
      },
      failedOpen: 'Gagal membuka obrolan',
      ratingBetween: 'Please give us rating between 1 - 5 stars.',
      wentWrong:
        'Ada kesalahan, mohon coba lagi nanti.\nIf masih ada masalah, mohon coba untuk masuk kembali ke akun Anda.',
    },
    addPhoto: {
      label: 'Pilih Gambar untuk Dikirim',
      takePhoto: 'Take Photo',
      chooseGallery: 'Choose from Gallery',
    },
    completed: 'Obrolan ini sudah selesai.\n Pilih topik baru untuk memulai obrolan lainnya..',
    completed2: 'Obrolan ini sudah selesai. Pilih topik di halaman sebelumnya untuk memulai obrolan lainnya.',
    chooseTopic: 'Pilih Topik',
    status: {
      title: 'Untuk melayani Anda dengan baik,\n mohon tandai status obrolan Anda sekarang',
      waiting: 'Saya masih menunggu jawaban',
      notHappy: 'Saya tidak puas atas solusinya',
      resolved: 'Masalah saya sudah teratasi',
    },
    rating: 'Dari 1 – 5 (5 sangat luar biasa)\n Bagaimana Anda menilai layanan pelanggan kami?',
    isTyping: 'sedang mengetik...',
    severalType: 'Beberapa anggota sedang mengetik...',
  },
}
