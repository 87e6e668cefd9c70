import type { Property } from '../types'

const typeNames = {
  apartment: { en: 'apartment', id: 'apartemen' },
  house: { en: 'house', id: 'rumah' },
  villa: { en: 'villa', id: 'vila' },
  hotel: { en: 'hotel', id: 'hotel' },
  hostel: { en: 'hostel', id: 'hostel' },
  guesthouse: { en: 'guesthouse', id: 'wisma tamu' },
  room: { en: 'room', id: 'kamar' },
}

type PropertyTexts = Pick<Property, 'intro' | 'description' | 'checkinInstruction' | 'additionalInfos'>

/** Returns the default texts of a property. */
export function textsFor(propertyType: Property['propertyType'], name: string, area: string): PropertyTexts {
  const kind = typeNames[propertyType]
  return {
    intro: {
      en: `Quiet ${kind.en} in ${area}, ready to live in.`,
      id: `${capital(kind.id)} tenang di ${area}, siap huni.`,
    },
    description: {
      en:
        `<p>${name} is a bright ${kind.en} in the heart of ${area}. Shops, places to eat and public transport are a ` +
        `short walk away.</p><p>We clean it before you arrive and are there for you during the whole stay.</p>`,
      id:
        `<p>${name} adalah ${kind.id} yang terang di jantung ${area}. Toko, tempat makan, dan transportasi umum bisa ` +
        `dicapai dengan berjalan kaki.</p><p>Kami membersihkannya sebelum Anda tiba dan siap membantu selama Anda menginap.</p>`,
    },
    checkinInstruction: {
      en: 'Please bring your identity card. Our staff will meet you and hand over the key.',
      id: 'Harap membawa kartu identitas. Petugas kami akan menemui Anda dan menyerahkan kunci.',
    },
    additionalInfos: [
      {
        title: { en: 'House rules', id: 'Peraturan' },
        description: {
          en: '<ul><li>No smoking indoors</li><li>Quiet after 22:00</li></ul>',
          id: '<ul><li>Dilarang merokok di dalam ruangan</li><li>Tenang setelah pukul 22.00</li></ul>',
        },
      },
    ],
  }
}

const capital = (word: string) => word.charAt(0).toUpperCase() + word.slice(1)
