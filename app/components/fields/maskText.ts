export type MaskType = 'credit-card' | 'money' | 'cel-phone' | 'datetime' | 'custom'

export interface MaskOptions {
  /** The date format for the type "datetime", by default "DD/MM/YYYY". */
  format?: string
  /** The pattern for the type "custom": 9 stands for a digit, A for a letter, and * for a digit or a letter. */
  mask?: string
  /** The currency before an amount of the type "money", as in "IDR 1,000". */
  unit?: string
}

/** Formats a text while it is typed: `maskText('0527', 'datetime', { format: 'MM/YY' })` is "05/27". */
export function maskText(
  text: string,
  type: MaskType,
  { format = 'DD/MM/YYYY', mask = '', unit = '' }: MaskOptions = {},
): string {
  switch (type) {
    case 'credit-card':
      return fillMask('9999 9999 9999 9999', text)
    case 'cel-phone':
      return fillMask('9999 9999 9999 9', text)
    case 'datetime':
      return fillMask(format.replace(/[a-z]/gi, '9'), text)
    case 'custom':
      return fillMask(mask, text)
    case 'money': {
      const amount = text.replace(/\D/g, '').replace(/\B(?=(\d{3})+$)/g, ',')
      return unit && amount ? `${unit} ${amount}` : amount
    }
  }
}

const slots: Record<string, RegExp> = { '9': /\d/, A: /[a-z]/i, '*': /[a-z\d]/i }

/**
 * Puts the typed characters into a mask. A separator is only added when a character follows it. Otherwise users could
 * not delete the separator.
 */
function fillMask(mask: string, text: string): string {
  const typed = [...text]
  let shown = ''
  let between = ''
  for (const symbol of mask) {
    const slot = slots[symbol]
    if (!slot) {
      between += symbol
      if (typed[0] === symbol) typed.shift()
      continue
    }
    const next = typed.findIndex(character => slot.test(character))
    if (next < 0) break
    shown += between + typed[next]
    between = ''
    typed.splice(0, next + 1)
  }
  return shown
}
