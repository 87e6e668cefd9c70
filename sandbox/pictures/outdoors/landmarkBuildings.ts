import { mix } from '../drawing/colour'
import type { Scene } from '../drawing/scene'
import { n, path, rect, stroke } from '../drawing/svg'
import { palmTree } from '../things/plants'

export type Landmark = (scene: Scene, x: number, y: number, size: number) => string

export const shaded = (scene: Scene, colour: string) => mix(scene.outdoors(colour), '#2f2450', 0.26)

export function mosque(scene: Scene, x: number, y: number, size: number): string {
  const wall = scene.outdoors('#f7efe1')
  const dome = scene.outdoors(scene.dice.pick(['#3f9a8f', '#e2ab43', '#4f86b5']))
  const u = size / 10
  const domeAt = (px: number, py: number, r: number) =>
    path(
      `M${n(px - r)} ${n(py)}Q${n(px - r * 1.15)} ${n(py - r * 0.9)} ${n(px)} ${n(py - r * 1.5)}Q${n(px + r * 1.15)} ${n(py - r * 0.9)} ${n(px + r)} ${n(py)}z`,
      dome,
    ) + stroke(`M${n(px)} ${n(py - r * 1.4)}v${n(-r * 0.4)}`, dome, r * 0.08)
  const minaret = (px: number) =>
    rect(px - u * 0.32, y - u * 8, u * 0.64, u * 8, wall) +
    rect(px - u * 0.5, y - u * 6.6, u, u * 0.3, shaded(scene, '#f7efe1')) +
    domeAt(px, y - u * 8, u * 0.45)
  let arches = ''
  for (let i = -2; i <= 2; i++)
    arches += `M${n(x + i * u * 1.25 - u * 0.4)} ${y}v${n(-u * 1.6)}q${n(u * 0.4)} ${n(-u * 0.9)} ${n(u * 0.8)} 0V${y}z`
  return (
    minaret(x - u * 4.6) +
    minaret(x + u * 4.6) +
    domeAt(x, y - u * 4, u * 2.1) +
    rect(x - u * 2.4, y - u * 4.1, u * 4.8, u * 1, shaded(scene, '#f7efe1')) +
    rect(x - u * 3.5, y - u * 3.2, u * 7, u * 3.2, wall) +
    domeAt(x - u * 2.9, y - u * 3.2, u * 0.62) +
    domeAt(x + u * 2.9, y - u * 3.2, u * 0.62) +
    path(arches, mix(dome, '#27324f', 0.35))
  )
}

/** A colonial hall with a stacked roof and a spire. */
export function spireHall(scene: Scene, x: number, y: number, size: number): string {
  const wall = scene.outdoors('#f8f1e4')
  const roof = scene.outdoors('#8d5b45')
  const u = size / 10
  let windows = ''
  for (let i = -6; i <= 6; i++)
    if (i)
      windows += `M${n(x + i * u * 0.82 - u * 0.22)} ${n(y - u * 0.5)}v${n(-u * 1.3)}h${n(u * 0.44)}v${n(u * 1.3)}z`
  return (
    rect(x - u * 5.6, y - u * 2.4, u * 11.2, u * 2.4, wall) +
    path(
      `M${n(x - u * 6)} ${n(y - u * 2.3)}l${n(u * 1)} ${n(-u * 1.2)}h${n(u * 10)}l${n(u * 1)} ${n(u * 1.2)}z`,
      roof,
    ) +
    rect(x - u * 1.3, y - u * 4.4, u * 2.6, u * 4.4, wall) +
    [0, 1, 2]
      .map(i =>
        path(
          `M${n(x - u * (1.75 - i * 0.5))} ${n(y - u * (4.3 + i * 0.95))}l${n(u * 0.5)} ${n(-u * 0.85)}h${n(u * (2.5 - i))}l${n(u * 0.5)} ${n(u * 0.85)}z`,
          i % 2 ? shaded(scene, '#8d5b45') : roof,
        ),
      )
      .join('') +
    stroke(`M${n(x)} ${n(y - u * 7)}v${n(-u * 1.8)}`, roof, u * 0.14) +
    path(windows, scene.home.light === 'day' ? scene.outdoors('#7ea6bd') : '#ffd584') +
    path(
      `M${n(x - u * 0.6)} ${y}v${n(-u * 1.7)}q${n(u * 0.6)} ${n(-u * 0.8)} ${n(u * 1.2)} 0V${y}z`,
      scene.outdoors('#6b4a3c'),
    )
  )
}

