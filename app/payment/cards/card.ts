import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'

import { clock } from '@/core/clock'
import { monthOf, yearOf } from '@/core/day'
import type { Translate } from '@/core/texts/i18n'

/** As it stands in the form: "4811 1111 1111 1114" and "08/29". It is kept nowhere else. */
export interface CardForm {
  cardNumber: string
  cardHolder: string
  expiryDate: string
  cvv: string
}

export const noCard: CardForm = { cardNumber: '', cardHolder: '', expiryDate: '', cvv: '' }

export interface TypedCard {
  digits: string
  month: string
  /** With its century. */
  year: string
  cvv: string
}

export function readCard({ cardNumber, expiryDate, cvv }: CardForm): TypedCard {
  const [month = '', year = ''] = expiryDate.split('/')
  return { digits: cardNumber.replaceAll(' ', ''), month, year: year && `20${year}`, cvv }
}

/** What is wrong with a card that somebody has typed, field by field. */
export const checkCard = ({ cardNumber, cardHolder, expiryDate, cvv }: CardForm, t: Translate) => ({
  cardNumber: !cardNumber.trim()
    ? t('creditCard.ccNumber.req')
    : cardNumber.trim().length !== 19 && t('creditCard.ccNumber.invalid'),
  cardHolder: !cardHolder.trim() && t('creditCard.ccName.req'),
  expiryDate: checkExpiry(expiryDate, t),
  cvv: checkCvv(cvv, t),
})

export const checkCvv = (cvv: string, t: Translate) =>
  !cvv.trim() ? t('creditCard.ccCvv.req') : cvv.trim().length !== 3 && t('creditCard.ccCvv.invalid')

/** A card is good to the end of its month. */
function checkExpiry(expiryDate: string, t: Translate) {
  if (!expiryDate.trim()) return t('creditCard.ccExp.req')
  if (!/^(0[1-9]|1[0-2])\/\d\d$/.test(expiryDate)) return t('creditCard.ccExp.invalid')
  const [month = '', year = ''] = expiryDate.split('/')
  const today = clock.today()
  const isOver = Number(`20${year}${month}`) < 100 * yearOf(today) + monthOf(today)
  return isOver && t('creditCard.ccExp.greater')
}

export const binOf = (digits: string) => digits.slice(0, 6)

/**
 * By this the backend knows a card again. Whoever has it with the first six digits could guess the CVV, so it is made of
 * whole cards only, sent and forgotten.
 */
export const hashOf = (digits: string, cvv: string) =>
  bytesToHex(sha256(utf8ToBytes(`${binOf(digits)};${digits.slice(12)};${cvv}`)))
