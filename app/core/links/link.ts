import { openOutside } from '@/platform/otherApps'
import type { Position } from '@/platform/position/types'

import { envConfig } from '../environment'
import { makeQuery } from './address'

const APP_SCHEMES = ['rumoraapp:', 'zizaduvaz:']

const mobileHost = parseAddress(envConfig.MOBILE_URL)?.host
const siteHost = parseAddress(`https://${envConfig.WEBSITE_URL}`)?.host.replace(/^www[.]/, '')
/** Pages of this origin are allowed without https, because it can be a backend on a developer's machine. */
const backendOrigin = parseAddress(envConfig.API_URL)?.origin

function parseAddress(address: string): URL | undefined {
  try {
    return new URL(address)
  } catch {
    return undefined
  }
}

/** Parses the URL of a web page. Returns undefined for unsafe URLs such as "javascript:…" and "file:…". */
export function pageOf(address: string): URL | undefined {
  const url = parseAddress(address)
  return url && (url.protocol === 'https:' || url.href.startsWith(`${backendOrigin}/`)) ? url : undefined
}

/** Returns the path of a page on the brand's own websites, and undefined for all other websites. */
export function brandPathOf(address: string): string | undefined {
  const { host, pathname } = pageOf(address) ?? {}
  const isBrand = host && (host === mobileHost || host === siteHost || (siteHost && host.endsWith(`.${siteHost}`)))
  return isBrand ? pathname : undefined
}

/** Whether a URL is opened by the app itself or by the operating system. Undefined for an unsafe URL. */
export function openerOf(address: string): 'app' | 'system' | undefined {
  const protocol = parseAddress(address)?.protocol ?? ''
  if (APP_SCHEMES.includes(protocol) || brandPathOf(address) !== undefined) return 'app'
  return protocol === 'tel:' || protocol === 'mailto:' || pageOf(address) ? 'system' : undefined
}

type AppLinkHandler = (address: string) => void
let openInApp: AppLinkHandler | undefined

/** Sets the function that opens links to the app's own screens. Returns a function that removes it. */
export function handleAppLinks(handler: AppLinkHandler) {
  openInApp = handler
  return () => {
    openInApp = undefined
  }
}

/**
 * Opens a URL if it is safe, and returns whether it was opened. With `schemes`, links to other apps are allowed as
 * well, such as "gojek:…" for a wallet, and web pages open outside the app.
 */
export async function openLink(address: string, schemes: string[] = []): Promise<boolean> {
  const isForOtherApp =
    schemes.includes(parseAddress(address)?.protocol ?? '') || (schemes.length > 0 && pageOf(address))
  const opener = isForOtherApp ? 'system' : openerOf(address)
  if (opener === 'app') openInApp?.(address)
  return opener === 'system' ? openOutside(address) : opener === 'app' && openInApp !== undefined
}

/** Shows the driving route in the phone's maps app, or else on a web page. */
export function openDirections(from: Position, to: Position): Promise<boolean> {
  const point = ({ latitude, longitude }: Position) => `${latitude},${longitude}`
  const route = { api: 1, origin: point(from), destination: point(to), travelmode: 'driving' }
  return openLink(envConfig.DIRECTIONS_URL + makeQuery(route))
}
