import type { FastifyRequest } from 'fastify'

type Language = 'en' | 'id'

let spoken: Language = 'en'

/**
 * The app names English in all its calls. What it speaks stands in a cookie; before there is one, the "accept-language"
 * of the browser that opens it decides. Phones send neither and get what was spoken last.
 */
export function hearLanguage({ url, headers }: Pick<FastifyRequest, 'url' | 'headers'>) {
  const chosen = /\blanguage=(en|id)\b/.exec(headers.cookie ?? '')?.[1]
  if (chosen) spoken = chosen as Language
  else if (url === '/environment.js') spoken = headers['accept-language']?.startsWith('id') ? 'id' : 'en'
}

export const spokenLanguage = () => spoken

/** `spokenText('Pay', 'Bayar')` */
export const spokenText = (en: string, id: string) => (spoken === 'id' ? id : en)
