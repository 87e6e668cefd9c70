import { mix } from '../drawing/colour'
import { circle, path, rect, stroke } from '../drawing/svg'
import {
  amber,
  cloud,
  backdrop,
  heart,
  house,
  ink,
  leaves,
  magnifier,
  mark,
  red,
  shadowBelow,
  calendarPage,
  suitcase,
  teal,
} from '../things/brand'
import type { Draw } from './intro'

export const noResults: Draw = scene =>
  backdrop(200, 166, 176, 132) +
  shadowBelow(200, 280, 150) +
  [90, 312]
    .map(x =>
      stroke(`M${x - 34} 278v-46L${x} 198l34 34v46z`, '#e5b9b4', 5, 'stroke-dasharray="9 9" stroke-linejoin="round"'),
    )
    .join('') +
  leaves(scene, 48, 280, 56) +
  leaves(scene, 358, 280, 48, 'snake') +
  magnifier(
    192,
    148,
    66,
    stroke('M168 140v.1M214 140v.1', ink, 11, 'stroke-linecap="round"') +
      stroke('M172 176q19-16 38 0', ink, 6, 'stroke-linecap="round"'),
  )

export const noBookings: Draw = scene =>
  backdrop(200, 164, 176, 132) +
  shadowBelow(200, 280, 156) +
  rect(88, 84, 116, 196, mix(teal, '#ffffff', 0.1), 6, `stroke="#ffffff" stroke-width="12"`) +
  rect(104, 102, 84, 64, mix(teal, '#2b2036', 0.12), 4) +
  rect(104, 180, 84, 84, mix(teal, '#2b2036', 0.12), 4) +
  circle(190, 186, 6, amber) +
  calendarPage(
    236,
    70,
    92,
    88,
    stroke('M256 118h0M282 118h0M308 118h0M256 140h0M282 140h0', '#eaded4', 13, 'stroke-linecap="round"'),
  ) +
  suitcase(262, 280, 112, amber) +
  leaves(scene, 336, 280, 84) +
  rect(70, 274, 154, 9, '#e7cfc0', 3)

export const noWishes: Draw = scene =>
  backdrop(200, 164, 176, 132) +
  cloud(86, 108, 26) +
  cloud(322, 150, 20) +
  shadowBelow(200, 282, 130) +
  stroke('M200 200Q192 170 204 130M200 200Q150 176 132 118M200 200Q250 170 278 102', '#b98a78', 3) +
  heart(132, 98, 52, mix(red, '#ffffff', 0.45)) +
  heart(278, 86, 46, amber) +
  heart(204, 100, 82, red) +
  path('M184 74q-11 5-12 17', 'none', 'stroke="#ffffff" stroke-width="7" stroke-linecap="round" stroke-opacity=".6"') +
  house(200, 282, 108) +
  leaves(scene, 276, 282, 62) +
  leaves(scene, 120, 282, 48, 'snake')

export const noNotifications: Draw = scene =>
  backdrop(200, 162, 174, 130) +
  path('M306 66a30 30 0 1 0 24 48 24 24 0 0 1-24-48z', amber) +
  stroke('M92 92h0M128 62h0M70 140h0M340 176h0', amber, 8, 'stroke-linecap="round"') +
  shadowBelow(200, 284, 110) +
  stroke('M200 40v34', '#8a5a3a', 7, 'stroke-linecap="round"') +
  circle(200, 238, 19, '#a9473f') +
  path('M200 72c-46 0-60 36-60 76 0 38-12 54-28 74h176c-16-20-28-36-28-74 0-40-14-76-60-76z', red) +
  path(
    'M222 76c26 10 38 38 38 72 0 38 12 54 28 74h-40c-14-22-16-40-16-74 0-32-2-56-10-72z',
    mix(red, '#2b2036', 0.16),
  ) +
  rect(102, 216, 196, 17, mix(red, '#ffffff', 0.2), 8) +
  stroke('M160 152q9 8 18 0M204 152q9 8 18 0M184 178q7 5 14 0', '#ffffff', 5, 'stroke-linecap="round"') +
  leaves(scene, 330, 284, 60, 'monstera')

export const offline: Draw = () =>
  backdrop(200, 164, 176, 132) +
  cloud(204, 144, 82, '#ffffff') +
  stroke('M162 96a64 64 0 0 1 78 0M178 116a40 40 0 0 1 46 0', '#e5b9b4', 9, 'stroke-linecap="round"') +
  circle(201, 136, 7, '#e5b9b4') +
  stroke('M250 74l-96 78', red, 9, 'stroke-linecap="round"') +
  shadowBelow(200, 282, 150) +
  stroke('M24 250q50 26 96-8', ink, 9, 'stroke-linecap="round"') +
  rect(116, 214, 46, 44, teal, 11) +
  stroke('M162 226h18M162 246h18', ink, 8, 'stroke-linecap="round"') +
  stroke('M376 250q-50 26-96-8', ink, 9, 'stroke-linecap="round"') +
  rect(236, 212, 48, 48, red, 11) +
  stroke('M236 226h10M236 246h10', mix(red, '#2b2036', 0.35), 9, 'stroke-linecap="round"') +
  stroke('M199 218l4-12M212 222l10-8M199 254l4 12M212 250l10 8', amber, 5, 'stroke-linecap="round"')

export const failedLoad: Draw = scene =>
  backdrop(200, 164, 176, 132) +
  circle(212, 44, 5, ink) +
  stroke('M212 44L142 96M212 44l72 66', '#b98a78', 3) +
  `<g transform="rotate(9 200 150)">${rect(112, 92, 184, 122, '#7a2f35', 6, 'fill-opacity=".13" transform="translate(6 8)"')}${rect(112, 92, 184, 122, '#bd8152', 6)}${rect(125, 105, 158, 96, '#cfeaf0', 2)}${circle(246, 132, 13, amber)}${path('M125 201v-34l40-34 34 38 22-18 62 48z', teal)}${path('M125 201v-14q60-22 158 4v10z', mix(teal, '#ffffff', 0.3))}${stroke('M214 105l-16 28 18 20-14 48', '#ffffff', 6, 'stroke-linejoin="round"')}</g>` +
  shadowBelow(200, 284, 150) +
  rect(70, 252, 74, 32, red, 6) +
  rect(64, 244, 86, 13, mix(red, '#2b2036', 0.18), 5) +
  stroke('M94 244v-9h26v9', ink, 6, 'stroke-linejoin="round"') +
  stroke('M186 280l60-20', '#bd8152', 9, 'stroke-linecap="round"') +
  path('M240 250l22-8 7 19-22 8z', ink) +
  leaves(scene, 324, 284, 74)

export const placeholder: Draw = () =>
  rect(0, 0, 640, 480, '#f6ece8') +
  path('M0 392q160-50 330-14t310-22v124H0z', '#f1dfd9') +
  mark(250, 152, 140, '#e6c3bc')
