import { DEFAULT_COUNTRY } from './constants'
import type { CountryRecord, CurrencyRecord } from './types'

/** Indonesia is the only country until the backend has sent its list. */
export const INDONESIA: CountryRecord = {
  _id: DEFAULT_COUNTRY.id,
  code: DEFAULT_COUNTRY.code,
  name: DEFAULT_COUNTRY.name,
  urlName: DEFAULT_COUNTRY.urlName,
}
export const RUPIAH: CurrencyRecord = {
  _id: '5444ed3f1bd7cfca010041a7',
  name: 'Rupiah',
  symbol: 'IDR',
  exchangeRate: 1,
}

export const SOUTHEAST_ASIA = [
  '5475740299884ddb67327505',
  '54648c8b590c91d419ecfeda',
  '54648b21590c91d419ecfed7',
  '5475740299884ddb67327551',
  '5475740299884ddb67327517',
  '54648b2f590c91d419ecfed8',
  '5475740299884ddb6732754a',
  '5475740299884ddb6732756e',
  '584a63dad0b83f73889d9272',
  '5475740299884ddb6732755d',
  INDONESIA._id,
]
