/*
 * Draws the pictures for the questions on whether a baby is ready for solid food, along with the
 * quiz card for the home screen. Two helpers split the work: `answer` makes small figures with a
 * shadow and no background, while `scene` makes wide pictures on cream with a light patch. Both
 * hold back the drawing function until the picture's own `draw` runs. The babies come from a few
 * posture functions that take looks and arm positions, and things held or set on a tray are placed
 * in the baby's coordinates, so they scale along with it.
 */
import { parent } from '../elements/adults.mjs'
import { babyFromFront, babyFromSide, babyInBouncer, babyInChair, steadyingHand } from '../elements/babies.mjs'
import * as food from '../elements/foods.mjs'
import { stackingRings, towelRoll } from '../elements/nursery.mjs'
import * as c from '../elements/palette.mjs'
import { fork, pieces, plate } from '../elements/servings.mjs'
import { box, circle, ellipse, fill, ground, line, place, solid } from '../elements/shapes.mjs'
import { clock, spoon, twig, verdict } from '../elements/things.mjs'

/** Beside an answer, on its card's own colour. */
const answer = (x, draw) => ({
  width: 162,
  height: 162,
  // Shadow and baby share one `place`, so the shadow keeps its spot under the body whatever `x`
  // is. It lies at y 46 + 137 × 0.76 = 150.1 in each answer, which puts the three babies on one
  // line when the answers stand together. `x` differs because the postures reach out to different
  // sides.
  draw: () => place(ground(26, 137, 78, 6) + draw(), x, 46, { scale: 0.76 }),
})

/** How a baby sits: on its own, with a little help, not yet. */
export const sitting = {
  'onboarding-v3/sitting-ability/sitting-yes.png': answer(62, () =>
    babyFromSide({ skin: c.skins.amber, hair: c.hairs.black, suit: c.gold, far: { elbow: [30, 84], hand: [52, 78] } }),
  ),
  'onboarding-v3/sitting-ability/sitting-with-support.png': answer(74, () =>
    babyFromSide({
      skin: c.skins.porcelain,
      hair: c.hairs.copper,
      suit: c.sea,
      near: { elbow: [14, 80], hand: [46, 74] },
      over: steadyingHand(c.skins.porcelain, c.navy),
    }),
  ),
  'onboarding-v3/sitting-ability/sitting-no.png': answer(54, () =>
    babyFromSide({
      skin: c.skins.chestnut,
      hair: c.hairs.black,
      style: 'bunch',
      suit: c.leaf,
      posture: 'slumped',
      mouth: 'oh',
      near: { elbow: [46, 106], hand: [60, 126] },
    }),
  ),
}

/** A ring to bite on. */
const teether = (x, y) => line(`M${x - 9} ${y}a9 9 0 1 0 18 0a9 9 0 1 0-18 0`, c.gold.base, 6)

/** The baby whom the caption names. */
const nina = { skin: c.skins.honey, hair: c.hairs.brown, style: 'bunch', suit: c.berry }

/** Fills its frame, whose corners the screen rounds. A light patch draws the eye to `x`, `y`. */
const scene = (height, [x, y, r], draw) => ({
  width: 350,
  height,
  // The box has a corner radius of 0 because the picture has to reach into the corners that the
  // screen cuts off. The patch may run over the edge: the first one, at y 120 with a radius of
  // 104, ends at 224 in a picture 220 high.
  draw: () => fill(box(0, 0, 350, height, 0), c.cream.base) + fill(circle(x, y, r), c.cream.light) + draw(),
})

/**
 * Within a scene, order decides what covers what. In the scene with the fork, the parent is
 * followed by the table's legs, its top, the plate and then the baby, so the table hides the
 * parent's lower half. Its top runs from x 178 to 368, past the 350 wide frame, and so seems to go
 * on. Sizes multiply when figures are nested: the baby on the parent's lap is drawn at 0.72 ×
 * 1.04, about 0.75. The dotted arc towards the mouth takes its dash pattern from the group around
 * it and sits inside the baby's `place`, so it follows the baby.
 */
