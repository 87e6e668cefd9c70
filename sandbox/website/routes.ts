import { introduction, webPage } from '../core/page'
import { route } from '../core/route'
import { anything } from '../core/schema'
import { pages } from './pages'

/** Whether the app has a screen for this page. */
const isInApp = (path: string) => /^(search|searchjualbeli|property|property-jual-beli|hotel)(\/|$)/.test(path)

const texts = {
  en: {
    welcome: 'Welcome',
    inApp: 'Photos, free days and prices are in the app. It opens right here.',
    open: 'Open in the app',
    other: 'This page of our site is still being written. Our staff answers your questions in the chat of the app.',
  },
  id: {
    welcome: 'Selamat datang',
    inApp: 'Foto, tanggal kosong, dan harga ada di aplikasi. Aplikasi terbuka di sini.',
    open: 'Buka di aplikasi',
    other: 'Halaman ini masih kami siapkan. Staf kami menjawab pertanyaan Anda lewat chat di aplikasi.',
  },
}

route('GET', 'rumora', '*', { '...': anything }, ({ params, language: preferred }) => {
  const [, named, path = ''] = /^(?:(en|id)(?:\/|$))?(.*)$/.exec(params['*']) ?? []
  const language = named === 'id' || named === 'en' ? named : preferred
  const known = Object.entries(pages).find(([start]) => path.startsWith(start))?.[1]
  if (known) {
    const { title, text, button, answer } = known[language]
    return webPage('Rumora', title, introduction(`/pictures/${known.picture}.jpg?w=640&h=360`, text, button, answer))
  }
  const { welcome, inApp, open, other } = texts[language]
  const title = path.split('/').at(-1)?.replaceAll('-', ' ') || welcome
  return webPage(
    'Rumora',
    title,
    path === '' || isInApp(path)
      ? `<p>${inApp}</p>
        <button class="main" onclick="top.location = location.href.replace('/rumora/', '/').replace('/hotel/', '/property/')">
          ${open}</button>`
      : `<p>${other}</p><a class="button main" href="/" target="_top">${open}</a>`,
  )
})
