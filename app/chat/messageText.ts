import { openerOf } from '@/core/link'

interface TextPart {
  text: string
  /** Where a press on it leads. */
  address?: string
}

const SCHEME = String.raw`https?:\/\/[^\s<>"]+`
const MAIL = String.raw`[\w.+-]+@[\w-]+(?:\.[\w-]+)+`
const HOST = String.raw`(?:[a-z0-9-]+\.)+`
/** Without a scheme only what can be nothing else: "www.", a common ending, or a path behind the host. */
const BARE = String.raw`\b${HOST}(?:[a-z]{2,}\/[^\s<>"]*|(?:com|net|org|id)\b)|\bwww\.${HOST}[a-z]{2,}\b`
const LINKS = new RegExp(`(${SCHEME}|${MAIL}|${BARE})`, 'i')

/** The text as it was typed, with the web and e-mail addresses in it. */
export function findLinks(message: string): TextPart[] {
  return message.split(LINKS).flatMap((text, index) => {
    if (index % 2 === 0) return text ? [{ text }] : []
    // The sentence goes on after the address.
    const link = text.replace(/[.,;:!?)\]']+$/, '')
    const rest = text.slice(link.length)
    return [{ text: link, address: addressOf(link) }, ...(rest ? [{ text: rest }] : [])]
  })
}

function addressOf(link: string): string {
  if (/^https?:/i.test(link)) return secure(link)
  return link.includes('@') ? `mailto:${link}` : `https://${link}`
}

/** Encrypted, but for the services on a developer's own machine. */
export const secure = (address: string) => (openerOf(address) ? address : address.replace(/^http:/i, 'https:'))
