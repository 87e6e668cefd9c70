import { openOutside } from '@/platform/otherApps'
import type { Position } from '@/platform/position/types'

import { envConfig } from '../environment'
import { makeQuery } from './address'

const APP_SCHEMES = ['rumoraapp:', 'zizaduvaz:']

const mobileHost = parseAddress(envConfig.MOBILE_URL)?.host
const siteHost = parseAddress(`https://${envConfig.WEBSITE_URL}`)?.host.replace(/^www[.]/, '')
/** The only origin that may do without https, for backends on a developer's machine. */
const backendOrigin = parseAddress(envConfig.API_URL)?.origin

function parseAddress(address: string): URL | undefined {
  try {
    return new URL(address)
  } catch {
    return undefined
  }
}

/** The address of a web page; undefined for unsafe ones such as "javascript:" or "file:". */
export function pageOf(address: string): URL | undefined {
  const url = parseAddress(address)
  return url && (url.protocol === 'https:' || url.href.startsWith(`${backendOrigin}/`)) ? url : undefined
}

/** The path of a page of the brand's own site; undefined for all others, whatever their address contains. */
export function brandPathOf(address: string): string | undefined {
  const { host, pathname } = pageOf(address) ?? {}
  const isBrand = host && (host === mobileHost || host === siteHost || (siteHost && host.endsWith(`.${siteHost}`)))
  return isBrand ? pathname : undefined
}

/** Whether the app or the system opens an address from a text, a page or a message. Undefined for an unsafe one. */
export function openerOf(address: string): 'app' | 'system' | undefined {
  const protocol = parseAddress(address)?.protocol ?? ''
  if (APP_SCHEMES.includes(protocol) || brandPathOf(address) !== undefined) return 'app'
  return protocol === 'tel:' || protocol === 'mailto:' || pageOf(address) ? 'system' : undefined
}

type AppLinkHandler = (address: string) => void
let openInApp: AppLinkHandler | undefined

/** Sets the function that opens the app's own links, until the returned function is called. */
export function handleAppLinks(handler: AppLinkHandler) {
  openInApp = handler
  return () => {
    openInApp = undefined
  }
}

/**
 * Opens a safe address, and returns whether something has opened. With `schemes`, the address belongs to another app,
 * such as a wallet, that has these schemes.
 */
export async function openLink(address: string, schemes: string[] = []): Promise<boolean> {
  const isForOtherApp =
    schemes.includes(parseAddress(address)?.protocol ?? '') || (schemes.length > 0 && pageOf(address))
  const opener = isForOtherApp ? 'system' : openerOf(address)
  if (opener === 'app') openInApp?.(address)
  return opener === 'system' ? openOutside(address) : opener === 'app' && openInApp !== undefined
}

/** Shows the route by car in the phone's maps app, or else on a web page. */
export function openDirections(from: Position, to: Position): Promise<boolean> {
  const point = ({ latitude, longitude }: Position) => `${latitude},${longitude}`
  const way = { api: 1, origin: point(from), destination: point(to), travelmode: 'driving' }
  return openLink(envConfig.DIRECTIONS_URL + makeQuery(way))
}