export function arcade(scene: Scene, x: number, y: number, size: number): string {
  const wall = scene.outdoors('#f5ead6')
  const roof = scene.outdoors('#b35a42')
  const u = size / 10
  let arches = ''
  for (let i = -5; i <= 5; i++)
    for (const level of [0.3, 2.5])
      arches += `M${n(x + i * u - u * 0.34)} ${n(y - u * level)}v${n(-u * 1.1)}a${n(u * 0.34)} ${n(u * 0.34)} 0 0 1 ${n(u * 0.68)} 0v${n(u * 1.1)}z`
  const tower = (px: number) =>
    rect(px - u * 0.9, y - u * 6.6, u * 1.8, u * 6.6, wall) +
    path(
      `M${n(px - u * 1.1)} ${n(y - u * 6.5)}Q${n(px - u * 0.9)} ${n(y - u * 8.2)} ${n(px)} ${n(y - u * 9)}Q${n(px + u * 0.9)} ${n(y - u * 8.2)} ${n(px + u * 1.1)} ${n(y - u * 6.5)}z`,
      roof,
    ) +
    path(
      `M${n(px - u * 0.35)} ${n(y - u * 4.9)}v${n(-u * 0.8)}a${n(u * 0.35)} ${n(u * 0.35)} 0 0 1 ${n(u * 0.7)} 0v${n(u * 0.8)}z`,
      scene.outdoors('#75655e'),
    )
  return (
    rect(x - u * 5.7, y - u * 4.5, u * 11.4, u * 4.5, wall) +
    path(
      `M${n(x - u * 6)} ${n(y - u * 4.4)}l${n(u * 0.9)} ${n(-u * 1.4)}h${n(u * 10.2)}l${n(u * 0.9)} ${n(u * 1.4)}z`,
      roof,
    ) +
    path(arches, scene.home.light === 'day' ? scene.outdoors('#75655e') : '#ffcf7d') +
    rect(x - u * 5.8, y - u * 2.25, u * 11.6, u * 0.2, scene.outdoors('#ffffff')) +
    tower(x - u * 3.2) +
    tower(x + u * 3.2)
  )
}

export function glassHouse(scene: Scene, x: number, y: number, size: number): string {
  const glass = scene.home.light === 'day' ? '#d7efee' : '#ffe2a4'
  const frame = scene.outdoors('#ffffff')
  const r = size * 0.42
  const dome = `M${n(x - r)} ${y}v${n(-r * 0.35)}a${n(r)} ${n(r * 0.95)} 0 0 1 ${n(2 * r)} 0V${y}z`
  let ribs = ''
  for (const t of [-0.66, -0.33, 0, 0.33, 0.66])
    ribs += `M${n(x + t * r)} ${y}v${n(-r * 0.35)}Q${n(x + t * r)} ${n(y - r)} ${n(x)} ${n(y - r * 1.3)}`
  return (
    path(dome, glass) +
    palmTree(scene, x - r * 0.3, y, r * 0.8, scene.outdoors('#4a9069')) +
    palmTree(scene, x + r * 0.35, y, r * 0.62, scene.outdoors('#5fa574')) +
    stroke(`${ribs}M${n(x - r)} ${n(y - r * 0.35)}h${n(2 * r)}${dome}`, frame, 6) +
    rect(x - r * 1.9, y - r * 0.42, r * 0.9, r * 0.42, glass, 0, `stroke="${frame}" stroke-width="6"`) +
    rect(x + r, y - r * 0.42, r * 0.9, r * 0.42, glass, 0, `stroke="${frame}" stroke-width="6"`)
  )
}

