import { envConfig } from '@/core/environment'
import { sitePage } from '@/core/links/urls'
import { brandPathOf } from '@/core/links/link'

/** The path in the website's URL, or "" when the website is at the root of its domain. */
const folder = envConfig.WEBSITE_URL.replace(/^[^/]*/, '').replace(/\/$/, '')

/** Returns the app's link to a home if `url` is the URL of its web page, and otherwise undefined. */
export function linkedHome(url: string): string | undefined {
  const path = brandPathOf(url)
  if (path === undefined) return undefined
  const below = path.startsWith(`${folder}/`) ? path.slice(folder.length) : path
  const [, home] = /^\/(?:(?:en|id)\/)?(property\/[^/]+\/[^/]+)\/?$/.exec(below) ?? []
  return home && sitePage(home) + new URL(url).search
}
