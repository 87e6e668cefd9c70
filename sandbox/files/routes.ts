import { escapeText } from '../core/escapeText'
import { anything } from '../core/form'
import { webPage } from '../core/page'
import { Answer, refusal, route } from '../core/route'
import { pdfSaying } from './pdf'
import { uploads } from './uploads'
import { colourVideo } from './video'

const missing = new Answer(refusal('There is no such file'), {}, 404)

/** Every document and video that a record names: `/files/voucher-RMX20005.pdf`. */
route('GET', 'files', ':file', {}, ({ params }) => {
  const [, name = '', ending] = /^(.+)\.(\w+)$/.exec(params.file) ?? []
  if (ending === 'pdf') return new Answer(pdfSaying(name.replaceAll('-', ' ')), { 'content-type': 'application/pdf' })
  return ending === 'mp4' ? new Answer(colourVideo(), { 'content-type': 'video/mp4' }) : missing
})

route('GET', 'files', 'uploads/:code', {}, ({ params }) => {
  const upload = uploads.find(({ code }) => code === params.code)
  return upload ? new Answer(upload.content, { 'content-type': upload.type }) : missing
})

/** A wide picture that one looks around in: by touch it scrolls, a mouse drags it. */
route('GET', 'files', '360/:code', { '...': anything }, ({ params }) =>
  webPage(
    'Rumora',
    'Look around',
    `<div id="view" style="overflow-x: auto; cursor: grab">
      <img src="/pictures/living/${escapeText(encodeURIComponent(params.code))}/1.jpg?w=1600&h=500" alt="The living room"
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
