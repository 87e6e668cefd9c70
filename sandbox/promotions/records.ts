import { day, MINUTE, startOf } from '../core/clock'
import { collection } from '../core/collection'
import { idOf } from '../core/id'
import type { BilingualText } from '../core/language'
import type { PictureKind } from '../pictures/draw'
import type { StayType } from '../property/types'
import { placeCalled } from '../search/records'

/** A promotion. Its page lists the properties whose `promotions` contain its `urlName`. */
export interface Promotion {
  _id: string
  code: string
  /** The name of the promotion in the URL of its page, or "" if it has no page. */
  urlName: string
  status: 'active' | 'inactive'
  /** Whether the promotion has a banner in the app. Other promotions can only be opened by a link. */
  listed: boolean
  exclusivePromos: boolean
  durationTypes: StayType[]
  /** If an English text is empty, the app only gets the Indonesian text. */
  title: BilingualText
  intro: BilingualText
  content: BilingualText
  share: BilingualText
  contentImage?: PictureKind
  partner?: string
  start: number
  end: number
  /** The code of the coupon that the promotion advertises. */
  voucherCode?: string
  howTos: BilingualText[]
  /** The terms and conditions. */
  tcs: { text: BilingualText; bold: boolean }[]
  cta?: { url: string; text: BilingualText }
  video: boolean
  pdf: boolean
  /** The cities with homes in this promotion. `city` is an id. */
  promotedProperties: { city: string; period: StayType }[]
}

type Overrides = Partial<Promotion> & Pick<Promotion, 'title' | 'intro'>

const promotion = (code: string, durationTypes: StayType[], overrides: Overrides): Promotion => ({
  _id: idOf('promotions', code),
  code,
  urlName: code,
  status: 'active',
  listed: true,
  exclusivePromos: false,
  durationTypes,
  content: {
    en: 'Choose a home from the list below and book it in the app. The reduced price is already in the total.',
    id: 'Pilih hunian dari daftar di bawah dan pesan lewat aplikasi. Harga hemat sudah termasuk dalam total.',
  },
  share: overrides.intro,
  start: startOf(day(-14)),
  end: startOf(day(46)) - MINUTE,
  howTos: [
    { en: 'Choose your dates and a home.', id: 'Pilih tanggal dan hunian.' },
    { en: 'Fill in who will stay.', id: 'Isi data tamu yang menginap.' },
    { en: 'Pay, and the booking is yours.', id: 'Bayar, dan pesanan Anda dikonfirmasi.' },
  ],
  tcs: [
    { text: { en: 'While rooms last.', id: 'Selama kamar tersedia.' }, bold: true },
    {
      text: {
        en: 'Cannot be combined with other promotions.',
        id: 'Tidak dapat digabung dengan promo lain.',
      },
      bold: false,
    },
  ],
  video: false,
  pdf: false,
  promotedProperties: [],
  ...overrides,
})

/** Creates a promotion without a banner. */
const landingPage = (urlName: string, period: StayType, title: BilingualText, intro: BilingualText, cities: string[]) =>
  promotion(urlName, [period], {
    title,
    intro,
    listed: false,
    promotedProperties: cities.map(city => ({ city: placeCalled(city)._id, period })),
  })

