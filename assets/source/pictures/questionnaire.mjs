/*
 * Draws the experts of the questionnaire three times over: as small portraits, as introductions
 * and in scenes that show their advice. The name given to `expert` picks the person, and the
 * object beside it sets pose, gaze and what is held or lies on the lap. Bigger pictures pass their
 * finished drawing to `cloud` together with a width and height, and the small helpers here fix the
 * frame for pictures of the same kind. Markup is built only when a `draw` function runs. Positions
 * inside an expert's pose are in the figure's own coordinates and are scaled with it.
 */
import { babyFromFront, babyInChair } from '../elements/babies.mjs'
import { cloud } from '../elements/clouds.mjs'
import { expert } from '../elements/experts.mjs'
import * as food from '../elements/foods.mjs'
import { growthChart, splash, teddyBear } from '../elements/nursery.mjs'
import * as c from '../elements/palette.mjs'
import { babyFace } from '../elements/people.mjs'
import { highChairBaby } from '../elements/scenes.mjs'
import { stick } from '../elements/servings.mjs'
import { arrange, box, place, solid } from '../elements/shapes.mjs'
import { bowl, clipboard, heapedBowl, heart, spoon } from '../elements/things.mjs'

/** Shown round, on the screen's own grey. */
const portrait = (name, y, scale, look) => ({
  width: 88,
  height: 88,
  // x is fixed at 44, half the width, while `y` and `scale` are tuned for each person. Where the
  // caller gives no `look`, `expert` receives undefined.
  draw: () => place(expert(name, look), 44, y, { scale }),
})

/**
 * The heads differ in height and hair, so the values do too: y runs from 40 to 47 and the scale
 * from 0.61 to 0.65. Check a new one in a round crop, since the corners of the 88 by 88 square are
 * lost.
 */
export const portraits = {
  'onboarding-v3/lumi-profile.png': portrait('lumi', 40, 0.65),
  'onboarding-v3/brenna-profile.png': portrait('brenna', 41, 0.63),
  'onboarding-v3/dr-q-profile.png': portrait('drq', 47, 0.61, { mouth: 'smile' }),
  'onboarding-v3/perrin-profile.png': portrait('perrin', 40, 0.65),
  'onboarding-v3/pellam-profile.png': portrait('pellam', 42, 0.65, { mouth: 'smile' }),
}

/**
 * Sizes differ from picture to picture, and the numbers handed to `cloud` must repeat the entry's
 * own `width` and `height`; nothing links the two.
 */
