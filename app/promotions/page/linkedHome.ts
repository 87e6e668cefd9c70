import { envConfig } from '@/core/environment'
import { sitePage } from '@/core/links/address'
import { brandPathOf } from '@/core/links/link'

/** The path on the host under which the brand's site begins. */
const folder = envConfig.WEBSITE_URL.replace(/^[^/]*/, '').replace(/\/$/, '')

/** The link of a page about one of our homes, which the app opens itself. Undefined for all other pages. */
export function linkedHome(address: string): string | undefined {
  const path = brandPathOf(address)
  if (path === undefined) return undefined
  const below = path.startsWith(`${folder}/`) ? path.slice(folder.length) : path
  const [, home] = /^\/(?:(?:en|id)\/)?(property\/[^/]+\/[^/]+)\/?$/.exec(below) ?? []
  return home && sitePage(home) + new URL(address).search
}
