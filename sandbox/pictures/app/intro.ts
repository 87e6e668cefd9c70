import { mix } from '../drawing/colour'
import type { Scene } from '../drawing/scene'
import { circle, ellipse, n, path, rect, stroke } from '../drawing/svg'
import { pin } from '../outdoors/map'
import {
  amber,
  blush,
  cloud,
  cream,
  backdrop,
  house,
  leaves,
  magnifier,
  phone,
  red,
  shadowBelow,
  calendarPage,
  iconBadge,
  suitcase,
  teal,
} from '../things/brand'
import { bust } from '../things/people'
import { pottedPlant } from '../things/plants'

export type Draw = (scene: Scene) => string

export const search: Draw = scene => {
  const map =
    rect(238, 58, 164, 344, '#f6eee2', 17) +
    stroke('M238 170h164M238 262h164M292 58v344M356 58v230', '#ffffff', 10) +
    rect(300, 182, 50, 70, '#cfe5c0', 8) +
    pin(268, 152, 52) +
    pin(374, 232, 44) +
    rect(250, 288, 140, 100, '#ffffff', 12) +
    rect(250, 288, 140, 58, '#bfe3ea', 12) +
    house(320, 346, 50) +
    stroke('M264 362h74M264 375h46', '#d9c9bd', 6, 'stroke-linecap="round"')
  return (
    backdrop(320, 250, 290, 205) +
    cloud(156, 152, 44) +
    shadowBelow(320, 424, 250) +
    house(128, 420, 150, '#ffffff', teal) +
    house(66, 424, 96, cream, amber) +
    leaves(scene, 194, 424, 112) +
    phone(230, 50, 180, 360, map) +
    `<g>${bust(scene, 506, 428, 214)}</g>` +
    magnifier(420, 150, 52, house(420, 178, 58)) +
    leaves(scene, 602, 428, 66)
  )
}

export const managed: Draw = scene => {
  const screen =
    rect(248, 78, 144, 92, mix(red, '#ffffff', 0.05), 14) +
    circle(320, 118, 22, '#ffffff') +
    stroke('M310 118l7 8 14-16', red, 6, 'stroke-linecap="round" stroke-linejoin="round"') +
    stroke('M288 153h64', '#ffffff', 6, 'stroke-linecap="round" stroke-opacity=".8"') +
    [0, 1, 2, 3]
      .map(
        i =>
          rect(250, 184 + i * 52, 140, 42, '#ffffff', 10) +
          circle(270, 205 + i * 52, 10, [amber, teal, red, '#7fb3c8'][i] as string) +
          stroke(`M290 ${200 + i * 52}h60M290 ${211 + i * 52}h38`, '#dccfc4', 5, 'stroke-linecap="round"'),
      )
      .join('')
  return (
    backdrop(320, 250, 292, 202) +
    shadowBelow(320, 424, 250) +
    stroke(
      'M206 150Q180 210 214 268M434 130Q470 190 428 262',
      blush,
      5,
      'stroke-dasharray="2 13" stroke-linecap="round"',
    ) +
    bust(scene, 124, 428, 218) +
    phone(230, 50, 180, 360, screen) +
    iconBadge('Kitchen', 476, 110, 62) +
    iconBadge('Wifi', 556, 196, 62) +
    iconBadge('AC', 472, 262, 62) +
    iconBadge('Access card', 184, 112, 58) +
    pottedPlant(scene, { x: 520, y: 424, k: 100 }, 1.25, 'monstera', red)
  )
}

