/** Small drawing tools for icons on a canvas of 128 by 128, lit from the upper left. */

export const circle = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`

export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string, turn = 0) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"${turn ? ` transform="rotate(${turn} ${x} ${y})"` : ''}/>`

export const path = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`

export const line = (d: string, colour: string, width: number, opacity = 1) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" stroke-opacity="${opacity}"/>`

export const group = (transform: string, ...parts: string[]) => `<g transform="${transform}">${parts.join('')}</g>`

/** The same drawing at another place, turned about the middle of the canvas. */
export const copy = (drawing: string, x: number, y: number, scale: number, turn = 0) =>
  group(`translate(${x} ${y}) rotate(${turn}) scale(${scale}) translate(-64 -64)`, drawing)

/** A rounded body with a darker rim at the lower right and a highlight. */
export const ball = (x: number, y: number, rx: number, ry: number, light: string, dark: string, turn = 0) =>
  group(
    `translate(${x} ${y}) rotate(${turn})`,
    ellipse(0, 0, rx, ry, dark),
    ellipse(-rx * 0.06, -ry * 0.07, rx * 0.9, ry * 0.89, light),
    `<ellipse cx="${-rx * 0.36}" cy="${-ry * 0.46}" rx="${rx * 0.26}" ry="${ry * 0.16}" fill="#fff" fill-opacity=".45" transform="rotate(-28 ${-rx * 0.36} ${-ry * 0.46})"/>`,
  )

/** A leaf that grows from its point at x, y towards the given direction; 0 points up. */
export const leaf = (x: number, y: number, length: number, turn: number, light: string, dark: string, width = 0.32) => {
  const w = length * width
  return group(
    `translate(${x} ${y}) rotate(${turn})`,
    path(
      `M0 0C${-w * 1.5} ${-length * 0.3} ${-w * 1.2} ${-length * 0.8} 0 ${-length}C${w * 1.2} ${-length * 0.8} ${w * 1.5} ${-length * 0.3} 0 0Z`,
      light,
    ),
    path(`M0 0C${w * 1.5} ${-length * 0.3} ${w * 1.2} ${-length * 0.8} 0 ${-length}Z`, dark),
    line(`M0 0L0 ${-length * 0.86}`, '#fff', length * 0.03, 0.45),
  )
}

/** Evenly scattered points inside an ellipse, the same at every start. */
export const spread = (
  count: number,
  x: number,
  y: number,
  rx: number,
  ry: number,
): [x: number, y: number, turn: number][] =>
  Array.from({ length: count }, (_, index) => {
    const angle = index * 2.39996
    const distance = Math.sqrt((index + 0.5) / count)
    return [x + Math.cos(angle) * rx * distance, y + Math.sin(angle) * ry * distance, (index * 67) % 180]
  })

/** From back to front, so that what lies lower covers what lies behind it. */
export const heap = (
  points: [x: number, y: number, turn: number][],
  piece: (x: number, y: number, turn: number, index: number) => string,
) =>
  points
    .toSorted((a, b) => a[1] - b[1])
    .map(([x, y, turn], index) => piece(x, y, turn, index))
    .join('')
