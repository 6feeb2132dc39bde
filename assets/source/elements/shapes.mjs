/** Writes a number the short way, so that sources stay small. */
const n = (value) => String(Math.round(value * 100) / 100)

let clips = 0

/**
 * A smooth closed line through the points. A third number on a point sharpens it there:
 * 1 is as round as its neighbours allow (the default), 0 a corner.
 */
export function curve(points, { open = false } = {}) {
  const count = points.length
  const at = (index) => (open ? points[Math.min(count - 1, Math.max(0, index))] : points[(index + count) % count])
  const pull = (index) => {
    const [, , roundness = 1] = at(index)
    const before = at(index - 1)
    const after = at(index + 1)
    return [((after[0] - before[0]) / 6) * roundness, ((after[1] - before[1]) / 6) * roundness]
  }
  let path = `M${n(points[0][0])} ${n(points[0][1])}`
  for (let index = 0; index < (open ? count - 1 : count); index++) {
    const from = at(index)
    const to = at(index + 1)
    const leave = pull(index)
    const arrive = pull(index + 1)
    path += `C${[from[0] + leave[0], from[1] + leave[1], to[0] - arrive[0], to[1] - arrive[1], to[0], to[1]].map(n).join(' ')}`
  }
  return open ? path : `${path}Z`
}

/** Points of a shape that is the same on both sides, from its right half, top to bottom. */
export const mirrored = (right) => [
  ...right,
  ...right
    .filter(([x]) => x !== 0)
    .reverse()
    .map(([x, ...rest]) => [-x, ...rest]),
]

export const circle = (x, y, r) =>
  `M${n(x - r)} ${n(y)}a${n(r)} ${n(r)} 0 1 1 ${n(2 * r)} 0a${n(r)} ${n(r)} 0 1 1 ${n(-2 * r)} 0Z`

export const ellipse = (x, y, rx, ry) =>
  `M${n(x - rx)} ${n(y)}a${n(rx)} ${n(ry)} 0 1 1 ${n(2 * rx)} 0a${n(rx)} ${n(ry)} 0 1 1 ${n(-2 * rx)} 0Z`

export const box = (x, y, width, height, r) =>
  `M${n(x + r)} ${n(y)}h${n(width - 2 * r)}a${n(r)} ${n(r)} 0 0 1 ${n(r)} ${n(r)}v${n(height - 2 * r)}a${n(r)} ${n(r)} 0 0 1 ${n(-r)} ${n(r)}h${n(2 * r - width)}a${n(r)} ${n(r)} 0 0 1 ${n(-r)} ${n(-r)}v${n(2 * r - height)}a${n(r)} ${n(r)} 0 0 1 ${n(r)} ${n(-r)}Z`

export const heartPath =
  'M0 38C-16 26-41 8-41-13C-41-27-31-35-20-35C-11-35-4-30 0-22C4-30 11-35 20-35C31-35 41-27 41-13C41 8 16 26 0 38Z'

export const fill = (path, color, opacity) =>
  `<path d="${path}" fill="${color}"${opacity === undefined ? '' : ` opacity="${opacity}"`}/>`

export const line = (path, color, width, opacity) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${opacity === undefined ? '' : ` opacity="${opacity}"`}/>`

/** Shows only what lies inside the shape. */
export function inside(path, content) {
  const id = `c${++clips}`
  return `<clipPath id="${id}"><path d="${path}"/></clipPath><g clip-path="url(#${id})">${content}</g>`
}

/** A body in one tone with its shade along the lower right edge, and whatever lies on its surface. */
export const solid = (path, { base, dark }, { shade = [-5, -4], on = '' } = {}) =>
  fill(path, dark) +
  inside(path, `<path d="${path}" fill="${base}" transform="translate(${shade.map(n).join(' ')})"/>${on}`)

/** Moves, turns and scales what is drawn around 0, 0. */
export const place = (content, x = 0, y = 0, { scale = 1, turn = 0, flip = false } = {}) =>
  `<g transform="translate(${n(x)} ${n(y)})${turn ? ` rotate(${n(turn)})` : ''}${scale === 1 && !flip ? '' : ` scale(${n(flip ? -scale : scale)} ${n(scale)})`}">${content}</g>`

/** The turn that lets a thing which stands upright point from one place to another. */
export const bearing = ([x1, y1], [x2, y2]) => (Math.atan2(x2 - x1, y1 - y2) * 180) / Math.PI

/** Places several things, each given as [content, x, y, scale, turn]. */
export const arrange = (...things) =>
  things.map(([content, x, y, scale = 1, turn = 0]) => place(content, x, y, { scale, turn })).join('')

/** The soft shadow on the ground below a thing. */
export const ground = (x, y, rx, ry = rx * 0.14) => fill(ellipse(x, y, rx, ry), '#30384D', 0.1)

/** A leaf that grows from 0, 0 upwards; its right half lies in the shade. */
export function leafBlade({ base, dark }, length = 40, width = 22) {
  const w = width / 2
  const blade = `M0 0C${n(-w * 1.5)} ${n(-length * 0.3)} ${n(-w)} ${n(-length * 0.8)} 0 ${n(-length)}C${n(w)} ${n(-length * 0.8)} ${n(w * 1.5)} ${n(-length * 0.3)} 0 0Z`
  const half = `M0 0C${n(w * 1.5)} ${n(-length * 0.3)} ${n(w)} ${n(-length * 0.8)} 0 ${n(-length)}Z`
  return fill(blade, base) + fill(half, dark)
}

/** Words, only for pictures that exist once per language. Set in the app's own face. */
export const text = (words, x, y, { size, color }) =>
  `<text x="${x}" y="${y}" font-family="Figtree" font-weight="600" font-size="${size}" fill="${color}" text-anchor="middle">${words}</text>`