export const promotions = collection<Promotion>('promotions', () => [
  promotion('hemat-harian', ['daily'], {
    title: { en: 'Daily Savings in Bali', id: 'Hemat Harian di Bali' },
    intro: {
      en: 'Villas between rice fields and beach, 10% off with the voucher.',
      id: 'Vila di antara sawah dan pantai, diskon 10% dengan voucher.',
    },
    content: {
      en: 'Enter the voucher before you pay. It saves up to IDR 100,000, but cannot be used in partner hotels.',
      id: 'Masukkan voucher sebelum membayar. Hemat hingga IDR 100,000, tetapi tidak berlaku di hotel mitra.',
    },
    voucherCode: 'HEMAT10',
    video: true,
    promotedProperties: ['bali', 'bandung'].map(city => ({ city: placeCalled(city)._id, period: 'daily' })),
  }),
  promotion('hemat-bulanan', ['monthly'], {
    title: { en: 'Monthly Savings', id: 'Hemat Bulanan' },
    intro: {
      en: 'A flat in Jakarta for a month and longer, ready to live in.',
      id: 'Apartemen di Jakarta untuk sebulan atau lebih, siap huni.',
    },
    pdf: true,
    promotedProperties: [{ city: placeCalled('jakarta')._id, period: 'monthly' }],
  }),
  promotion('premium', ['monthly'], {
    title: { en: 'Rumora Premium', id: 'Rumora Premium' },
    intro: {
      en: 'Furnished by Rumora, with hotel linen and fast internet.',
      id: 'Perabot pilihan Rumora, seprai sekelas hotel, dan internet cepat.',
    },
    cta: {
      url: 'rumoraapp://special/hemat-bulanan',
      text: { en: 'See monthly savings', id: 'Lihat hemat bulanan' },
    },
    promotedProperties: [{ city: placeCalled('jakarta')._id, period: 'monthly' }],
  }),
  promotion('khusus-member', ['daily', 'monthly'], {
    title: { en: 'For Members', id: 'Khusus Member' },
    intro: {
      en: 'A later check-out and a welcome drink for every member.',
      id: 'Check-out lebih lambat dan minuman selamat datang untuk setiap member.',
    },
    content: {
      en: 'Show your app to our staff when you check in.',
      id: 'Tunjukkan aplikasi Anda kepada petugas saat check-in.',
    },
    exclusivePromos: true,
    contentImage: 'living',
    partner: 'Kopi Tetangga',
    howTos: [],
    tcs: [],
  }),
  promotion('lama-sekali', ['yearly'], {
    title: { en: 'Year-end Sale', id: 'Obral Akhir Tahun' },
    intro: { en: 'Until the end of last year.', id: 'Sampai akhir tahun lalu.' },
    status: 'inactive',
    start: startOf(day(-400)),
    end: startOf(day(-300)),
  }),
  promotion('undang-teman', ['daily', 'monthly', 'yearly'], {
    urlName: '',
    title: { en: 'Invite a Friend', id: 'Undang Teman' },
    intro: {
      en: 'Both of you save on the next stay.',
      id: 'Anda dan teman Anda sama-sama hemat di pemesanan berikutnya.',
    },
  }),
  landingPage(
    'flashsalehrn',
    'daily',
    { en: 'Staycation Deals', id: 'Promo Staycation' },
    { en: 'Lower prices per night.', id: 'Harga per malam yang lebih hemat.' },
    ['jakarta', 'bandung', 'surabaya'],
  ),
  landingPage(
    'flashsalebulan',
    'monthly',
    { en: 'Monthly Flash Sale', id: 'Flash Sale Bulanan' },
    { en: 'Lower prices per month.', id: 'Harga per bulan yang lebih hemat.' },
    ['surabaya', 'jakarta'],
  ),
  // The page of this promotion shows no homes.
  landingPage(
    'bulanan30',
    'monthly',
    { en: '30% Off a Month', id: 'Diskon 30% Sebulan' },
    { en: 'The next sale begins soon.', id: 'Promo berikutnya segera dimulai.' },
    [],
  ),
  landingPage(
    'weeklydeals',
    'monthly',
    { en: 'Deals of the Week', id: 'Promo Minggu Ini' },
    {
      en: 'New every week. We pay the cashback when you check out.',
      id: 'Baru setiap minggu. Cashback kami bayarkan saat Anda check-out.',
    },
    ['jakarta', 'surabaya'],
  ),
  landingPage(
    'sewa-tahunan',
    'yearly',
    { en: 'Yearly Savings', id: 'Hemat Tahunan' },
    { en: 'A home for a year or two.', id: 'Hunian untuk setahun atau dua tahun.' },
    ['jakarta'],
  ),
  landingPage(
    'didivaz',
    'daily',
    { en: 'Themed Stays', id: 'Menginap Bertema' },
    { en: 'A journey without a suitcase.', id: 'Jalan-jalan tanpa koper.' },
    ['jakarta'],
  ),
])

/** What the app shows when the user opens a push message. */
interface Push {
  code: string
  title: BilingualText
  desc: BilingualText
  /** The `urlName` of a promotion. */
  landingPage?: string
}

export const pushes = collection<Push>('pushes', () => [
  {
    code: 'p1',
    title: { en: 'Bali is calling', id: 'Bali memanggil' },
    desc: {
      en: 'Save 10% on villas in Ubud, Seminyak and Sanur.',
      id: 'Hemat 10% untuk vila di Ubud, Seminyak, dan Sanur.',
    },
    landingPage: 'hemat-harian',
  },
  {
    code: 'p2',
    title: { en: 'Good news', id: 'Kabar baik' },
    desc: { en: 'New homes have opened in your city.', id: 'Ada hunian baru di kota Anda.' },
  },
])
