import type { FastifyRequest } from 'fastify'

export type Language = 'en' | 'id'

export type BilingualText = Record<Language, string>

let spoken: Language = 'en'

/**
 * Remembers the guest's language. Browsers send it in a cookie, or on the first visit in the `accept-language` header.
 * Phones send neither, so they get the language that was remembered last.
 */
export function hearLanguage({ url, headers }: Pick<FastifyRequest, 'url' | 'headers'>) {
  const chosen = /\blanguage=(en|id)\b/.exec(headers.cookie ?? '')?.[1]
  if (chosen) spoken = chosen as Language
  else if (url === '/environment.js') spoken = headers['accept-language']?.startsWith('id') ? 'id' : 'en'
}

export const spokenLanguage = () => spoken

/** Returns the text in the guest's language: `spokenText('Pay', 'Bayar')` */
export const spokenText = (en: string, id: string) => (spoken === 'id' ? id : en)
