import { escapeText } from '../core/escapeText'
import { anything, text } from '../core/form'
import { webPage } from '../core/page'
import { route } from '../core/route'
import { photograph } from '../pictures/photograph'

/** What a page was asked for. */
const tableOf = (query: Record<string, unknown>) => {
  const rows = Object.entries(query).map(
    ([name, value]) => `<tr><td>${escapeText(name)}<td>${escapeText(String(value))}`,
  )
  return `<table>${rows.join('')}</table>`
}

/** The hotel-booking site. */
route('GET', 'booking', '*', { ss: text, '...': anything }, ({ query }) =>
  webPage('Booking', `Hotels in ${query.ss}`, tableOf(query)),
)

/** Directions of the maps. */
route('GET', 'maps', 'dir/', { origin: text, destination: text, '...': anything }, ({ query }) =>
  webPage('Maps', 'The way by car', tableOf(query)),
)

/** The widget with travellers' reviews of a property. */
route('GET', 'reviews', '*', { '...': anything }, () =>
  webPage(
    'Reviews',
    'What travellers say',
    `<table>
      <tr><td nowrap>★★★★★<td>Spotless, quiet and close to everything. We will be back.
      <tr><td nowrap>★★★★☆<td>Friendly staff and a good breakfast. The lift is slow.
      <tr><td nowrap>★★★★☆<td>Great view from the upper floors.
    </table>`,
  ),
)

/** The video site: a player, which speaks to the page around it as the real one does, and the still picture of a video. */
route('GET', 'video', 'embed/:id', { '...': anything }, ({ params: { id } }) =>
  webPage('Video', 'A look around', `<video src="/files/${escapeText(id)}.mp4" controls playsinline>${playerScript}`),
)
route('GET', 'video', 'vi/:id/0.jpg', {}, ({ params }) =>
  photograph({ kind: 'living', seed: params.id, width: 480, height: 360 }),
)

const playerScript = `</video>
  <style>
    header, h1 { display: none }
    main { max-width: none; padding: 0 }
    video { height: 100vh; background: #000 }
  </style>
  <script>
    const video = document.querySelector('video')
    const tell = (event, info = null) => parent.postMessage(JSON.stringify({ event, info }), '*')
    const states = { ended: 0, playing: 1, pause: 2, waiting: 3 }
    const functions = {
      playVideo: () => video.play().catch(() => tell('onStateChange', -1)),
      pauseVideo: () => video.pause(),
      addEventListener: name =>
        Object.entries(states).forEach(([type, state]) => video.addEventListener(type, () => tell(name, state))),
    }
    addEventListener('message', ({ data }) => {
      const { event, func, args } = JSON.parse(data)
      if (event === 'listening') tell('onReady')
      if (event === 'command') functions[func]?.(...args)
    })
  </script>`
