import type { Translate } from '@/core/texts/i18n'

/** Maps the names of fees and add-ons to text keys. The backend only sends English names. */
const knownCharges = {
  'cleaning fee': 'addOn.names.cleaningFee',
  'internet charges': 'addOn.names.internetCharges',
  'internet package': 'addOn.names.internetPackage',
  'modem rental': 'addOn.names.modem',
  'linen with weekly cleaning': 'addOn.names.linen',
  cleaning: 'addOn.names.cleaning',
  'ac cleaning': 'addOn.names.ac',
  'mite treatment': 'addOn.names.mites',
} as const

/** Translates the name of a fee or an add-on, and keeps a size at the end, as in "Modem Rental 10 GB". */
export function chargeName(name: string, t: Translate): string {
  const [, words = '', size = ''] = /^(\D*?)(\s+\d.*)?$/.exec(name.trim()) ?? []
  const known = Object.entries(knownCharges).find(([charge]) => charge === words.toLowerCase())
  return known ? t(known[1]) + size : name
}
