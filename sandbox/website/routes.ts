import { escapeText } from '../core/escapeText'
import { anything } from '../core/form'
import { webPage } from '../core/page'
import { route } from '../core/route'

/** Pages without a share of their own name themselves. Those that the app has too lead there. */
route('GET', 'rumora', '*', { '...': anything }, ({ params }) => {
  const { '*': path } = params
  const title = path.split('/').at(-1)?.replaceAll('-', ' ')
  const isInApp = /^(en|id|search|searchjualbeli|property|property-jual-beli|hotel)(\/|$)/.test(path)
  return webPage('Rumora', title || 'Welcome', `<p>/${escapeText(path)}</p>${isInApp ? toApp : ''}`)
})

const toApp = `
  <button class="main" onclick="top.location = location.href.replace('/rumora/', '/').replace('/hotel/', '/property/')">Open in the app</button>`
