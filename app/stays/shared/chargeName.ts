import type { Translate } from '@/core/texts/i18n'

/** The fees and add-ons that the app knows. The backend names them in English only. */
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

/** The name of a fee or an add-on in the guest's language. The size of a package follows it: "Modem Rental 10 GB". */
export function chargeName(name: string, t: Translate): string {
  const [, words = '', size = ''] = /^(\D*?)(\s+\d.*)?$/.exec(name.trim()) ?? []
  const known = Object.entries(knownCharges).find(([charge]) => charge === words.toLowerCase())
  return known ? t(known[1]) + size : name
}
