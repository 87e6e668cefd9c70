import { brandPage, decodeValue, joinAddress, sitePage } from '@/core/links/address'

export interface DeepLinkParams {
  /** The segments after the key. */
  routeParam: string[]
  /** The members of the query, decoded. */
  routeQuery: Record<string, string> | null
}

export interface DeepLink extends DeepLinkParams {
  /** The first segment, which says what the link opens; "" is the home page. */
  key: string
  /** The same page of the brand's site. */
  page: string
}

const APP_SCHEME = /^rumoraapp:\/\//i
const OTHER_CHAT_LINK = /^zizaduvaz:\/\/ozozera\/?$/i
/** The addresses whose pages are links: the brand's site, and in browsers the app itself. */
const homes = [sitePage('/'), `${globalThis.location?.origin}/`]

/** Reads a link of the app or the brand's site. Returns nothing for other addresses. */
export function parseDeepLink(address: string): DeepLink | undefined {
  const url = address.replace(OTHER_CHAT_LINK, 'rumoraapp://kwechat').replace(APP_SCHEME, sitePage('/'))
  const path = homes.map(home => pathBelow(home, url)).find(found => found !== undefined)
  if (path === undefined) return undefined

  const [plainPath = '', ...rest] = path.split('?')
  const query = rest.join('?')
  const segments = plainPath.split('/').filter(Boolean).map(decodeValue)
  if (segments[0] === 'en' || segments[0] === 'id') segments.shift()
  const [first = '', ...routeParam] = segments
  const second = routeParam[0]
  return {
    key: second === 'myorder' || second === 'premium' ? second : first,
    routeParam,
    routeQuery: query ? readQuery(query) : null,
    page: brandPage(path, sitePage('/')),
  }
}

/** The rest of an address after `base`, with the query. Undefined for other hosts; "www." is ignored. */
export function pathBelow(base: string, address: string): string | undefined {
  try {
    const home = new URL(base)
    const folder = joinAddress(home.pathname, '')
    const { protocol, host, pathname, search } = new URL(address)
    const isOfHost = /^https?:$/.test(protocol) && plainHost(host) === plainHost(home.host)
    return isOfHost && `${pathname}/`.startsWith(folder) ? pathname.slice(folder.length) + search : undefined
  } catch {
    return undefined
  }
}

const plainHost = (host: string) => host.replace(/^www[.]/, '')

function readQuery(query: string): Record<string, string> {
  const members = query.split('&').map(member => {
    const [name = '', ...value] = member.split('=')
    const text = value.join('=')
    // The plus of an e-mail address does not stand for a space.
    return [decodeValue(name), decodeValue(name === 'mail' ? text : text.replaceAll('+', ' '))] as const
  })
  return Object.fromEntries(members)
}
