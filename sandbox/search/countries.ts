import { collection } from '../core/collection'
import { idOf } from '../core/id'

interface Country {
  _id: string
  code: string
  name: string
  urlName: string
  dialCode: string
}

const country = (code: string, name: string, dialCode: string, _id = idOf('countries', code)): Country => ({
  _id,
  code,
  name,
  urlName: name.toLowerCase().replaceAll(' ', '-'),
  dialCode,
})

/** The ids of some countries are fixed, because the app contains the same ids. */
export const countries = collection<Country>('countries', () => [
  country('ID', 'Indonesia', '+62', '543e2b37969324a955000024'),
  country('SG', 'Singapore', '+65', '5475740299884ddb67327505'),
  country('MY', 'Malaysia', '+60', '54648c8b590c91d419ecfeda'),
  country('PH', 'Philippines', '+63', '54648b21590c91d419ecfed7'),
  country('TH', 'Thailand', '+66', '5475740299884ddb67327551'),
  country('VN', 'Vietnam', '+84', '5475740299884ddb67327517'),
  country('MM', 'Myanmar', '+95', '54648b2f590c91d419ecfed8'),
  country('KH', 'Cambodia', '+855', '5475740299884ddb6732754a'),
  country('LA', 'Laos', '+856', '5475740299884ddb6732756e'),
  country('BN', 'Brunei', '+673', '584a63dad0b83f73889d9272'),
  country('TL', 'Timor-Leste', '+670', '5475740299884ddb6732755d'),
  country('AU', 'Australia', '+61'),
  country('FR', 'France', '+33'),
  country('JP', 'Japan', '+81'),
])

export function countryCalled(name: string): Country {
  const found = countries.find(country => country.name === name)
  if (!found) throw new Error(`No country ${name}`)
  return found
}
