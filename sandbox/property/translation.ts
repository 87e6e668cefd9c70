import { guestLanguage } from '../core/language'
import type { Room } from './types'

/** Texts that the app shows exactly as it gets them, so the sandbox has to translate them. */
const inIndonesian: Record<string, string> = {
  Studio: 'Studio',
  'One Bedroom': 'Satu Kamar Tidur',
  'Two Bedrooms': 'Dua Kamar Tidur',
  'Three Bedrooms': 'Tiga Kamar Tidur',
  'Four Bedrooms': 'Empat Kamar Tidur',
  House: 'Rumah',
  Room: 'Kamar',
  'Garden Side': 'Sisi Taman',
  'Whole Floor': 'Satu Lantai',
  'Garden Room': 'Kamar Taman',
  'Sea Room': 'Kamar Laut',
  'Old Room': 'Kamar Lama',
  'Pool Room': 'Kamar Kolam Renang',
  '1 King Bed': '1 Kasur King',
  '2 Twin Beds': '2 Kasur Twin',
  'Free breakfast': 'Sarapan gratis',
  'Free WiFi': 'WiFi gratis',
  'Attic Bed': 'Tempat Tidur Loteng',

  'Stay by the month': 'Menginap bulanan',
  'IDR 250K OFF': 'DISKON IDR 250 rb',

  'Living Room': 'Ruang Tamu',
  Kitchen: 'Dapur',
  Bedroom: 'Kamar Tidur',
  Television: 'Televisi',
  'Coffee Table': 'Meja Kopi',
  Refrigerator: 'Kulkas',
  Stove: 'Kompor',
  'Dining Table': 'Meja Makan',
  Wardrobe: 'Lemari Pakaian',
  'Bedside Table': 'Nakas',
  'Air Conditioner': 'AC',
  'Queen Bed': 'Kasur Queen',
  'Single Bed': 'Kasur Single',

  '6% fixed for 10 years': '6% tetap selama 10 tahun',
  '0% for the first year': '0% untuk tahun pertama',
  '7.5% fixed for 5 years': '7,5% tetap selama 5 tahun',

  Installment: 'Cicilan',
  'Monthly Payment': 'Pembayaran Bulanan',
  Cleaning: 'Pembersihan',
  'AC Cleaning': 'Cuci AC',
  'Mite Treatment': 'Sedot Tungau',
  'Internet Package': 'Paket Internet',
  Electricity: 'Listrik',
  Water: 'Air',
  'New shower head': 'Kepala pancuran baru',
  'The bedroom lamp flickers': 'Lampu kamar tidur berkedip',
  'The shower leaks': 'Pancuran bocor',
  'The wardrobe door hangs': 'Pintu lemari miring',
  'The kitchen tap drips': 'Keran dapur menetes',
  'Towels and linen': 'Handuk dan seprai',
  'Towels are not included.': 'Tidak termasuk handuk.',
  'Water and internet are included, electricity is not.': 'Termasuk air dan internet, belum termasuk listrik.',
}

/** Translates a text such as "Wardrobe", "Bedroom 2" or "Internet Package 20 GB" into the guest's language. */
export function translated(text: string) {
  const [, words = text, number = ''] = /^(\D+)( \d+(?: GB)?)$/.exec(text) ?? []
  return guestLanguage() === 'en' ? text : (inIndonesian[words] ?? words) + number
}

type Notes = Room['notes']['daily']

/** Translates notes into the guest's language. The app reads them from the field `en` in both languages. */
export function translatedNotes(notes: Notes): Notes {
  if (!notes) return undefined
  if (typeof notes.en === 'string') return { en: translated(notes.en) }
  const lists = Object.entries(notes.en).map(([name, items]) => [name, items.map(translated)])
  return { en: Object.fromEntries(lists) as Record<string, string[]> }
}