export const meetings = {
  'onboarding-v3/lumi-and-brenna.png': {
    width: 320,
    height: 240,
    // The two stand at x 112 and 208, evenly to both sides of the middle at 160. Brenna is added
    // second and so overlaps Lumi where they touch. What she holds is placed in her body's
    // coordinates, not from her wrist: the bowl at 2, 102 lands at 208 + 2 × 1.04 = 210.1 and 82 +
    // 102 × 1.04 = 188.1. If the wrist moves, the bowl and spoon must be moved by hand.
    draw: () =>
      cloud(
        320,
        240,
        place(expert('lumi', { left: { elbow: [-62, 92], wrist: [-68, 54], hand: 'open', turn: -8 } }), 112, 82, {
          scale: 1.04,
        }) +
          place(
            expert('brenna', {
              right: {
                elbow: [58, 112],
                wrist: [28, 118],
                hand: 'flat',
                holds: arrange([spoon(c.gold), 20, 80, 0.62, 24], [bowl(c.tomato, c.carrot), 2, 102, 0.62]),
              },
            }),
            208,
            82,
            { scale: 1.04 },
          ),
      ),
  },
  /** The screen moves this one up by 40, so its head stays free. */
  'onboarding-v3/meet-dr-q.png': {
    width: 320,
    height: 304,
    // The extra height and `from: 40` belong together: 304 is 264, the height of the next two
    // pictures, plus the 40 lost to the shift. The figure sits at y 146 rather than around 80 for
    // the same reason. The foods come first so that the arms pass in front of them.
    draw: () =>
      cloud(
        320,
        304,
        arrange(
          [food.peanut(), 74, 104, 0.5],
          [food.egg(), 42, 162, 0.56, -10],
          [food.dairy(), 72, 220, 0.5, -6],
          [food.wheat(), 246, 96, 0.5, 12],
          [food.fish(), 280, 146, 0.52, -6],
        ) +
          place(
            expert('drq', {
              left: { elbow: [-54, 110], wrist: [-18, 108], hand: 'flat', flip: true },
              right: { elbow: [62, 96], wrist: [76, 60], hand: 'open', turn: 24, flip: true },
            }),
            160,
            146,
            { scale: 1.06 },
          ),
        { from: 40 },
      ),
  },
  'onboarding-v3/meet-perrin.png': {
    width: 320,
    height: 264,
    // The arms are a mirrored pair: x and `turn` change sign, and `flip` is set on the left hand
    // alone. Change both sides together, or the bowl between the wrists at -40 and 40 will look
    // held by one hand. The foods in the bowl are placed from the bowl's own origin, so they
    // follow when it is moved on the lap.
    draw: () =>
      cloud(
        320,
        264,
        arrange(
          [food.peas(), 56, 88, 0.5, -16],
          [food.strawberry(), 46, 150, 0.48, -10],
          [food.blueberries(), 264, 88, 0.5],
          [food.sweetPotato(), 274, 152, 0.5, 10],
        ) +
          place(
            expert('perrin', {
              left: { elbow: [-66, 106], wrist: [-40, 138], hand: 'flat', flip: true, turn: 62 },
              right: { elbow: [66, 106], wrist: [40, 138], hand: 'flat', turn: -62 },
              lap: place(
                heapedBowl(
                  c.sea,
                  arrange(
                    [food.banana(), 30, -14, 0.62, -70],
                    [food.carrot(), -30, -12, 0.62, 200],
                    [food.broccoli(), -2, -20, 0.72],
                    [food.tomato(), -22, -4, 0.56],
                    [food.pear(), 20, -8, 0.6, 12],
                  ),
                ),
                0,
                116,
              ),
            }),
            160,
            74,
            { scale: 1.1 },
          ),
      ),
  },
  'onboarding-v3/meet-pellam.png': {
    width: 320,
    height: 264,
    // Chart and hearts are joined before the figure and stay behind it. The arms are uneven on
    // purpose of the teddy, which sits left of the middle at x -26: the wrists at -50 and 22 close
    // around it. Moving the teddy means moving both wrists.
    draw: () =>
      cloud(
        320,
        264,
        place(growthChart(164), 58, 54) +
          arrange([heart(), 262, 78, 0.3, 10], [heart(c.tomato), 282, 122, 0.2, -8]) +
          place(
            expert('pellam', {
              look: -0.5,
              lap: place(teddyBear(), -26, 94, { scale: 0.84 }),
              left: { elbow: [-66, 108], wrist: [-50, 140], hand: 'flat', flip: true, turn: 66 },
              right: { elbow: [58, 112], wrist: [22, 124], hand: 'flat', turn: -82 },
            }),
            166,
            82,
            { scale: 1.1 },
          ),
      ),
  },
}

/** Each expert's best advice. */
const advice = (draw) => ({ width: 320, height: 400, draw: () => cloud(320, 400, draw(), { from: 10 }) })

/** The same for the screens that fill their height with it: tall ones crop the sides, short ones the top and bottom. */
const croppedAdvice = (draw) => ({
  width: 320,
  height: 460,
  // The cloud is 24 narrower than the frame and starts 12 in and 20 down, which leaves a margin
  // for cropping. The inner shift of -12 cancels the outer 12, so a drawing keeps the x values of
  // a 320 wide picture. Down the page the shifts add up: 14 + 20 = 34, so Lumi at 160, 140 ends up
  // at 160, 174.
  draw: () => place(cloud(296, 430, place(draw(), -12, 14)), 12, 20),
})

/**
 * Pick the helper by how the screen shows the picture: `croppedAdvice` where it fills the height,
 * `advice` where it is shown whole. In Brenna's picture the splashes and the bowl on the baby's
 * head share one `place` with the high chair, so they move and scale with the child; the bowl's
 * turn of 184 puts it upside down. Perrin's table is painted after him to hide his lower body, and
 * before the food that stands on it. It spans x -20 to 340, so its rounded sides lie outside the
 * 320 wide frame.
 */
