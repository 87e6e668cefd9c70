import { mix } from '../drawing/colour'
import type { Scene } from '../drawing/scene'
import { block, drum, shadow, type Space, type Thing, upright } from '../drawing/space'
import { circle, n, rect, stroke } from '../drawing/svg'
import { bowl, vase } from '../things/plants'
import { weave } from '../things/textiles'
import type { DrawnRoom } from './room'

/** The height of kitchen counters, in metres. */
export const counterHeight = 0.92

/** A bar stool with a round seat. */
function stool(scene: Scene, space: Space, x: number, z: number, height: number, colour: string): Thing {
  const top = drum(scene, space, x, z, 0.18, height - 0.07, height, colour)
  const bounds = { x0: x - 0.2, x1: x + 0.2, y0: 0, y1: height, z0: z - 0.19, z1: z + 0.19 }
  return {
    bounds,
    draw: () => {
      const high = space.at(x, height - 0.05, z)
      const foot = space.at(x, 0, z)
      const k = high.k
      let legs = ''
      for (const [dx, dy] of [
        [-0.17, 0],
        [0.17, 0],
        [-0.1, -0.05],
        [0.1, -0.05],
      ] as const)
        legs += `M${n(high.x + dx * 0.6 * k)} ${n(high.y)}L${n(foot.x + dx * k)} ${n(foot.y + dy * k)}`
      return (
        shadow(scene, space, bounds, 0.6) +
        stroke(
          `${legs}M${n(foot.x - 0.14 * k)} ${n(foot.y - 0.22 * k)}h${n(0.28 * k)}`,
          scene.tone(scene.home.palette.wood, 0.85),
          6,
          'stroke-linecap="round"',
        ) +
        top.draw()
      )
    },
  }
}

export function island(scene: Scene, room: DrawnRoom, x: number, front: string): Thing[] {
  const { dice, home } = scene
  const { space, depth } = room
  const z = depth - 2.25
  const bounds = { x0: x - 0.95, x1: x + 0.95, y0: 0, y1: 0.9, z0: z, z1: z + 0.7 }
  const colour = dice.pick([home.palette.main, front, home.palette.wood])
  const body = block(scene, space, { ...bounds, x0: x - 0.88, x1: x + 0.88, y1: 0.85, z0: z + 0.15 }, colour)
  const slab = block(scene, space, { ...bounds, y0: 0.85 }, '#f4f0e9')
  const top = (dx: number) => space.at(x + dx, 0.9, z + 0.35)
  const fruit = (spot: { x: number; y: number; k: number }) =>
    [-0.07, 0.01, 0.08]
      .map((dx, i) =>
        circle(
          spot.x + dx * spot.k,
          spot.y - 0.11 * spot.k,
          0.05 * spot.k,
          scene.tone(['#e39a3c', '#c9543c', '#e9bf4a'][i] as string),
        ),
      )
      .join('')
  const draw = () =>
    shadow(scene, space, bounds) +
    body.draw() +
    slab.draw() +
    fruit(top(-0.35)) +
    bowl(scene, top(-0.35), 0.32, home.palette.third) +
    vase(scene, top(0.4), 0.5, home.palette.second)
  const stools = [-0.55, 0, 0.55].map(dx =>
    stool(scene, space, x + dx, z - 0.22, 0.68, dice.chance(0.5) ? home.palette.second : home.palette.wood),
  )
  return [{ bounds, draw }, ...stools]
}

export function diningTable(scene: Scene, room: DrawnRoom, x: number): Thing[] {
  const { home } = scene
  const { palette } = home
  const { space, depth } = room
  const z = depth - 2.3
  const wood = palette.wood
  const bounds = { x0: x - 0.85, x1: x + 0.85, y0: 0, y1: 0.75, z0: z, z1: z + 0.85 }
  const top = (dx: number) => space.at(x + dx, 0.75, z + 0.42)
  const parts = [
    ...[
      [-0.78, 0.75],
      [0.72, 0.75],
      [-0.78, 0.05],
      [0.72, 0.05],
    ].map(([dx, dz]) =>
      block(
        scene,
        space,
        {
          x0: x + (dx as number),
          x1: x + (dx as number) + 0.06,
          y0: 0,
          y1: 0.7,
          z0: z + (dz as number),
          z1: z + (dz as number) + 0.06,
        },
        wood,
      ),
    ),
    block(scene, space, { ...bounds, y0: 0.7 }, wood),
  ]
  const draw = () =>
    shadow(scene, space, bounds, 0.8) +
    parts.map(part => part.draw()).join('') +
    vase(scene, top(0), 0.55, palette.third) +
    bowl(scene, top(-0.42), 0.24, palette.second) +
    bowl(scene, top(0.42), 0.24, palette.rug)
  const chairs = [-0.42, 0.42].flatMap(dx => [
    chair(scene, space, x + dx, z + 1, true),
    chair(scene, space, x + dx, z - 0.28, false),
  ])
  return [{ bounds, draw }, ...chairs]
}

/** A dining chair, seen from the front or from the back. */
function chair(scene: Scene, space: Space, x: number, z: number, facesViewer: boolean): Thing {
  const { palette } = scene.home
  const thing = upright(space, x, 0, z, 0.44, 0.86, ({ x: px, y: py, k }) => {
    const wood = scene.tone(mix(palette.wood, '#3a2318', 0.25))
    const backFill = weave(scene, '#dcb57e')
    const w = 0.21 * k
    const legs = stroke(
      `M${n(px - w)} ${n(py)}V${n(py - 0.84 * k)}M${n(px + w)} ${n(py)}V${n(py - 0.84 * k)}`,
      wood,
      0.035 * k,
      'stroke-linecap="round"',
    )
    const back = rect(
      px - w,
      py - 0.84 * k,
      2 * w,
      0.3 * k,
      backFill,
      7,
      `stroke="${wood}" stroke-width="${n(0.03 * k)}"`,
    )
    const seat = rect(px - w * 1.1, py - 0.48 * k, w * 2.2, 0.06 * k, scene.tone(palette.second), 4)
    return facesViewer ? legs + back + seat : legs + seat + back
  })
  const bounds = { ...thing.bounds, z0: z - 0.1, z1: z + 0.1 }
  return { bounds, draw: () => shadow(scene, space, { ...bounds, z0: z - 0.2, z1: z + 0.2 }, 0.5) + thing.draw() }
}