export const signs = {
  'onboarding-v3/readiness-question-1.png': scene(
    220,
    [162, 120, 104],
    () =>
      place(twig(c.leaf, 90), 292, 226, { turn: 10 }) +
      place(twig(c.leaf, 70), 46, 226, { turn: -12 }) +
      place(
        babyInChair({
          ...nina,
          near: { elbow: [-2, 86], hand: [40, 88] },
          far: { elbow: [30, 82], hand: [62, 86] },
          onTray: place(stackingRings(), 94, 74, { scale: 0.5 }),
        }),
        152,
        53,
        { scale: 0.78 },
      ),
  ),
  'onboarding-v3/readiness-details-1.png': scene(
    264,
    [180, 142, 122],
    () =>
      place(clock(), 58, 62, { scale: 0.8 }) +
      place(
        parent(
          { skin: c.skins.honey, hair: c.hairs.brown, style: 'short', beard: true, tone: c.sea, eye: 'happy' },
          {
            left: { elbow: [-62, 118], wrist: [-48, 142], hand: 'flat', turn: 66, flip: true },
            right: { elbow: [62, 118], wrist: [48, 142], hand: 'flat', turn: -66 },
            lap:
              solid(box(-66, 172, 132, 70, 30), c.navy, { shade: [-4, -3] }) +
              place(
                babyFromFront({
                  skin: c.skins.honey,
                  hair: c.hairs.brown,
                  style: 'curl',
                  suit: c.gold,
                  left: { elbow: [-44, 80], hand: [-30, 100] },
                  right: { elbow: [44, 80], hand: [30, 100] },
                }),
                0,
                82,
                { scale: 0.72 },
              ),
          },
        ),
        184,
        58,
        { scale: 1.04 },
      ),
  ),
  'onboarding-v3/sitting-ability-details.png': scene(250, [116, 128, 108], () => {
    // One description serves both halves, so the same child is seen sitting well and sitting
    // badly. The chair adds arm positions to a copy made by the spread; the bouncer takes the
    // object as it is.
    const baby = { skin: c.skins.cocoa, hair: c.hairs.black, style: 'curly', suit: c.tomato }
    // The right half starts with its own light patch, painted over whatever the left half has
    // drawn from x 214 to 338, so the chair must stay left of that. The towel roll is joined to
    // the chair before both are placed and lands at 104 - 28 × 0.78 = 82.2 and 64 + 120 × 0.78 =
    // 157.6. Each verdict mark is added after the baby it judges, to stay visible on top.
    return (
      place(
        babyInChair({ ...baby, near: { elbow: [-2, 84], hand: [42, 88] }, far: { elbow: [30, 82], hand: [66, 86] } }) +
          place(towelRoll(c.sea), -28, 120, { scale: 0.74 }),
        104,
        64,
        { scale: 0.78 },
      ) +
      place(verdict(true), 194, 48) +
      fill(circle(276, 160, 62), c.cream.light) +
      place(babyInBouncer(baby), 272, 150, { scale: 0.48 }) +
      place(verdict(false), 320, 112)
    )
  }),
  /** Under a play button, which covers the middle. */
  'onboarding-v3/reaching-grabbing-question.png': scene(
    300,
    [175, 150, 132],
    () =>
      fill(ellipse(178, 264, 160, 17), c.kernel.base, 0.6) +
      place(stackingRings(), 262, 226, { scale: 0.92 }) +
      place(
        solid(circle(0, 0, 20), c.tomato, { shade: [-4, -4] }) + line('M-15-8C-6-2 8-2 16-8', c.cream.base, 5),
        314,
        240,
      ) +
      place(
        babyFromSide({
          skin: c.skins.honey,
          hair: c.hairs.blond,
          style: 'short',
          suit: c.sea,
          mouth: 'oh',
          near: { elbow: [16, 88], hand: [37, 44], holds: teether(29, 26) },
          far: { elbow: [34, 84], hand: [58, 74] },
        }),
        88,
        118,
        { scale: 1.04 },
      ),
  ),
  'onboarding-v3/reaching-grabbing-details.png': scene(250, [175, 126, 112], () =>
    place(
      babyInChair({
        skin: c.skins.chestnut,
        hair: c.hairs.black,
        style: 'bunch',
        suit: c.leaf,
        mouth: 'open',
        near: { elbow: [12, 92], hand: [38, 50], holds: place(food.broccoli(), 33, 34, { scale: 0.4 }) },
        far: { elbow: [34, 84], hand: [72, 88] },
        onTray: place(food.broccoli(), 94, 84, { scale: 0.36 }),
      }) + `<g stroke-dasharray="0.1 9">${line('M98 62C96 32 82 16 58 18', c.rust.base, 4.6)}</g>`,
      166,
      58,
      { scale: 0.82 },
    ),
  ),
  'onboarding-v3/interest-in-food-details.png': scene(
    250,
    [140, 124, 112],
    () =>
      place(
        parent(
          { skin: c.skins.amber, hair: c.hairs.black, style: 'bun', tone: c.tomato, mouth: 'open', look: [-3, 0] },
          {
            left: {
              elbow: [-56, 98],
              wrist: [-42, 62],
              turn: 30,
              holds: place(fork(c.carrot), -27, 38, { turn: 46, scale: 0.8 }),
            },
            right: { elbow: [58, 98], wrist: [30, 90], hand: 'flat' },
          },
        ),
        262,
        66,
        { scale: 1.02 },
      ) +
      line('M196 172V260M330 172V260', c.nut.dark, 12) +
      solid(box(178, 160, 190, 16, 8), c.nut, { shade: [-2, -4] }) +
      place(plate(c.white, place(pieces(c.carrot, c.avocado, c.tomato), 0, -5)), 220, 156, { scale: 0.72 }) +
      place(
        babyInChair({
          skin: c.skins.amber,
          hair: c.hairs.brown,
          style: 'curl',
          suit: c.sea,
          mouth: 'open',
          near: { elbow: [34, 86], hand: [88, 82] },
          far: { elbow: [50, 66], hand: [104, 64] },
        }),
        86,
        74,
        { scale: 0.8 },
      ),
  ),
}

/**
 * The child is the same `nina` as in the first readiness question, so a change to her looks
 * reaches both screens.
 */
export const quiz = {
  /** The left half of a white card, which crops it to its own height. */
  'home/readiness-quiz.png': {
    width: 140,
    height: 156,
    // `style` has to come after the spread, or the 'bunch' in `nina` would win over 'bunches'. The
    // spoon is placed on its own at 58, 18, just above the hand at 56, 38; if the hand moves, the
    // spoon does not follow by itself.
    draw: () =>
      place(
        babyFromFront({
          ...nina,
          style: 'bunches',
          mouth: 'open',
          left: { elbow: [-44, 82], hand: [-22, 96] },
          right: {
            elbow: [54, 74],
            hand: [56, 38],
            holds: place(spoon(c.gold, c.carrot), 58, 18, { scale: 0.8, turn: 10 }),
          },
        }),
        67,
        47,
        { scale: 0.69 },
      ),
  },
}
