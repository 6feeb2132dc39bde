import { pullover } from './adults.mjs'
import { fist, resting } from './hands.mjs'
import { carrot, gold, mist, navy, nut, sea, skins, white } from './palette.mjs'
import { limb } from './people.mjs'
import { box, curve, ellipse, fill, line, place, solid } from './shapes.mjs'
import { spoon } from './things.mjs'

/**
 * A baby in a high chair, 240 wide and 300 high around 0, 0, with the tray's surface at 0, 62.
 * What lies on the tray is up to the picture.
 */
export function highChairBaby({ face, skin = skins.honey, shirt = sea, bib = white, wave = true, onTray = '' } = {}) {
  const leg = (x1, x2) => line(`M${x1} 92L${x2} 150`, nut.dark, 11) + line(`M${x1 - 1} 92L${x2 - 1.5} 149`, nut.base, 7)
  const foot = (x) => limb(`M${x} 84V100`, shirt, 22) + solid(ellipse(x + 1, 112, 14, 10), skin, { shade: [-3, -3] })
  return (
    leg(66, 84) +
    leg(-66, -84) +
    solid(box(-74, 120, 148, 9, 4), nut, { shade: [0, -3] }) +
    solid(box(-62, -62, 124, 150, 40), gold, { shade: [-8, -4] }) +
    fill(box(-49, -49, 98, 130, 30), gold.dark, 0.45) +
    foot(-24) +
    foot(24) +
    solid(
      curve([
        [-40, 6],
        [-22, -6],
        [22, -6],
        [40, 6],
        [52, 40],
        [50, 76],
        [-50, 76],
        [-52, 40],
      ]),
      shirt,
      { shade: [-8, -2] },
    ) +
    solid(
      curve([
        [-24, -4],
        [0, 4],
        [24, -4],
        [33, 22],
        [22, 46],
        [0, 52],
        [-22, 46],
        [-33, 22],
      ]),
      bib,
      { shade: [-5, -4] },
    ) +
    fill(ellipse(0, 0, 30, 9), navy.base, 0.1) +
    place(face, 0, -46, { scale: 1.28 }) +
    solid(box(-118, 62, 236, 26, 13), mist, { shade: [-4, -6] }) +
    fill(box(-112, 62, 224, 9, 4.5), white.base) +
    onTray +
    (wave
      ? limb('M-42 18C-62 26-76 18-80 0', shirt, 23) +
        place(fist(skin, place(spoon(navy, carrot), 0, -26, { scale: 0.9 })), -81, -11, { turn: -12, scale: 0.9 })
      : limb('M-42 20C-60 30-66 42-62 54', shirt, 23) + place(resting(skin), -58, 58, { scale: 0.9 })) +
    limb('M42 20C60 30 66 42 62 54', shirt, 23) +
    place(resting(skin), 58, 58, { scale: 0.9, flip: true })
  )
}

const chest = curve([
  [-44, 62],
  [-24, 50],
  [24, 50],
  [44, 62],
  [57, 96],
  [59, 130],
  [-59, 130],
  [-57, 96],
])
const bibShape = curve([
  [-27, 51],
  [0, 60],
  [27, 51],
  [37, 76],
  [25, 101],
  [0, 107],
  [-25, 101],
  [-37, 76],
])

/** Arms from a body's shoulders by way of the elbow to the hand; the picture chooses where to and what is in it. */
const arms = (sleeve, [shoulderX, shoulderY], list) =>
  list
    .map(({ elbow: [ex, ey], at: [x, y], turn = 0, flip = false, scale = 1, hand }) => {
      const far = Math.hypot(x - ex, y - ey) / (10 * scale)
      const wrist = `${x - (x - ex) / far} ${y - (y - ey) / far}`
      return (
        limb(`M${Math.sign(ex) * shoulderX} ${shoulderY}Q${ex} ${ey} ${wrist}`, sleeve, 27) +
        place(hand, x, y, { turn, flip, scale })
      )
    })
    .join('')

/** A baby at the table, up close: the head around 0, 0, the shoulders 70 below it, the table's edge at 96. */
export const babyAtTable = ({ face, shirt = sea, bib = white, onBib = '', chair = gold, table = '', reaches = [] }) =>
  solid(box(-72, -30, 144, 190, 52), chair, { shade: [-8, -4] }) +
  fill(box(-57, -14, 114, 170, 40), chair.dark, 0.45) +
  solid(chest, shirt, { shade: [-8, -2] }) +
  solid(bibShape, bib, { shade: [-5, -4], on: onBib }) +
  fill(ellipse(0, 56, 33, 9), navy.base, 0.1) +
  place(face, 0, 0, { scale: 1.25 }) +
  table +
  arms(shirt, [45, 74], reaches)

/** A grown-up at the same table, the head around 0, 0. The arms come apart, to lie on the table. */
export const grownUpAtTable = ({ face, skin, shirt, reaches }) => [
  place(pullover(shirt)(skin) + face, 0, 0, { scale: 1.18 }),
  arms(shirt, [42, 86], reaches),
]
