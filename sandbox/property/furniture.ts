/** The furniture of the sample homes, the beds and the rooms in which they stand. */
const inIndonesian: Record<string, string> = {
  'Living Room': 'Ruang Tamu',
  Kitchen: 'Dapur',
  Bedroom: 'Kamar Tidur',
  Sofa: 'Sofa',
  Television: 'Televisi',
  'Coffee Table': 'Meja Kopi',
  Refrigerator: 'Kulkas',
  Stove: 'Kompor',
  'Dining Table': 'Meja Makan',
  Wardrobe: 'Lemari Pakaian',
  'Bedside Table': 'Nakas',
  'Air Conditioner': 'AC',
  'Kitchen Set': 'Kitchen Set',
  'Queen Bed': 'Kasur Queen',
  'Single Bed': 'Kasur Single',
}

/** "Bedroom 2" or "Sofa" as this language has it. */
export function furnitureIn(language: 'en' | 'id', name: string) {
  const [, word = name, number = ''] = /^(\D+)( \d+)$/.exec(name) ?? []
  return language === 'en' ? name : (inIndonesian[word] ?? word) + number
}
