import { carrot, gold, mist, navy, nut, sea, skins, white } from './palette.mjs'
import { limb } from './people.mjs'
import { box, circle, curve, ellipse, fill, line, place, solid } from './shapes.mjs'
import { spoon } from './things.mjs'

/**
 * A baby in a high chair, 240 wide and 300 high around 0, 0, with the tray's surface at 0, 62.
 * What lies on the tray is up to the picture.
 */
export function highChairBaby({ face, skin = skins.honey, shirt = sea, bib = white, wave = true, onTray = '' } = {}) {
  const leg = (x1, x2) => line(`M${x1} 92L${x2} 150`, nut.dark, 11) + line(`M${x1 - 1} 92L${x2 - 1.5} 149`, nut.base, 7)
  const foot = (x) => limb(`M${x} 84V100`, shirt, 22) + solid(ellipse(x + 1, 112, 14, 10), skin, { shade: [-3, -3] })
  const hand = (x, y) => solid(circle(x, y, 12.5), skin, { shade: [-3, -3] })
  return (
    leg(66, 84) +
    leg(-66, -84) +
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
      ? place(spoon(navy, carrot), -84, -38, { turn: -14, scale: 0.82 }) +
        limb('M-42 18C-62 26-76 18-80 0', shirt, 23) +
        hand(-81, -10)
      : limb('M-42 20C-60 30-66 42-62 54', shirt, 23) + hand(-58, 60)) +
    limb('M42 20C60 30 66 42 62 54', shirt, 23) +
    hand(58, 60)
  )
}
