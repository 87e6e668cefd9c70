import { findOne } from '../core/collection'
import { escapeText } from '../core/escapeText'
import { webPage } from '../core/page'
import { Answer, route } from '../core/route'
import { anything } from '../core/schema'
import { documentCalled } from './documents'
import { film } from './films'
import { pdfOf } from './pdf'
import { uploads } from './uploads'

route(
  'GET',
  'files',
  ':file',
  {},
  ({ params }) =>
    new Answer(pdfOf(documentCalled(params.file.replace(/[.]pdf$/, ''))), { 'content-type': 'application/pdf' }),
)

route('GET', 'files', 'films/:name', {}, ({ params }) => film(params.name))

route('GET', 'files', 'uploads/:code', {}, ({ params }) => {
  const upload = findOne(uploads, { code: params.code })
  return new Answer(upload.content, { 'content-type': upload.type })
})

/** A page with a wide photo. Guests scroll or drag it to look around. */
route('GET', 'files', '360/:code', { '...': anything }, ({ params, language }) =>
  webPage(
    'Rumora',
    language === 'en' ? 'Look around' : 'Lihat sekeliling',
    `<div id="view" style="overflow-x: auto; cursor: grab">
      <img src="/pictures/living/${escapeText(encodeURIComponent(params.code))}/1.jpg?w=1600&h=500" alt=""
        style="width: auto; height: 60vh" draggable="false">
    </div>
    <script>
      onload = () => (view.scrollLeft = (view.scrollWidth - view.clientWidth) / 2)
      view.onpointermove = event => {
        if (event.pointerType === 'mouse' && event.buttons) view.scrollLeft -= event.movementX
      }
    </script>`,
  ),
)
