import { mix } from '../drawing/colour'
import type { Scene } from '../drawing/scene'
import { shadow, type Thing } from '../drawing/space'
import { circle, ellipse, n, path, polygon, rect, stroke } from '../drawing/svg'
import { onWall, type DrawnRoom } from './room'

/** A free-standing bathtub with a little foam. */
export function tub(scene: Scene, room: DrawnRoom, x: number, z: number): Thing {
  const { dice, home } = scene
  const { space } = room
  const bounds = { x0: x - 0.82, x1: x + 0.82, y0: 0, y1: 0.6, z0: z - 0.4, z1: z + 0.4 }
  const colour = dice.pick(['#ffffff', '#ffffff', home.palette.main, home.palette.third])
  const draw = () => {
    const { x: px, y: py, k } = space.at(x, 0, z - 0.3)
    const rim = space.at(x, 0.58, z)
    const { ry } = space.disc(0.58, z, 0.4)
    const w = 0.82 * rim.k
    const side = scene.gradient(
      [
        [0, scene.tone(colour, 1)],
        [0.55, scene.tone(colour, 0.95)],
        [1, scene.tone(colour, 0.78)],
      ],
      1,
      0,
    )
    const body = path(
      `M${n(px - w)} ${n(rim.y)}Q${n(px - w * 0.98)} ${n(py)} ${n(px - w * 0.62)} ${n(py)}H${n(px + w * 0.62)}Q${n(px + w * 0.98)} ${n(py)} ${n(px + w)} ${n(rim.y)}z`,
      side,
    )
    const water = ellipse(rim.x, rim.y + ry * 0.16, w * 0.9, ry * 0.74, scene.tone('#a9d6d8'))
    let foam = ''
    for (let i = 0; i < 7; i++)
      foam += circle(rim.x + w * (0.2 + i * 0.085), rim.y + ry * (i % 2 ? 0.3 : 0), ry * 0.42, scene.tone('#fdfefe'))
    const tapX = px - w * 1.12
    const tap = stroke(
      `M${n(tapX)} ${n(py - 4)}V${n(rim.y - 0.3 * k)}h${n(w * 0.3)}v${n(0.08 * k)}`,
      scene.tone('#bd9146'),
      6,
      'stroke-linecap="round" stroke-linejoin="round"',
    )
    return (
      shadow(scene, space, bounds, 1.1) +
      tap +
      body +
      ellipse(rim.x, rim.y, w, ry, scene.tone(mix(colour, '#ffffff', 0.4), 1.05)) +
      ellipse(rim.x, rim.y + ry * 0.06, w * 0.93, ry * 0.86, scene.tone(colour, 0.82)) +
      water +
      foam
    )
  }
  return { bounds, draw }
}

/** A glass shower with a large shower head. */
export function shower(scene: Scene, room: DrawnRoom, x: number): Thing {
  const { space, depth } = room
  const bounds = { x0: x - 0.65, x1: x + 0.65, y0: 0, y1: 2.1, z0: depth - 1, z1: depth }
  const draw = () => {
    const tray = polygon(space.floor(bounds.x0, bounds.x1, bounds.z0, bounds.z1, 0.04), scene.tone('#e4e2dc'))
    const metal = scene.tone('#bd9146')
    const head = space.at(x, 2.02, depth - 0.3)
    const foot = space.at(x, 1, depth - 0.03)
    const niche = onWall(room, x + 0.25, x + 0.52, 1.15, 1.5)
    const fixtures =
      stroke(`M${n(foot.x)} ${n(foot.y)}V${n(head.y - 14)}H${n(head.x)}v12`, metal, 6, 'stroke-linejoin="round"') +
      ellipse(head.x, head.y, 0.17 * head.k, 5, metal) +
      circle(foot.x, foot.y, 9, metal)
    const shelfBox =
      rect(niche.x, niche.y, niche.width, niche.height, scene.tone(scene.home.palette.accent, 0.7)) +
      rect(niche.x + 8, niche.y + niche.height - 34, 13, 34, scene.tone(scene.home.palette.second), 3) +
      rect(niche.x + 26, niche.y + niche.height - 26, 13, 26, scene.tone('#f5efe4'), 3)
    let rain = ''
    for (let i = -3; i <= 3; i++) rain += `M${n(head.x + i * 8)} ${n(head.y + 12 + (i % 2 ? 14 : 0))}v60m0 24v40`
    const [a, b] = [space.at(bounds.x0, 0.04, bounds.z0), space.at(bounds.x1, 2.1, bounds.z0)]
    const glass = rect(
      a.x,
      b.y,
      b.x - a.x,
      a.y - b.y,
      scene.gradient(
        [
          [0, '#ffffff', 0.34],
          [0.5, '#cfe8ea', 0.16],
          [1, '#ffffff', 0.3],
        ],
        1,
        1,
      ),
      0,
      `stroke="${scene.tone('#3f4044')}" stroke-width="5"`,
    )
    const door = stroke(
      `M${n((a.x + b.x) / 2)} ${n(b.y)}V${n(a.y)}M${n((a.x + b.x) / 2 + 14)} ${n((a.y + b.y) / 2 - 30)}v70`,
      scene.tone('#3f4044'),
      4,
    )
    return tray + shelfBox + stroke(rain, '#ffffff', 2, 'opacity=".4"') + fixtures + glass + door
  }
  return { bounds, draw }
}
