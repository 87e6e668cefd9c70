import { escapeText } from '../core/escapeText'
import { introduction, webPage } from '../core/page'
import { route } from '../core/route'
import { anything, text } from '../core/schema'
import { film } from '../files/films'

const texts = {
  en: {
    hotelsIn: 'Hotels in',
    hotels:
      'Here you would choose a hotel of our partner site and pay there. Rumora helps you with the booking all the same.',
    see: 'See the rooms',
    noRooms: 'The sample world ends here: this hotel has no rooms.',
    way: 'The way by car',
    route: 'Follow the main road and turn left at the park. It takes about 20 minutes.',
    start: 'Start',
    drive: 'Drive carefully!',
    reviews: 'What travellers say',
    opinions: [
      ['★★★★★', 'Spotless, quiet and close to everything. We will be back.'],
      ['★★★★☆', 'Friendly staff and a good breakfast. The lift is slow.'],
      ['★★★★☆', 'Great view from the upper floors.'],
    ],
  },
  id: {
    hotelsIn: 'Hotel di',
    hotels:
      'Di sini Anda memilih hotel dari situs mitra kami dan membayar di sana. Rumora tetap membantu pesanan Anda.',
    see: 'Lihat kamar',
    noRooms: 'Dunia contoh berakhir di sini: hotel ini belum punya kamar.',
    way: 'Rute dengan mobil',
    route: 'Ikuti jalan utama, lalu belok kiri di taman. Perjalanan memakan waktu sekitar 20 menit.',
    start: 'Mulai',
    drive: 'Hati-hati di jalan!',
    reviews: 'Kata para tamu',
    opinions: [
      ['★★★★★', 'Bersih, tenang, dan dekat ke mana-mana. Kami pasti kembali.'],
      ['★★★★☆', 'Stafnya ramah dan sarapannya enak. Liftnya agak lambat.'],
      ['★★★★☆', 'Pemandangan dari lantai atas indah sekali.'],
    ],
  },
}

/** The website of a partner, on which guests book hotels abroad. */
route('GET', 'booking', '*', { ss: text, '...': anything }, ({ query, language }) => {
  const { hotelsIn, hotels, see, noRooms } = texts[language]
  const picture = '/pictures/facade/hotel-mitra/2.jpg?w=640&h=360'
  return webPage('Booking', `${hotelsIn} ${query.ss}`, introduction(picture, hotels, see, noRooms))
})

/** The directions to a home on the maps website. */
route('GET', 'maps', 'dir/', { origin: text, destination: text, '...': anything }, ({ query, language }) => {
  const { way, route, start, drive } = texts[language]
  const place = encodeURIComponent(query.destination)
  const picture = `/maps/api/staticmap?center=${place}&size=640x360&markers=${place}`
  return webPage('Maps', way, introduction(picture, route, start, drive))
})

/** The website with reviews of a home. */
route('GET', 'reviews', '*', { '...': anything }, ({ language }) => {
  const { reviews, opinions } = texts[language]
  const rows = opinions.map(([stars, opinion]) => `<tr><td nowrap>${stars}<td>${opinion}`)
  return webPage('Reviews', reviews, `<table>${rows.join('')}</table>`)
})

/** The embedded player of the video website. Like the real one, it exchanges messages with the parent window. */
route('GET', 'video', 'embed/:id', { '...': anything }, ({ params: { id } }) =>
  webPage(
    'Video',
    'A look around',
    `<video src="/files/films/${escapeText(id)}.mp4" controls playsinline>${playerScript}`,
  ),
)

/** The thumbnail of a video. */
route('GET', 'video', 'vi/:id/0.jpg', {}, ({ params }) => film(`${params.id}.jpg`))

const playerScript = `</video>
  <style>
    header, h1 { display: none }
    main { max-width: none; padding: 0 }
    video { height: 100vh; object-fit: cover; background: #000 }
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