export const stays: Draw = scene => {
  const dots = (x: number, y: number, columns: number, rows: number, step: number, from: number, to: number) => {
    let plain = ''
    let chosen = ''
    for (let i = 0; i < columns * rows; i++) {
      const spot = `M${x + (i % columns) * step} ${y + Math.floor(i / columns) * step}h0`
      if (i >= from && i <= to) chosen += spot
      else plain += spot
    }
    return (
      stroke(plain, '#eaded4', step * 0.58, 'stroke-linecap="round"') +
      stroke(chosen, red, step * 0.62, 'stroke-linecap="round"')
    )
  }
  const moon = path('M128 152a26 26 0 1 0 24 37 21 21 0 0 1-24-37z', amber)
  let months = ''
  for (let i = 0; i < 12; i++) months += `M${448 + (i % 4) * 32} ${112 + Math.floor(i / 4) * 30}h14`
  return (
    backdrop(320, 246, 294, 200) +
    shadowBelow(320, 424, 262) +
    calendarPage(74, 110, 122, 116, moon, amber) +
    calendarPage(238, 68, 156, 158, dots(262, 122, 6, 4, 22, 8, 19), red) +
    calendarPage(
      426,
      58,
      146,
      168,
      stroke(months, teal, 17, 'stroke-linecap="round"') +
        stroke('M446 204h104', '#eaded4', 8, 'stroke-linecap="round"'),
      teal,
    ) +
    suitcase(136, 424, 136, amber) +
    rect(250, 336, 132, 58, red, 16) +
    rect(262, 288, 108, 66, mix(red, '#ffffff', 0.14), 18) +
    rect(238, 332, 28, 66, mix(red, '#2b2036', 0.12), 13) +
    rect(366, 332, 28, 66, mix(red, '#2b2036', 0.12), 13) +
    stroke('M258 398v22M374 398v22', '#8a5a3a', 8, 'stroke-linecap="round"') +
    house(500, 424, 178, '#ffffff', teal) +
    leaves(scene, 596, 424, 104) +
    leaves(scene, 214, 424, 78, 'snake')
  )
}

export const instalments: Draw = scene => {
  const coins = (x: number, count: number) =>
    Array.from(
      { length: count },
      (_, i) =>
        ellipse(x, 418 - i * 15, 38, 12, mix(amber, '#8a4a1c', 0.25)) +
        ellipse(x, 413 - i * 15, 38, 12, amber) +
        ellipse(x, 412 - i * 15, 26, 7, mix(amber, '#ffffff', 0.35)),
    ).join('')
  const steps = [0, 1, 2, 3]
    .map(
      i =>
        circle(236 + i * 56, 118, 19, i < 2 ? teal : '#eaded4') +
        (i < 2
          ? stroke(`M${228 + i * 56} 118l6 7 11-13`, '#ffffff', 5, 'stroke-linecap="round" stroke-linejoin="round"')
          : ''),
    )
    .join('')
  return (
    backdrop(320, 250, 286, 202) +
    shadowBelow(320, 424, 250) +
    `<g transform="translate(-60 38)">` +
    rect(189, 68, 266, 106, '#7a2f35', 20, 'fill-opacity=".12"') +
    rect(184, 60, 266, 106, '#ffffff', 20) +
    stroke('M236 118h168', '#eaded4', 7) +
    stroke('M236 118h56', teal, 7) +
    steps +
    stroke('M216 84h74', '#dccfc4', 7, 'stroke-linecap="round"') +
    '</g>' +
    coins(118, 3) +
    coins(212, 6) +
    coins(306, 9) +
    house(470, 424, 236) +
    leaves(scene, 584, 426, 84)
  )
}

export const rewards: Draw = scene => {
  const ticket = (x: number, y: number, turn: number, colour: string) =>
    `<g transform="rotate(${turn} ${x} ${y})">${path(`M${x - 92} ${y - 46}h184v30a16 16 0 0 0 0 32v30h-184v-30a16 16 0 0 0 0-32z`, colour)}${stroke(`M${x + 40} ${y - 38}v76`, '#ffffff', 4, 'stroke-dasharray="7 8"')}${circle(x - 40, y - 14, 11, 'none', 'stroke="#ffffff" stroke-width="7"')}${circle(x - 4, y + 16, 11, 'none', 'stroke="#ffffff" stroke-width="7"')}${stroke(`M${x - 2} ${y - 24}l-40 50`, '#ffffff', 7, 'stroke-linecap="round"')}</g>`
  let confetti = ''
  for (let i = 0; i < 22; i++)
    confetti += `M${n(scene.dice.between(70, 570))} ${n(scene.dice.between(40, 230))}l${n(scene.dice.between(-9, 9))} ${n(scene.dice.between(4, 11))}`
  return (
    backdrop(320, 250, 290, 202) +
    stroke(confetti, amber, 7, 'stroke-linecap="round"') +
    shadowBelow(320, 424, 240) +
    ticket(474, 150, 10, teal) +
    ticket(170, 172, -13, amber) +
    bust(scene, 320, 430, 290) +
    rect(452, 338, 116, 84, '#ffffff', 6) +
    rect(444, 318, 132, 28, cream, 6) +
    rect(499, 318, 22, 104, red) +
    path('M510 318q-46-4-38-26t38 26q46-4 38-26t-38 26z', red) +
    leaves(scene, 96, 428, 128)
  )
}