export const advices = {
  'onboarding-v3/lumi.png': croppedAdvice(() =>
    place(
      expert('lumi', {
        left: { elbow: [-60, 100], wrist: [-58, 54], hand: 'open', turn: -8 },
        right: { elbow: [62, 118], wrist: [40, 146], hand: 'flat', turn: -62 },
        lap: place(clipboard(), 20, 126, { scale: 1.05, turn: 5 }),
      }),
      160,
      140,
      { scale: 1.36 },
    ),
  ),
  'onboarding-v3/brenna.png': advice(
    () =>
      place(
        expert('brenna', {
          eye: 'happy',
          look: -0.6,
          right: { elbow: [58, 98], wrist: [66, 62], hand: 'open', flip: true, turn: 12 },
        }),
        206,
        88,
        { scale: 1.14 },
      ) +
      arrange(
        [splash(c.carrot), 60, 116, 1, 20],
        [splash(c.carrot), 92, 84, 0.6, 80],
        [splash(c.carrot), 40, 164, 0.6, 160],
        [food.peas(), 112, 54, 0.4, -30],
        [splash(c.carrot), 238, 62, 0.7, 50],
      ) +
      place(
        highChairBaby({
          skin: c.skins.amber,
          shirt: c.tomato,
          face: babyFace({
            skin: c.skins.amber,
            hair: c.hairs.black,
            style: 'short',
            eye: 'happy',
            mouth: 'open',
            crumbs: true,
          }),
          onTray: arrange(
            [splash(c.carrot), -30, 64, 1.5, 10],
            [splash(c.carrot), 12, 66, 0.7, 60],
            [stick(c.avocado), 88, 54, 0.6, 78],
          ),
        }) +
          arrange(
            [splash(c.carrot), -14, -74, 1.5, 8],
            [splash(c.carrot), 20, -80, 1.1, 190],
            [heapedBowl(c.sea, ''), 3, -88, 0.82, 184],
          ),
        146,
        272,
        { scale: 0.96 },
      ),
  ),
  'onboarding-v3/meet-dr-q-2.png': advice(
    () =>
      arrange([food.egg(), 64, 116, 0.54, -8], [food.peanut(), 112, 66, 0.48], [food.fish(), 140, 124, 0.44, -8]) +
      place(
        babyInChair({
          skin: c.skins.honey,
          suit: c.sea,
          mouth: 'open',
          onTray: place(bowl(c.tomato, c.nut), 84, 81, { scale: 0.46 }),
        }),
        84,
        222,
        { scale: 0.92 },
      ) +
      place(
        expert('drq', {
          look: -0.8,
          left: {
            elbow: [-52, 122],
            wrist: [-68, 108],
            turn: -62,
            holds: place(spoon(c.gold, c.nut), -91, 103, { scale: 0.6, turn: -84 }),
          },
        }),
        232,
        128,
        { scale: 1.14 },
      ),
  ),
  'onboarding-v3/meet-perrin-2.png': croppedAdvice(
    () =>
      place(
        expert('perrin', {
          left: { elbow: [-56, 104], wrist: [-74, 80], hand: 'flat', turn: -46, flip: true },
          right: { elbow: [56, 104], wrist: [74, 80], hand: 'flat', turn: 46 },
        }),
        160,
        122,
        { scale: 1.22 },
      ) +
      solid(box(-20, 264, 360, 180, 20), { base: c.sea.light, dark: c.sea.base }, { shade: [0, 5] }) +
      arrange(
        [bowl(c.tomato, c.avocado), 84, 270, 0.6],
        [bowl(c.gold, c.beet), 160, 270, 0.6],
        [bowl(c.white, c.carrot), 236, 270, 0.6],
        [food.strawberry(), 66, 324, 0.5, -8],
        [food.broccoli(), 112, 328, 0.54],
        [food.avocado(), 160, 326, 0.52, 12],
        [food.egg(), 208, 328, 0.52],
        [food.banana(), 254, 322, 0.5],
      ),
  ),
  'onboarding-v3/meet-pellam-2.png': croppedAdvice(() =>
    place(
      expert('pellam', {
        look: 0.6,
        eye: 'happy',
        left: { elbow: [-52, 116], wrist: [0, 134], hand: 'flat', flip: true },
        right: { elbow: [72, 132], wrist: [50, 184], hand: 'flat', turn: -86, under: true },
        lap: place(
          babyFromFront({
            skin: c.skins.porcelain,
            hair: c.hairs.copper,
            style: 'short',
            suit: c.leaf,
            mouth: 'open',
            crumbs: true,
            right: {
              elbow: [54, 74],
              hand: [30, 42],
              holds: place(food.broccoli(), 21, 27, { scale: 0.42, turn: -24 }),
            },
          }),
          26,
          80,
          { scale: 0.76 },
        ),
      }),
      146,
      130,
      { scale: 1.32 },
    ),
  ),
}
