import { envConfig } from '@/core/environment'
import { brandPathOf } from '@/core/links/link'
import { sitePage } from '@/core/links/urls'

/** The path in the website's URL, or "" when the website is at the root of its domain. */
const folder = envConfig.WEBSITE_URL.replace(/^[^/]*/, '').replace(/\/$/, '')

/** Converts the URL of a home's web page to a link in the app. Returns undefined for any other URL. */
export function linkedHome(url: string): string | undefined {
  const path = brandPathOf(url)
  if (path === undefined) return undefined
  const below = path.startsWith(`${folder}/`) ? path.slice(folder.length) : path
  const [, home] = /^\/(?:(?:en|id)\/)?(property\/[^/]+\/[^/]+)\/?$/.exec(below) ?? []
  return home && sitePage(home) + new URL(url).search
}
