import { rect } from '../drawing/svg'
import { drawCity } from '../outdoors/city'
import { amber, backdrop, house, leaves, logo, mark, red, sceneOf, shadowBelow, teal, wordmark } from '../things/brand'
import { failedLoad, noBookings, noNotifications, noResults, noWishes, offline, placeholder } from './empty'
import { type Draw, instalments, managed, rewards, search, stays } from './intro'

const appIcon: Draw = scene =>
  rect(
    0,
    0,
    1024,
    1024,
    scene.gradient(
      [
        [0, '#ee5f55'],
        [1, '#d63d42'],
      ],
      0.4,
      1,
    ),
  ) + mark(202, 186, 620, '#ffffff')

const splash: Draw = scene =>
  mark(230, 150, 340, red) +
  wordmark(212, 540, 78, red) +
  backdrop(400, 1000, 390, 165) +
  shadowBelow(400, 1062, 370) +
  house(110, 1058, 170, '#ffffff', amber) +
  house(690, 1058, 180, '#ffffff', teal) +
  leaves(scene, 226, 1060, 150) +
  house(400, 1060, 290) +
  leaves(scene, 572, 1060, 130, 'monstera') +
  leaves(scene, 30, 1060, 80, 'snake') +
  leaves(scene, 772, 1060, 84, 'snake')

export type Picture = readonly [name: string, width: number, height: number, draw: Draw]

/** The app's own pictures, as SVG files. They show the same plants, people and furniture as the photos of homes. */
export const appPictures: readonly Picture[] = [
  ['intro-1', 640, 480, search],
  ['intro-2', 640, 480, managed],
  ['intro-3', 640, 480, stays],
  ['intro-4', 640, 480, instalments],
  ['intro-5', 640, 480, rewards],
  ['no-results', 400, 320, noResults],
  ['kwe-no-book', 400, 320, noBookings],
  ['wishlist-empty', 400, 320, noWishes],
  ['no-notifications', 400, 320, noNotifications],
  ['offline', 400, 320, offline],
  ['failed-load', 400, 320, failedLoad],
  ['image-placeholder', 640, 480, placeholder],
  ['rumora-logo-red', 440, 104, () => logo(red)],
  ['rumora-logo-white', 440, 104, () => logo('#ffffff')],
  ['rumora-logo-orange', 440, 104, () => logo('#f7931e')],
  ['app-icon', 1024, 1024, appIcon],
  ['new-splash', 800, 1200, splash],
]

/** Icons that phones need as PNG files. Android cuts off the edges of `app-icon-front`, so its logo is small. */
export const phonePictures: readonly Picture[] = [
  ['app-icon', 1024, 1024, appIcon],
  ['app-icon-front', 1024, 1024, () => mark(312, 300, 400, '#ffffff')],
  ['notification-icon', 96, 96, () => mark(8, 6, 80, '#ffffff')],
  ['splash-icon', 512, 512, () => mark(106, 92, 300, red)],
]

/** The pictures of cities on the home tab, as PNG files. Each of them shows the middle of a wider drawing. */
export const cityPictures =
  'jakarta bandung surabaya medan tangerang bogor depok karawang bekasi makassar semarang yogyakarta'
    .split(' ')
    .map((city): Picture => [city, 900, 900, scene => `<g transform="translate(-150)">${drawCity(scene, city)}</g>`])

export function svgOf([name, width, height, draw]: Picture): string {
  const scene = sceneOf(name)
  const content = draw(scene)
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${scene.definitionsText()}${content}</svg>\n`
}

/**
 * Returns the path of the file for a picture. The splash screen is in `public/`, because browsers show it before the
 * app's script has loaded.
 */
export const pathOf = ([name]: Picture) => (name === 'new-splash' ? `public/${name}.svg` : `app/images/${name}.svg`)
