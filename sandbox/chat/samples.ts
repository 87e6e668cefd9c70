import { photoOf } from '../pictures/photo'

/** What somebody has written in a talk. */
export interface Said {
  /** The user has written it, not the agent. */
  isOwn?: boolean
  message?: string
  /** What the sender has attached. */
  data?: string
  file?: { path: string; name: string; type: string }
  createdAt: number
}

const DAY = 86_400_000
const MINUTE = 60_000

const own = (message: string) => ({ isOwn: true, message })
const answer = (message: string) => ({ message })

/** What the talk begins and ends with; between them lie the small matters of a long stay. */
const beginning = [
  own('Halo, apakah unit di Kenanga masih kosong bulan depan?'),
  answer('Halo Pak Budi, masih kosong.'),
]
const end = [
  own('AC di kamar utama menetes sejak tadi pagi.'),
  {
    isOwn: true,
    file: { path: photoOf('', 'living', 'ac-menetes').c_url, name: 'ac-menetes.jpg', type: 'image/jpeg' },
  },
  answer('Terima kasih fotonya, kami bantu cek dulu ya.'),
  answer('Teknisi bisa datang hari ini pukul 13:00 - 15:00. Apakah ada orang di unit?'),
  answer('Cara mematikan AC sementara:\nrumora.example/bantuan/ac-menetes'),
  { file: { path: '/files/panduan-ac-kamar-utama.pdf', name: 'panduan-ac-kamar-utama.pdf', type: 'application/pdf' } },
  own('Ada, saya di rumah sampai sore.'),
]

const matters = ['air', 'listrik', 'internet', 'parkir', 'kunci', 'sampah', 'lampu']
const LENGTH = 75

/** A talk of 75 messages, which is three pages. It began a year ago, and its end is from today. */
export function longTalk(now: number): Said[] {
  const middle = Array.from({ length: LENGTH - beginning.length - end.length }, (_, index) => {
    const about = `${matters[Math.floor(index / 3) % matters.length]} (${Math.floor(index / 3) + 1})`
    return [own(`Saya mau tanya soal ${about}.`), answer(`Baik, soal ${about} kami cek.`), answer('Sudah beres, Pak.')][
      index % 3
    ]
  })
  return [...beginning, ...middle, ...end].map((said, index) => {
    const isFirst = index < beginning.length
    const isLast = index >= LENGTH - end.length
    const ago = isFirst ? 365 * DAY : isLast ? 0 : (LENGTH - index) * DAY
    return { ...said, createdAt: now - ago - (LENGTH - index) * MINUTE }
  })
}
