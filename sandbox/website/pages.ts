interface PageTexts {
  title: string
  text: string
  button: string
  /** The text that replaces the button after a click. */
  answer: string
}

interface SitePage {
  /** The path of the picture, without "/pictures/" and ".jpg". */
  picture: string
  en: PageTexts
  id: PageTexts
}

const letHome: SitePage = {
  picture: 'facade/house-sewakan/1',
  en: {
    title: 'Let your home with Rumora',
    text: 'We take the photos, find the guests and look after the home. You get the rent on your account every month.',
    button: 'Offer my home',
    answer: 'Thank you! We will call you within a day.',
  },
  id: {
    title: 'Sewakan hunian Anda bersama Rumora',
    text: 'Kami mengambil foto, mencari penyewa, dan merawat hunian Anda. Uang sewa masuk ke rekening Anda setiap bulan.',
    button: 'Daftarkan hunian saya',
    answer: 'Terima kasih! Kami akan menelepon Anda dalam satu hari.',
  },
}

const referOwner: SitePage = {
  picture: 'living/kenalkan/1',
  en: {
    title: 'Do you know somebody with a home to let?',
    text: 'Tell us who it is, and we will get in touch. You receive IDR 500,000 as soon as the first guest has moved in.',
    button: 'Refer an owner',
    answer: 'Thank you! We will ask you for the phone number by chat.',
  },
  id: {
    title: 'Kenal seseorang yang ingin menyewakan hunian?',
    text: 'Beri tahu kami siapa orangnya, dan kami akan menghubunginya. Anda menerima Rp500.000 setelah penyewa pertama masuk.',
    button: 'Kenalkan pemilik',
    answer: 'Terima kasih! Kami akan menanyakan nomor teleponnya lewat chat.',
  },
}

const agentPartner: SitePage = {
  picture: 'city/jakarta',
  en: {
    title: 'Earn with every guest that you bring',
    text: 'As an agent partner you get a code of your own for the people you know. We pay you a commission for each of their stays.',
    button: 'Become an agent partner',
    answer: 'Thank you! We will send you the form by e-mail.',
  },
  id: {
    title: 'Dapatkan komisi dari setiap tamu Anda',
    text: 'Sebagai agent partner, Anda memiliki kode sendiri untuk dibagikan. Kami membayar komisi untuk setiap pemesanan dengan kode itu.',
    button: 'Jadi agent partner',
    answer: 'Terima kasih! Kami akan mengirim formulirnya lewat e-mail.',
  },
}

const hotelTerms: SitePage = {
  picture: 'facade/hotel-mitra/1',
  en: {
    title: 'Terms of our partner hotels',
    text: 'The hotel confirms your booking and receives you under its own house rules. Whether a booking can be cancelled stands beside the price of each room.',
    button: 'I have read this',
    answer: 'Thank you. Enjoy your stay!',
  },
  id: {
    title: 'Ketentuan hotel mitra kami',
    text: 'Hotel mengonfirmasi pesanan Anda dan menerima Anda sesuai peraturannya. Ketentuan pembatalan tercantum di samping harga setiap kamar.',
    button: 'Saya sudah membaca',
    answer: 'Terima kasih. Selamat menginap!',
  },
}

const shop: SitePage = {
  picture: 'living/toko/3',
  en: {
    title: 'Rumora Shop',
    text: 'Lamps, linen and chairs from the homes you know. We deliver to all of Java within three days.',
    button: 'Tell me when it opens',
    answer: 'Thank you! You will hear from us.',
  },
  id: {
    title: 'Toko Rumora',
    text: 'Lampu, seprai, dan kursi dari hunian yang Anda kenal. Kami mengirim ke seluruh Jawa dalam tiga hari.',
    button: 'Kabari saya saat dibuka',
    answer: 'Terima kasih! Kami akan mengabari Anda.',
  },
}

const streetView: SitePage = {
  picture: 'facade/tower-menara-kenanga',
  en: {
    title: 'Seen from the street',
    text: 'The entrance is between the two cafés on the ground floor. Taxis stop right in front of it.',
    button: 'Show me the way',
    answer: 'Walk towards the green wall; the lobby is behind it.',
  },
  id: {
    title: 'Tampak dari jalan',
    text: 'Pintu masuk ada di antara dua kafe di lantai dasar. Taksi berhenti tepat di depannya.',
    button: 'Tunjukkan jalannya',
    answer: 'Jalan ke arah dinding hijau; lobi ada di belakangnya.',
  },
}

const messages: SitePage = {
  picture: 'pool/hotel-pesan/1',
  en: {
    title: 'Write to the hotel',
    text: 'Tell the front desk when you arrive, or what you would like to have in your room. It answers by e-mail.',
    button: 'Ask for a late check-in',
    answer: 'Sent. The front desk will keep your room.',
  },
  id: {
    title: 'Tulis pesan ke hotel',
    text: 'Beri tahu resepsionis kapan Anda tiba atau apa yang Anda perlukan di kamar. Jawabannya dikirim lewat e-mail.',
    button: 'Minta check-in terlambat',
    answer: 'Terkirim. Resepsionis akan menyimpan kamar Anda.',
  },
}

/** The pages of Rumora's website. The keys are the beginnings of their paths, without the language. */
export const pages: Record<string, SitePage> = {
  partner: letHome,
  'rpm/refer-owner': referOwner,
  'agent-partner': agentPartner,
  'hotel-terms': hotelTerms,
  shop,
  'street-view': streetView,
  messages,
}
