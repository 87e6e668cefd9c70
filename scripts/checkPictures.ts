import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

/**
 * Finds SVG files that iPhones cannot draw. There the system draws them, and it knows only a part of SVG. Tests cannot
 * show this, because browsers draw everything.
 */

/** The name and the attributes of an element. */
interface Element {
  name: string
  [attribute: string]: string | undefined
}

const elements =
  'svg g defs clipPath linearGradient radialGradient stop path rect circle ellipse line polyline polygon'.split(' ')

const colour = /^(#\w{3}|#\w{6}|none|url\(#.*\))$/

/** Finds arcs such as "a4 4 0 014 4". The fourth and the fifth number of an arc are flags, so they have one digit. */
const hasJoinedFlags = (outline = '') =>
  (outline.match(/a[^a-z]*/gi) ?? []).some(arcs =>
    arcs.match(/\d*\.?\d+/g)?.some((number, index) => (index % 7 === 3 || index % 7 === 4) && number.length > 1),
  )

/** Each rule has a test for the attributes of an element, what happens on iPhones, and what to do instead. */
const rules: [isWrong: (element: Element) => unknown, advice: string][] = [
  [({ name }) => !elements.includes(name), 'is left out. Draw it with shapes, or convert the picture to WebP.'],
  [({ opacity }) => opacity, 'can end the app before iOS 18. Use fill-opacity and stroke-opacity.'],
  [
    element => (element['fill-opacity'] && !element.fill) || (element['stroke-opacity'] && !element.stroke),
    'is opaque. An element with fill-opacity needs fill, and one with stroke-opacity needs stroke.',
  ],
  [
    ({ fill = 'none', stroke = 'none', 'stop-color': stop = 'none' }) =>
      ![fill, stroke, stop].every(value => colour.test(value)),
    'is black or invisible. Write colours like #e04848, and add fill-opacity, stroke-opacity or stop-opacity.',
  ],
  [element => element.style || element.class, 'has no style. Use attributes such as fill.'],
  [element => element['clip-path'] && element.transform, 'is cut off at the wrong place. Put one <g> into another.'],
  [
    element => element.name === 'svg' && Object.keys(element).some(key => /^(fill|stroke|clip)/.test(key)),
    'may not pass its colours and lines on. Put them on a <g> around the content.',
  ],
  [({ d }) => hasJoinedFlags(d), 'has wrong arcs. Separate their flags, as in "a4 4 0 0 1 4 4".'],
  [
    ({ name, width, height, viewBox }) => name === 'svg' && !(Number(width) > 0 && Number(height) > 0 && viewBox),
    'has the wrong size. Add viewBox, and width and height without units.',
  ],
]

const files = ['app/images', 'public']
  .flatMap(folder => readdirSync(folder, { recursive: true, encoding: 'utf8' }).map(name => join(folder, name)))
  .filter(name => name.endsWith('.svg'))

for (const file of files) {
  for (const [tag, name = '', attributes = ''] of readFileSync(file, 'utf8').matchAll(/<([\w:]+)([^>]*)>/g)) {
    const element: Element = { name }
    for (const [, key = '', , value] of attributes.matchAll(/([\w:-]+)=(["'])(.*?)\2/gs)) element[key] = value
    for (const [isWrong, advice] of rules) {
      if (!isWrong(element)) continue
      const shortTag = tag.replace(/( d="[^"]{30})[^"]+/, '$1…')
      console.log(`${file}: On iPhones, ${shortTag} ${advice}`)
      process.exitCode = 1
    }
  }
}