export function farmhouse(scene: Scene, x: number, y: number, size: number): string {
  const u = size / 10
  const roof = scene.outdoors('#b5603f')
  let rows = ''
  for (let i = 0; i < 7; i++) rows += `M-200 ${n(y + 14 + i * i * 4)}q400 ${-18 + i * 4} 800 0t800 0`
  return (
    stroke(rows, scene.outdoors('#d9d27a'), 9, 'opacity=".8"') +
    rect(x - u * 3.4, y - u * 2.4, u * 6.8, u * 2.4, scene.outdoors('#f6ead5')) +
    path(
      `M${n(x - u * 4.4)} ${n(y - u * 2.2)}L${n(x - u * 1.8)} ${n(y - u * 4)}L${n(x - u * 1.2)} ${n(y - u * 5.8)}h${n(u * 2.4)}L${n(x + u * 1.8)} ${n(y - u * 4)}L${n(x + u * 4.4)} ${n(y - u * 2.2)}z`,
      roof,
    ) +
    stroke(
      `M${n(x - u * 3.2)} ${y}v${n(-u * 2.2)}M${n(x - u * 1.1)} ${y}v${n(-u * 2.2)}M${n(x + u * 1.1)} ${y}v${n(-u * 2.2)}M${n(x + u * 3.2)} ${y}v${n(-u * 2.2)}`,
      scene.outdoors('#8a5a3a'),
      u * 0.2,
    )
  )
}

export function airport(scene: Scene, x: number, y: number, size: number): string {
  const u = size / 10
  const white = scene.outdoors('#f8f4ec')
  const red = scene.outdoors('#d9694f')
  const planeX = x + u * 2.5
  const planeY = y - u * 9.4
  const plane = `M${n(planeX - u * 3)} ${n(planeY + u * 0.5)}q${n(u * 0.1)} ${n(-u * 0.7)} ${n(u * 1.3)} ${n(-u * 0.8)}l${n(u * 3.6)} ${n(-u * 0.9)}l${n(u * 0.5)} ${n(-u * 1.2)}h${n(u * 0.5)}l${n(-u * 0.1)} ${n(u * 1.7)}z`
  return (
    path(plane, white) +
    path(
      `M${n(planeX - u * 0.6)} ${n(planeY - u * 0.05)}l${n(u * 2)} ${n(u * 1.5)}h${n(u * 0.5)}l${n(-u * 0.7)} ${n(-u * 1.9)}z`,
      red,
    ) +
    path(
      `M${n(x - u * 6)} ${y}v${n(-u * 1.6)}Q${n(x - u * 2)} ${n(y - u * 3.6)} ${n(x + u * 1.4)} ${n(y - u * 1.8)}V${y}z`,
      white,
    ) +
    path(
      `M${n(x - u * 5.4)} ${y}v${n(-u * 1.2)}Q${n(x - u * 2)} ${n(y - u * 2.7)} ${n(x + u * 0.9)} ${n(y - u * 1.2)}V${y}z`,
      scene.home.light === 'day' ? '#a9cfe0' : '#ffd584',
    ) +
    path(`M${n(x + u * 2.7)} ${y}l${n(u * 0.25)} ${n(-u * 5)}h${n(u * 0.9)}l${n(u * 0.25)} ${n(u * 5)}z`, white) +
    path(`M${n(x + u * 2.2)} ${n(y - u * 6.3)}h${n(u * 2.4)}l${n(-u * 0.45)} ${n(u * 1.4)}h${n(-u * 1.5)}z`, red)
  )
}
