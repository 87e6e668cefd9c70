import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'

import type { Translate } from '@/core/texts/i18n'
import { clock } from '@/core/time/clock'
import { monthOf, yearOf } from '@/core/time/day'

/** The card data as the guest types it, which is never stored. */
export interface CardForm {
  /** For example "4811 1111 1111 1114". */
  cardNumber: string
  cardHolder: string
  /** For example "08/29". */
  expiryDate: string
  cvv: string
}

export const noCard: CardForm = { cardNumber: '', cardHolder: '', expiryDate: '', cvv: '' }

export interface TypedCard {
  digits: string
  month: string
  /** For example "2029". */
  year: string
  cvv: string
}

export function readCard({ cardNumber, expiryDate, cvv }: CardForm): TypedCard {
  const [month = '', year = ''] = expiryDate.split('/')
  return { digits: cardNumber.replaceAll(' ', ''), month, year: year && `20${year}`, cvv }
}

/** The labels and error messages of the fields for a card. */
export type CardWords = ReturnType<typeof payWords>

/** The labels and error messages for a payment by card. */
export const payWords = (t: Translate) => ({
  number: t('creditCard.ccNumber.label'),
  noNumber: t('creditCard.ccNumber.req'),
  wrongNumber: t('creditCard.ccNumber.invalid'),
  holder: t('creditCard.ccName.label'),
  noHolder: t('creditCard.ccName.req'),
  expiry: t('creditCard.ccExp.label'),
  noExpiry: t('creditCard.ccExp.req'),
  wrongExpiry: t('creditCard.ccExp.invalid'),
  isExpired: t('creditCard.ccExp.greater'),
  cvv: t('creditCard.ccCvv.label'),
  noCvv: t('creditCard.ccCvv.req'),
  wrongCvv: t('creditCard.ccCvv.invalid'),
})

/** The labels and error messages for saving a card. */
export const saveWords = (t: Translate): CardWords => ({
  number: t('addCard.cardNumber'),
  noNumber: t('addCard.error.cardNumber'),
  // Only the card services check the number, because some cards have fewer digits.
  wrongNumber: '',
  holder: t('addCard.name'),
  noHolder: t('addCard.error.cardHolder'),
  expiry: t('addCard.expiryDate'),
  noExpiry: t('addCard.error.expiryDate.required'),
  wrongExpiry: t('addCard.error.expiryDate.invalid'),
  isExpired: t('addCard.error.expiryDate.greater'),
  cvv: t('addCard.cvv'),
  noCvv: t('addCard.error.cvv.required'),
  wrongCvv: t('addCard.error.cvv.invalid'),
})

/** Returns the error message for each field, or false for a valid one. */
export const checkCard = ({ cardNumber, cardHolder, expiryDate, cvv }: CardForm, words: CardWords) => ({
  cardNumber: !cardNumber.trim() ? words.noNumber : cardNumber.trim().length !== 19 && words.wrongNumber,
  cardHolder: !cardHolder.trim() && words.noHolder,
  expiryDate: checkExpiry(expiryDate, words),
  cvv: checkCvv(cvv, words),
})

export const checkCvv = (cvv: string, { noCvv, wrongCvv }: CardWords) =>
  !cvv.trim() ? noCvv : cvv.trim().length !== 3 && wrongCvv

/** Returns the error message for an expiry date. A card is valid until the end of its expiry month. */
function checkExpiry(expiryDate: string, { noExpiry, wrongExpiry, isExpired }: CardWords) {
  if (!expiryDate.trim()) return noExpiry
  if (!/^(0[1-9]|1[0-2])\/\d\d$/.test(expiryDate)) return wrongExpiry
  const [month = '', year = ''] = expiryDate.split('/')
  const today = clock.today()
  return Number(`20${year}${month}`) < 100 * yearOf(today) + monthOf(today) && isExpired
}

export const binOf = (digits: string) => digits.slice(0, 6)

/** The hash by which the backend recognises a card. It must never be stored, because the CVV can be guessed from it. */
export const hashOf = (digits: string, cvv: string) =>
  bytesToHex(sha256(utf8ToBytes(`${binOf(digits)};${digits.slice(12)};${cvv}`)))
