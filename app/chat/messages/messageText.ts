import { openerOf } from '@/core/links/link'

interface TextPart {
  text: string
  /** The URL that a press opens. */
  url?: string
}

const SCHEME = String.raw`https?:\/\/[^\s<>"]+`
const MAIL = String.raw`[\w.+-]+@[\w-]+(?:\.[\w-]+)+`
const HOST = String.raw`(?:[a-z0-9-]+\.)+`
/**
 * Matches a URL without a scheme only if it is unmistakable: with "www.", a common ending, or a path after the host.
 */
const BARE = String.raw`\b${HOST}(?:[a-z]{2,}\/[^\s<>"]*|(?:com|net|org|id)\b)|\bwww\.${HOST}[a-z]{2,}\b`
const LINKS = new RegExp(`(${SCHEME}|${MAIL}|${BARE})`, 'i')

/** Splits a message into plain texts and links to web and e-mail addresses. */
export function findLinks(message: string): TextPart[] {
  return message.split(LINKS).flatMap((text, index) => {
    if (index % 2 === 0) return text ? [{ text }] : []
    // Punctuation after a link belongs to the sentence.
    const link = text.replace(/[.,;:!?)\]']+$/, '')
    const rest = text.slice(link.length)
    return [{ text: link, url: urlOf(link) }, ...(rest ? [{ text: rest }] : [])]
  })
}

function urlOf(link: string): string {
  if (/^https?:/i.test(link)) return secure(link)
  return link.includes('@') ? `mailto:${link}` : `https://${link}`
}

/** Replaces http with https, except in URLs of the app's own backend. */
export const secure = (url: string) => (openerOf(url) ? url : url.replace(/^http:/i, 'https:'))
