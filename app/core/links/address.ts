import type { UTM } from '../constants'
import { envConfig } from '../environment'
import { encodeValue, toQuery, type QueryValue } from '../http/query'

/** Joins a base address and a path by exactly one slash. */
export const joinAddress = (base: string, path: string) => `${base.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`

/** An id, code or name from outside as one segment of a path. Undefined when it is empty or would change the path. */
export function segmentOf(text: string | number | null | undefined): string | undefined {
  const segment = String(text ?? '')
  return ['', '.', '..'].includes(segment) ? undefined : encodeValue(segment)
}

/** The names of a home from which its address is made. */
export interface AddressedHome {
  urlName?: string
  city?: { urlName?: string }
}

/** The path of the page of a home to rent ("property") or to buy, the same in the app and on the brand's site. */
export function homePath(kind: 'property' | 'property-jual-beli', home?: AddressedHome | null): string | undefined {
  const city = segmentOf(home?.city?.urlName)
  const name = segmentOf(home?.urlName)
  return city && name && `/${kind}/${city}/${name}`
}

/**
 * The address of a page on the brand's public site, for links to share. Only a site on the developer's machine has no
 * https.
 */
export function sitePage(path: string): string {
  const scheme = /^(localhost|127\.0\.0\.1)(:|\/|$)/.test(envConfig.WEBSITE_URL) ? 'http' : 'https'
  return joinAddress(`${scheme}://${envConfig.WEBSITE_URL}`, path)
}

/** The address of a page on the brand's site for the app to show. The site then leaves out its own header. */
export const brandPage = (path: string, base = envConfig.MOBILE_URL) => pageInApp(joinAddress(base, path))

/** Marks the address of a page on the brand's site as shown in the app. */
export function pageInApp(address: string): string {
  const [page = '', fragment] = address.split(/(?=#)/)
  if (/[?&]fromApp=true(&|$)/.test(page)) return address
  return `${page}${page.includes('?') ? '&' : '?'}fromApp=true${fragment ?? ''}`
}

/** Tells analytics by which button of the app the visitors of a link have come. */
export const originQuery = ({ SOURCE, MEDIUM, CAMPAIGN }: (typeof UTM)[keyof typeof UTM]) => ({
  utm_source: SOURCE,
  utm_medium: MEDIUM,
  utm_campaign: CAMPAIGN,
})

/** "?a=x%20y&b=1", without absent and empty members; "" when none is left. */
export function makeQuery(params: Record<string, QueryValue>): string {
  const given = Object.entries(params).filter(([, value]) => value !== null && value !== '')
  const query = toQuery(Object.fromEntries(given))
  return query && `?${query}`
}

/** The parameters of a screen as the texts that its address holds. Missing and empty ones are left out. */
export const toTexts = (params: Record<string, string | number | boolean | undefined>): Record<string, string> =>
  Object.fromEntries(
    Object.entries(params).flatMap(([name, value]) =>
      value === undefined || value === '' ? [] : [[name, String(value)]],
    ),
  )

/** The members of a query, with or without its "?". */
export function getQueryObj(query: string): Record<string, string> {
  return Object.fromEntries(new URLSearchParams(query))
}

/** The name of the landing page in "/en/special/<name>?…"; "" when the address leads to none. */
export function getPromotionURL(address: string): string {
  const [path = ''] = address.split(/[?#]/)
  return decodeValue(/(?:^|\/)special\/([^/]+)/.exec(path)?.[1] ?? '')
}

/** Percent-decoded; a broken escape stays as it is. */
export function decodeValue(text: string): string {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}
