import type { FastifyRequest } from 'fastify'

export type Language = 'en' | 'id'

/** A text in both languages. */
export type BilingualText = Record<Language, string>

let spoken: Language = 'en'

/**
 * Notes which language the guest reads. The browser app keeps it in a cookie. Before there is one, the "accept-language" of
 * the browser that opens the app decides. Phones send neither, so they get the language that was noted last.
 */
export function hearLanguage({ url, headers }: Pick<FastifyRequest, 'url' | 'headers'>) {
  const chosen = /\blanguage=(en|id)\b/.exec(headers.cookie ?? '')?.[1]
  if (chosen) spoken = chosen as Language
  else if (url === '/environment.js') spoken = headers['accept-language']?.startsWith('id') ? 'id' : 'en'
}

export const spokenLanguage = () => spoken

/** The text in the guest's language: `spokenText('Pay', 'Bayar')` */
export const spokenText = (en: string, id: string) => (spoken === 'id' ? id : en)
