import type { Translation } from '@/core/texts/translation'

import type { propertyTexts as english } from './texts.en'

export const propertyTexts: Translation<typeof english> = {
  propPage: {
    rumoraPremium: {
      title: 'Kelebihan Rumora Premium',
      section1: {
        caption: 'Unit Premium Pilihan',
        description:
          '<p style="text-align: center">Setiap unit dipilih tim kami berdasarkan gedung, perabot, dan pemandangannya.</p>',
      },
      section2: {
        caption: 'Diperiksa satu per satu dengan standar kualitas tertinggi',
        description:
          '<p style="text-align: center">Staf kami memeriksa setiap unit sebelum Anda tiba. Yang tidak berfungsi diperbaiki atau diganti lebih dulu.</p>',
      },
      section3: {
        caption: 'Standar Kebersihan Tertinggi',
        description:
          '<p style="text-align: center">Unit dibersihkan menyeluruh sebelum setiap check-in, lengkap dengan seprai dan handuk bersih.</p>',
      },
      section4: {
        caption: 'Hunian Serba Nyaman',
        description:
          '<p style="text-align: center">Kasur yang nyaman, dapur siap pakai, dan hal-hal kecil yang membuat Anda merasa seperti di rumah sendiri.</p>',
      },
      section5: {
        caption: 'Dijamin Check-in Tepat Waktu',
        description:
          '<p style="text-align: center">Unit Anda siap pada waktu check-in yang Anda pilih.<br /><em>Mohon atur waktu check-in paling lambat 24 jam sebelum Anda tiba.</em></p>',
      },
    },
    tabs: { detail: 'Detail', location: 'Lokasi', facilities: 'Fasilitas', reviews: 'Ulasan', info: 'Info' },
    facilities: 'Fasilitas',
    nearbyAccommodations: 'Rekomendasi Akomodasi Lainnya',
    nearbyBuildings: 'Lihat Apartemen Serupa di Sekitar',
    photoSharedByRumora: 'Foto dari Rumora',
    mediaSharedByGuests: 'Foto/Video dari Tamu',
    propIdCopied: 'Property ID telah disalin',
    specification: 'spesifikasi',
    negativeTestReq:
      '<p style="text-align: center">Gedung ini meminta setiap tamu menunjukkan <strong>hasil tes COVID-19 negatif</strong> saat check-in.</p>',
    pandemicInfo:
      '<p style="text-align: center">Check-in di %{buildingName} dibuka pukul <strong>%{checkinStart} sampai %{checkinEnd}</strong>. Check-in di luar jam tersebut tidak dapat dilakukan.</p>',
    checkinInfo:
      '<p style="text-align: center">Mohon atur waktu check-in di aplikasi <strong>dua jam</strong> sebelum Anda tiba.</p>',
    popUp: {
      checkInNotAllowedOn:
        '<hr /><p style="text-align: center">Tidak bisa check-in di unit ini pada hari <strong>%{days}</strong></p>',
    },
    passEndContract: 'unit ini hanya bisa dipesan sampai %{date}',
    oneMoreStep:
      'Satu langkah lagi untuk mendapatkan diskon IDR 500 rb untuk sewa unit ini! Penawaran ini hanya berlaku hari ini!',
    discountWaiting: 'Diskon spesial IDR 500 rb menunggu Anda! Segera pesan sebelum vouchernya hangus!',
    registerNow: 'Daftar Sekarang!',
    bookNow: 'Pesan Sekarang!',
    checkInNotAllowedOn: 'Tidak bisa check-in di unit ini pada hari %{days}',
    Discussions: { one: 'Diskusi(1)', other: 'Diskusi (%{count})', zero: 'Diskusi(0)' },
    buildingFacilities: { list: 'Fasilitas Gedung', title: 'DAFTAR FASILITAS GEDUNG' },
    unitFacilities: { list: 'Fasilitas Unit' },
    roomFurnitures: {
      list: 'Perabot Kamar',
      title: 'DAFTAR PERABOT KAMAR',
      shareAc: 'Berbagi AC: Ya',
      notes: 'Catatan: %{notes}',
      beds: 'Susunan Tempat Tidur:',
    },
    qna: {
      noQuestions: 'Belum ada pertanyaan tentang properti ini',
      ask: 'AJUKAN PERTANYAAN',
      report: 'Laporkan Pertanyaan',
    },
    reviews: { report: 'Laporkan Ulasan' },
    checkInOut: 'Check-in/out',
    roomFacilities: 'Daftar Fasilitas Kamar',
    listFacilities: 'Daftar Fasilitas',
    basedOn: 'Berdasarkan',
    noReview: 'Properti ini belum memiliki ulasan',
    description: 'Deskripsi',
    propDetail: 'DETAIL PROPERTI',
    map: 'Peta Lokasi',
    nearby: 'Sekitar',
    address: 'Alamat',
    viewMap: 'Lihat Peta',
    streetViewMap: 'Lihat Street View',
    adtInfo: 'Info Tambahan',
    startsFrom: 'Per %{period} mulai dari',
    startsFromLabel: 'Harga Mulai Dari : ',
    selectUnit: 'PILIH UNIT',
    contactHost: 'Hubungi Host',
    selectRoom: 'PILIH KAMAR',
    rentedOut: 'Sudah disewa',
    rentedOutV2: 'Unit ini sudah disewa pada tanggal tersebut',
    rentedOutRealty: 'Minimal 3 hari setelah hari ini',
    changeDate: 'UBAH TANGGAL',
    specialRates: 'HARGA SPESIAL!',
    notAvailFor: 'Tidak tersedia untuk pemesanan %{period}',
    useElectricityToken: 'Unit ini menggunakan token listrik prabayar',
    realtyModal: {
      title: 'Apakah Anda sudah melihat properti ini secara langsung?',
      done: 'Sudah',
      notDone: 'Belum',
      requestShowing: 'Request Cek Unit',
      bookThisUnit: 'Pesan Sekarang',
      caption1: 'Anda tidak bisa membatalkan pesanan ini',
      caption2:
        'Untuk memesan properti dari Rumora Realty, Anda wajib melihat properti secara langsung agar mengetahui dan menerima kondisi properti tersebut',
    },
    complexName: 'Nama Kompleks',
    plotSize: 'Luas Tanah',
    buildingSize: 'Luas Bangunan',
    dimension: 'Panjang x Lebar',
    floor: 'Lantai',
    ac: 'AC',
    wattage: 'Daya Listrik',
    waterSource: 'Sumber Air',
    garage: 'Garasi',
    carport: 'Carport',
    electricityInstalled: 'Listrik sudah terpasang',
    electricityNotInstalled: 'Listrik belum terpasang',
    waterInstalled: 'Air sudah terpasang',
    waterNotInstalled: 'Air belum terpasang',
  },
  reportPage: {
    title: 'Laporkan',
    why: 'Mengapa Anda melaporkan ini?',
    opt1: 'Ini adalah spam',
    opt2: 'Konten mengandung SARA, diskriminasi, hal vulgar, ancaman, atau pelanggaran norma/nilai sosial',
    opt3: 'Lainnya',
    submit: 'Kirim',
    inputHere: 'Tulis di sini..',
  },
  qnaPage: {
    listTitle: 'Q&A',
    answeredBy: 'Rumora',
    title: 'AJUKAN PERTANYAAN',
    label: 'Apa yang ingin Anda tanyakan?',
    submit: 'KIRIM PERTANYAAN',
  },
  availCheck: {
    title: 'Cek Ketersediaan',
    guest: { title: 'Pilih jumlah tamu', caption: 'Jumlah tamu' },
    phone: 'Nomor telepon',
  },
  requestViewing: {
    checkIn: 'Check In',
    email: 'Email',
    request: 'Request',
    send: 'Ajukan Cek Unit',
    title: 'Permintaan Cek Unit',
    duration: { title: 'Pilih lama menginap', caption: 'Lama Menginap' },
    reqSuccess: 'Permintaan Anda sudah kami terima, tim kami akan menghubungi Anda nanti.',
    reqFailed: 'Permintaan gagal',
    pleaseContact: 'Silakan hubungi kami melalui live chat.',
    realty: {
      info1:
        'Jadwal cek unit tergantung pada ketersediaan pemilik. Ajukan permintaan <strong>paling lambat 1 hari</strong> sebelumnya',
      info2: 'Minimal durasi sewa <strong>6 bulan</strong>',
    },
  },
  wishlist: {
    empty: 'Wishlist Anda kosong',
    hint: 'Ayo tambah unit ke Wishlist kamu degan klik ikon hati untuk simpan di Wishlist!',
  },
  accommodation: {
    requestShowing: 'Request Cek Unit',
    shareContent: 'Lihat %{name} sekarang! Lokasi strategis dan harga terjangkau, sangat direkomendasikan!',
  },
  roomPrice: {
    withBreakfast: 'Dengan Sarapan',
    roomOnly: 'Kamar Saja',
    extraGuests: '+%{guests} orang %{price} x %{nights} malam',
    coupon: 'Kupon %{code}',
    minimumStay: '%{nights}+ hari',
  },
  discountDetail: {
    minimumstay: {
      name: 'Menginap Lama',
      description: 'Diskon %{discount}% untuk menginap lebih dari %{nights} malam',
    },
    earlybird: { name: 'Pesan Awal', description: 'Diskon %{discount}% untuk pemesanan sebelum %{end}' },
    lastminute: {
      name: 'Menit Terakhir',
      description: 'Diskon %{discount}% untuk pemesanan %{days} hari sebelum tanggal check-in',
    },
    specificday: { name: 'Hari Tertentu', description: 'Diskon %{discount}% untuk pemesanan pada hari %{weekday}' },
    specificperiod: {
      name: 'Periode Tertentu',
      description: 'Diskon %{discount}% untuk pemesanan pada periode %{start} - %{end}',
    },
    bookingdate: { name: 'Tanggal Pemesanan', description: 'Diskon %{discount}% untuk pemesanan mulai %{start}' },
  },
  additionalInfos: {
    tower: 'Tower',
    checkin: 'Check-in',
    checkout: 'Check-out',
    sections: { building: 'Gedung', deposit: 'Deposit', ipl: 'IPL', other: 'Lainnya' },
    building: 'Gedung',
    floor: 'Lantai',
    activeDate: 'Tanggal Tayang Properti',
    ipl: 'Estimasi IPL',
    ipl2: 'Estimasi IPL (Gratis untuk sewa bulanan)',
    iplDescription: 'Perkiraan dan tidak mengikat (Dibayar langsung ke pengelola gedung)',
    depositDaily: 'Deposit Harian',
    depositMonthly: 'Deposit Bulanan',
    depositYearly: 'Deposit Tahunan',
    depositInfo: 'Info Deposit',
  },
  unitQuestion: {
    onePerson:
      'Tipe kamar ini hanya untuk 1 orang. Bila ingin memesan untuk lebih dari 1 orang, buat pemesanan tambahan sesuai jumlah tamu yang akan menginap.',
    maxPersons: 'Kamar ini hanya dapat menampung maksimal %{count} orang. Apakah Anda ingin melanjutkan?',
  },
  propertyPage: {
    hidePrice: 'sembunyikan harga',
    showPrice: 'tampilkan harga',
    whatToDo: 'Apa yang ingin Anda lakukan?',
    info: 'Info',
    clip: 'Cuplikan',
    closeVideo: 'Tutup video',
    enlargeVideo: 'Perbesar video',
    shrinkVideo: 'Perkecil video',
    unfurnished: 'Tanpa Perabot',
    furnished: 'Perabot Lengkap',
    watt: '%{power} Watt',
  },
}
