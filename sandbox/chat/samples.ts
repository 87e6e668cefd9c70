import { DAY, MINUTE } from '../core/clock'
import { photoOf } from '../pictures/photo'

export interface MessageContent {
  /** Whether the message is from the user, and not from the agent. */
  isOwn?: boolean
  message?: string
  /** "preComplete" makes the app ask whether the question is resolved. */
  data?: string
  file?: { path: string; name: string; type: string }
  createdAt: number
}

const own = (message: string) => ({ isOwn: true, message })
const answer = (message: string) => ({ message })

const beginning = [
  own('Halo, apakah unit di Kenanga masih kosong bulan depan?'),
  answer('Halo Pak Budi, masih kosong.'),
]
const ending = [
  own('AC di kamar utama menetes sejak tadi pagi.'),
  {
    isOwn: true,
    file: { path: photoOf('', 'work', 'ac-menetes').c_url, name: 'ac-menetes.jpg', type: 'image/jpeg' },
  },
  answer('Terima kasih fotonya, kami bantu cek dulu ya.'),
  answer('Teknisi bisa datang hari ini antara pukul 13.00 dan 15.00. Apakah ada orang di unit?'),
  answer('Cara mematikan AC sementara:\nrumora.example/bantuan/ac-menetes'),
  { file: { path: '/files/panduan-ac-kamar-utama.pdf', name: 'panduan-ac-kamar-utama.pdf', type: 'application/pdf' } },
  own('Ada, saya di rumah sampai sore.'),
]

/** Each entry has the user's question, the agent's answer, and the user's reply. */
const conversations = [
  [
    'Pak, kuncinya diambil di mana ya?',
    'Di resepsionis tower A, Pak. Cukup tunjukkan KTP.',
    'Sudah saya terima, terima kasih.',
  ],
  ['Wifi-nya pakai kata sandi apa?', 'Ada di kartu di samping TV, Pak.', 'Oke, sudah tersambung.'],
  [
    'Air panasnya belum keluar.',
    'Coba nyalakan sakelar merah di luar kamar mandi, Pak.',
    'Betul, sekarang sudah panas.',
  ],
  ['Boleh parkir motor di basement?', 'Boleh, Pak. Mohon kirim nomor polisinya.', 'B 4127 KZT.'],
  ['Lampu dapur mati satu.', 'Teknisi kami datang besok pukul 10.00, Pak.', 'Sudah diganti, terang lagi.'],
  ['Sampah dibuang ke mana ya?', 'Ada ruang sampah di ujung koridor setiap lantai.', 'Ketemu, terima kasih.'],
  ['Besok paket saya datang waktu saya di kantor.', 'Kami titipkan di lobi ya, Pak.', 'Siap, nanti malam saya ambil.'],
  ['Kolam renang buka jam berapa?', 'Setiap hari pukul 06.00 sampai 21.00, Pak.', 'Wah, bisa sebelum kerja.'],
  [
    'Token listriknya hampir habis.',
    'Nomor meterannya ada di aplikasi, Pak, di halaman pesanan.',
    'Sudah saya isi Rp200.000.',
  ],
  ['Tetangga atas agak berisik semalam.', 'Maaf atas gangguannya, Pak. Kami sudah menegurnya.', 'Malam ini tenang.'],
  ['Bisa minta seprai tambahan?', 'Bisa, Pak. Kami antar sore ini.', 'Sudah sampai, wangi sekali.'],
  ['Internet putus sejak siang.', 'Sedang ada perbaikan di gedung, Pak. Selesai pukul 16.00.', 'Sudah jalan lagi.'],
  [
    'Orang tua saya mau menginap dua malam, boleh?',
    'Boleh, Pak. Mohon daftarkan di lobi.',
    'Baik, besok saya daftarkan.',
  ],
  [
    'Kartu akses saya tidak bisa buka lift.',
    'Kartunya perlu diaktifkan ulang di resepsionis, Pak.',
    'Beres, cuma dua menit.',
  ],
  ['Ada rekomendasi warung dekat sini?', 'Soto di seberang gerbang belakang enak, Pak.', 'Enak! Besok ke sana lagi.'],
  [
    'Mesin cucinya berhenti di tengah jalan.',
    'Mohon bersihkan saringan di kanan bawah, Pak.',
    'Ternyata ada kaus kaki.',
  ],
  [
    'Tagihan bulan ini sudah bisa dibayar?',
    'Sudah, Pak. Silakan buka halaman pesanan Anda.',
    'Sudah saya bayar lewat virtual account.',
  ],
  ['Keran wastafel bocor sedikit.', 'Kami kirim teknisi hari ini pukul 15.00, Pak.', 'Sudah rapat, terima kasih.'],
  [
    'Minggu depan saya ke luar kota. Bisa dibersihkan?',
    'Bisa, Pak. Pesan Cleaning di aplikasi, stafnya punya kunci.',
    'Sudah saya pesan untuk Rabu.',
  ],
  ['Remote AC ruang tamu tidak menyala.', 'Baterai cadangan ada di laci bawah TV, Pak.', 'Menyala lagi.'],
  [
    'Kalau mau perpanjang, kapan paling lambat?',
    'Sebaiknya dua minggu sebelum check-out, Pak.',
    'Oke, saya pikirkan dulu.',
  ],
  ['Ada jadwal fogging minggu ini?', 'Sabtu pukul 07.00, Pak. Mohon tutup jendela.', 'Siap.'],
] as const

/** Returns a chat of 75 messages, which the app loads in three batches. It began a year ago and ends now. */
export function longChat(now: number): MessageContent[] {
  const said = [
    ...beginning.map(message => ({ message, ago: 365 * DAY })),
    ...conversations.flatMap(([question, reply, ending], index) =>
      [own(question), answer(reply), own(ending)].map(message => ({
        message,
        ago: (conversations.length - index) * 14 * DAY,
      })),
    ),
    ...ending.map(message => ({ message, ago: 0 })),
  ]
  return said.map(({ message, ago }, index) => ({
    ...message,
    createdAt: now - ago - (said.length - index) * MINUTE,
  }))
}
