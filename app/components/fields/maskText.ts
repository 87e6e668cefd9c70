export type MaskType = 'credit-card' | 'money' | 'cel-phone' | 'datetime' | 'custom'

export interface MaskOptions {
  /** For "datetime": "DD/MM/YYYY" when not given. */
  format?: string
  /** For "custom": 9 stands for a digit, A for a letter, * for either. */
  mask?: string
  /** For "money": stands in front of the amount, as in "IDR 1,000". */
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
      return fill('9999 9999 9999 9999', text)
    case 'cel-phone':
      return fill('9999 9999 9999 9', text)
    case 'datetime':
      return fill(format.replace(/[a-z]/gi, '9'), text)
    case 'custom':
      return fill(mask, text)
    case 'money': {
      const amount = text.replace(/\D/g, '').replace(/\B(?=(\d{3})+$)/g, ',')
      return unit && amount ? `${unit} ${amount}` : amount
    }
  }
}

const slots: Record<string, RegExp> = { '9': /\d/, A: /[a-z]/i, '*': /[a-z\d]/i }

/** A separator appears with the character after it, so that it can be deleted. */
function fill(mask: string, text: string): string {
  const typed = [...text]
  let shown = ''
  let between = ''
  for (const sign of mask) {
    const slot = slots[sign]
    if (!slot) {
      between += sign
      if (typed[0] === sign) typed.shift()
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
