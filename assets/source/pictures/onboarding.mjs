/*
 * Builds the onboarding pictures, each one a drawing in front of the same cream cloud. `scene`
 * supplies the frame and the cloud, and calls the drawing function it was given when the picture
 * itself is drawn. `cloudPath` is shared: it is the backdrop of all three pictures and also part
 * of the clipping outline in the first, so moving one of its points changes both.
 */
import * as c from '../elements/palette.mjs'
import { babyFace } from '../elements/people.mjs'
import { highChairBaby } from '../elements/scenes.mjs'
import { avocadoSpear, stick } from '../elements/servings.mjs'
import { box, curve, fill, ground, inside, place, solid } from '../elements/shapes.mjs'
import { bell, bowl, heart, snippets, twig } from '../elements/things.mjs'

/**
 * The ten points mirror each other around x 160, for example 84 and 236, or 20 and 300. Keep such
 * pairs adding up to 320, or the cloud will lean to one side.
 */
const cloudPath = curve([
  [160, 8],
  [236, 20],
  [296, 66],
  [300, 140],
  [262, 200],
  [160, 216],
  [58, 200],
  [20, 140],
  [24, 66],
  [84, 20],
])
/**
 * The cloud is only painted behind the drawing and clips nothing. A picture that must end at the
 * cloud's edge has to do that itself, as the first one does with `inside`.
 */
const scene = (draw) => ({ width: 320, height: 224, draw: () => fill(cloudPath, c.cream.base) + draw() })

/** A baby from the chest up, its bib on. */
const bust = (x, y, scale, shirt, look) =>
  place(
    solid(
      curve([
        [-53, 136, 0.2],
        [-48, 64],
        [-26, 36],
        [0, 30],
        [26, 36],
        [48, 64],
        [53, 136, 0.2],
      ]),
      shirt,
      { shade: [-7, -1] },
    ) +
      solid(
        curve([
          [-26, 34],
          [0, 42],
          [26, 34],
          [32, 58],
          [18, 80],
          [0, 84],
          [-18, 80],
          [-32, 58],
        ]),
        c.white,
        { shade: [-4, -4] },
      ) +
      place(heart(), 0, 63, { scale: 0.2 }) +
      place(babyFace(look), 0, 0),
    x,
    y,
    { scale },
  )

/**
 * The first clip joins a strip above the cloud, from y -40, to the cloud's own outline. `slice(1)`
 * drops the leading move letter so that `L` can carry on the same path, which needs `cloudPath` to
 * start with a one-letter command. The middle shirt reaches y 108 + 136 × 1.1 = 257.6, below the
 * frame, and is cut along the cloud instead. In the second picture the message card, from x 78 to
 * 242, sticks out 34 on both sides of the phone, from 112 to 208.
 */
export const onboarding = {
  'onboarding-screens/create-baby.png': scene(() =>
    inside(
      `M0-40H320V120H300L${cloudPath.slice(1)}`,
      place(twig(c.leaf, 66), 44, 170, { turn: -18 }) +
        place(twig(c.leaf, 66), 276, 170, { turn: 18 }) +
        bust(92, 110, 0.78, c.sea, { skin: c.skins.cocoa, hair: c.hairs.black, style: 'curly', eye: 'happy' }) +
        bust(228, 110, 0.78, c.tomato, { skin: c.skins.porcelain, hair: c.hairs.copper, style: 'short' }) +
        bust(160, 108, 1.1, c.gold, { skin: c.skins.amber, hair: c.hairs.black, style: 'bunches', mouth: 'open' }),
    ),
  ),
  'onboarding-screens/notifications.png': scene(
    () =>
      ground(160, 206, 64, 6) +
      solid(box(112, 24, 96, 180, 18), c.navy, { shade: [-4, -3] }) +
      fill(box(119, 32, 82, 164, 11), c.white.base) +
      place(bowl(c.tomato, c.carrot), 160, 152, { scale: 0.62 }) +
      fill(box(128, 104, 64, 7, 3.5), c.mist.dark) +
      fill(box(138, 117, 44, 7, 3.5), c.mist.base) +
      solid(box(78, 48, 164, 44, 14), c.white, { shade: [-2, -3] }) +
      place(bell(), 102, 70, { scale: 0.28 }) +
      fill(box(122, 60, 84, 7, 3.5), c.slate.base) +
      fill(box(122, 73, 58, 7, 3.5), c.mist.dark) +
      place(heart(), 224, 70, { scale: 0.16 }),
  ),
  'onboarding-screens/everything-is-ready.png': scene(
    () =>
      ground(160, 208, 60, 4) +
      place(snippets(250, 60, 18), 36, 18) +
      place(
        highChairBaby({
          skin: c.skins.chestnut,
          shirt: c.tomato,
          face: babyFace({ skin: c.skins.chestnut, hair: c.hairs.black, style: 'curly', eye: 'happy', mouth: 'open' }),
          onTray:
            place(bowl(c.sea, c.avocado), 0, 40, { scale: 0.7 }) +
            place(avocadoSpear(), 94, 55, { scale: 0.66, turn: 90 }) +
            place(stick(c.carrot), -88, 58, { scale: 0.74, turn: 90 }),
        }),
        160,
        114,
        { scale: 0.64 },
      ),
  ),
}
