/*
 * Composes four scenes of parents and babies for a collage, keyed by output path. Each entry hands
 * `tile` a height, a background colour and a function that returns the scene's markup. Within a
 * scene, the parts are joined back to front: hearts and the thought bubble come before the adult,
 * who covers them where they meet, while the splashes come after the baby and lie on its face.
 */
import { parent } from '../elements/adults.mjs'
import { babyFromFront } from '../elements/babies.mjs'
import { splash } from '../elements/nursery.mjs'
import * as c from '../elements/palette.mjs'
import { arrange, box, fill, place } from '../elements/shapes.mjs'
import { bowl, heart, spoon, thought } from '../elements/things.mjs'

/** A tile of the collage, which crops it to its column. */
const tile = (height, color, draw) => ({
  width: 176,
  height,
  // The background fills the whole tile, with a corner radius of 0, and has to come first or it
  // would cover the scene. `draw` is called here and not earlier, so the figures are built anew
  // for each drawing.
  draw: () => fill(box(0, 0, 176, height, 0), color) + draw(),
})

/**
 * Positions inside a nested `place` count from the outer one, and scales multiply. In the third
 * scene the bowl sits at 2, 2 in a bubble placed at 126, 44, so it lands at 128, 46. The bubble's
 * right edge is at 169 of 176, which leaves little room to move it.
 */
export const feelings = {
  /** Delight. */
  'onboarding-v3/emotion-1.png': tile(166, c.banana.light, () =>
    place(
      babyFromFront({
        skin: c.skins.amber,
        hair: c.hairs.black,
        style: 'bunches',
        suit: c.tomato,
        eye: 'happy',
        mouth: 'open',
        crumbs: true,
        left: { elbow: [-58, 66], hand: [-58, 24] },
        right: {
          elbow: [58, 66],
          hand: [58, 24],
          holds: place(spoon(c.sea, c.carrot), 60, 6, { scale: 0.76, turn: 10 }),
        },
      }),
      88,
      80,
      { scale: 0.98 },
    ),
  ),
  /** Love. */
  'onboarding-v3/emotion-2.png': tile(
    222,
    c.blush.light,
    () =>
      place(heart(), 24, 34, { scale: 0.28, turn: -10 }) +
      place(heart(c.tomato), 150, 30, { scale: 0.2, turn: 12 }) +
      place(
        parent(
          { skin: c.skins.cocoa, hair: c.hairs.black, style: 'curly', tone: c.gold, eye: 'happy', tilt: 8 },
          {
            left: { elbow: [-52, 124], wrist: [-4, 146] },
            lap: place(
              babyFromFront({
                skin: c.skins.chestnut,
                hair: c.hairs.black,
                style: 'curly',
                suit: c.sea,
                eye: 'happy',
                tilt: -8,
              }),
              28,
              68,
              { scale: 0.72, turn: -6 },
            ),
            right: { elbow: [64, 116], wrist: [34, 176], under: true },
          },
        ),
        80,
        84,
        { scale: 1.1 },
      ),
  ),
  /** Doubt. */
  'onboarding-v3/emotion-3.png': tile(
    220,
    c.sea.light,
    () =>
      place(thought(place(bowl(c.tomato, c.carrot), 2, 2, { scale: 0.42 })), 126, 44) +
      place(
        parent(
          {
            skin: c.skins.honey,
            hair: c.hairs.black,
            style: 'short',
            glasses: true,
            tone: c.navy,
            mouth: 'unsure',
            look: [2, -2],
            tilt: 4,
          },
          {
            right: { elbow: [54, 112], wrist: [16, 58], hand: 'fist', turn: -24 },
            left: { elbow: [-52, 116], wrist: [14, 128], hand: 'flat', flip: true },
          },
        ),
        72,
        118,
        { scale: 1.1 },
      ),
  ),
  /** Surprise. */
  'onboarding-v3/emotion-4.png': tile(
    164,
    c.avocado.light,
    () =>
      place(
        babyFromFront({
          skin: c.skins.porcelain,
          hair: c.hairs.copper,
          style: 'short',
          suit: c.leaf,
          eye: 'squeezed',
          mouth: 'tongue',
          tilt: -6,
        }),
        88,
        78,
        { scale: 1.12 },
      ) +
      arrange([splash(c.carrot), 96, 124, 0.8], [splash(c.carrot), 112, 114, 0.4], [splash(c.carrot), 76, 112, 0.34]),
  ),
}
