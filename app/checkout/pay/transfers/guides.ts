import type { PlainTextKey } from '@/core/texts/i18n'

interface Guide {
  /** The name of the channel, such as "ATM BCA", or the key of its translation. */
  title: string
  steps: PlainTextKey[]
}

/** For example ["ATM BCA", "atm", 5] for a guide with the texts "atm1" to "atm5". */
type GuideOutline = [title: string, channel: string, steps: number]

const guidesOf = (group: string, rows: GuideOutline[]): Guide[] =>
  rows.map(([title, channel, count]) => ({
    title,
    steps: Array.from({ length: count }, (_, index) => `virtualAcc.${group}.${channel}${index + 1}` as PlainTextKey),
  }))

/** The guides for a transfer from the bank of the virtual account. */
export const howToPayGuides: Partial<Record<string, Guide[]>> = {
  bca: guidesOf('howBCA', [
    ['ATM BCA', 'atm', 5],
    ['BCA Mobile (m-BCA)', 'mb', 7],
    ['BCA Internet Banking', 'ib', 6],
    ['virtualAcc.howBCA.bankOffice', 'bo', 4],
  ]),
  permata: guidesOf('howPermata', [
    ['ATM Permata', 'atm', 4],
    ['Internet Banking Permata', 'ib', 4],
    ['Mobile Banking Permata', 'mb', 4],
  ]),
  bni: guidesOf('howBNI', [
    ['ATM BNI', 'atm', 10],
    ['iBank Personal', 'ib', 8],
    ['Mobile Banking BNI', 'mb', 7],
    ['virtualAcc.howBNI.otherBank', 'ob', 4],
    ['BNI SMS Banking', 'sms', 11],
  ]),
  mandiri: guidesOf('howMandiri', [
    ['ATM Mandiri', 'atm', 6],
    ['Mandiri Internet Banking / Mandiri Online', 'ib', 7],
  ]),
  bri: guidesOf('howBRI', [
    ['ATM BRI', 'atm', 9],
    ['BRI Mobile Banking', 'mb', 11],
    ['BRI Internet Banking', 'ib', 10],
  ]),
}

/** The guides for a transfer from a bank other than that of the virtual account. */
export const howToPayOtherGuides: Partial<Record<string, Guide[]>> = {
  permata: guidesOf('howOther', [
    ['virtualAcc.howOther.atm', 'atm', 3],
    ['Internet Banking & Mobile Banking', 'ibmb', 4],
  ]),
}

export const isTextKey = (title: string): title is PlainTextKey => title.startsWith('virtualAcc.')
