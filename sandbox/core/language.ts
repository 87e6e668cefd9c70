import type { FastifyRequest } from 'fastify'

export type Language = 'en' | 'id'

export type BilingualText = Record<Language, string>

let language: Language = 'en'

/**
 * Remembers the guest's language. Browsers send it in a cookie, or on the first visit in the `accept-language` header.
 * Phones send neither, so they get the last language that a browser has sent.
 */
export function rememberLanguage({ url, headers }: Pick<FastifyRequest, 'url' | 'headers'>) {
  const chosen = /\blanguage=(en|id)\b/.exec(headers.cookie ?? '')?.[1]
  if (chosen) language = chosen as Language
  else if (url === '/environment.js') language = headers['accept-language']?.startsWith('id') ? 'id' : 'en'
}

export const guestLanguage = () => language

/** Returns one of two texts, depending on the guest's language: `localised('Pay', 'Bayar')`. */
export const localised = (en: string, id: string) => (language === 'id' ? id : en)
