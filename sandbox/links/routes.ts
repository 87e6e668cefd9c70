import environment from '../../environment.json'
import { collection } from '../core/collection'
import { idOf } from '../core/id'
import { localised } from '../core/language'
import { webPage } from '../core/page'
import { Answer, route } from '../core/route'
import { anything, text } from '../core/schema'

const links = collection<{ code: string; longUrl: string }>('links', () => [])

const failed = (status_code: number, status_txt: string) => ({ status_code, status_txt, data: null })

route('GET', 'shorten', 'shorten', { access_token: text, longUrl: text }, ({ query, origin }) => {
  const { access_token, longUrl } = query
  if (access_token !== environment.BITLY_TOKEN) return failed(500, 'INVALID_ARG_ACCESS_TOKEN')
  if (!/^https?:\/\//.test(longUrl)) return failed(500, 'INVALID_URI')
  const code = idOf('links', longUrl).slice(0, 7)
  if (!links.some(link => link.code === code)) links.push({ code, longUrl })
  return { status_code: 200, status_txt: 'OK', data: { url: `${origin}/s/${code}`, long_url: longUrl } }
})

route('GET', 's', ':code', { '...': anything }, ({ params }) => {
  const link = links.find(({ code }) => code === params.code)
  if (link) return new Answer('', { location: link.longUrl }, 302)
  return webPage('Rumora', localised('This link leads nowhere', 'Tautan ini tidak mengarah ke mana pun'), '')
})
