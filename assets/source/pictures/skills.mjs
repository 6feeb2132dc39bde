/*
 * Draws one square picture for each feeding skill, mostly a baby at a tray or table in front of a
 * coloured wall. Each is a string put together from back to front: `room` with the things on the
 * wall, then the baby with its table and arms, then whatever has to lie in front. Three sets of
 * coordinates are nested: the picture's, the baby's, and those of a hand or plate, whose contents
 * are placed from its own origin. `baby` ties the first two together, and `lunch` combines room,
 * lamp and baby for the later skills. Skin tones are passed separately to face, hands and feet, so
 * each picture names its tone once.
 */
import * as food from '../elements/foods.mjs'
import { fist, open, pinch, resting } from '../elements/hands.mjs'
import * as c from '../elements/palette.mjs'
import { adultFace, babyFace, limb } from '../elements/people.mjs'
import { babyAtTable, grownUpAtTable } from '../elements/scenes.mjs'
import * as serving from '../elements/servings.mjs'
import { box, circle, ellipse, fill, line, place, solid } from '../elements/shapes.mjs'
import { bowl, cup, heart, lamp, mortar, pot, spoon, steam } from '../elements/things.mjs'

/**
 * Shown as a square in the sheet that introduces a skill, and 200 high across the card on the home screen, which
 * cuts off the top and the bottom quarter: whatever matters lies between 85 and 265.
 */
const square = (draw) => ({ width: 350, height: 350, draw })

/** Things by where they lie: the drawing, x, y, scale, turn. */
const all = (things) =>
  things.map(([drawing, x, y, scale = 1, turn = 0]) => place(drawing, x, y, { scale, turn })).join('')

/** A wall in half the colour's strength, brighter behind the head. */
const room = (color, ...things) =>
  fill('M0 0H350V350H0Z', c.white.base) +
  fill('M0 0H350V350H0Z', color, 0.5) +
  fill(circle(175, 140, 138), c.white.base, 0.55) +
  all(things)

/** Six things around the baby's head. The card on the home screen shows the lower four. */
const around = (...drawings) =>
  [
    [42, 186],
    [62, 112],
    [118, 42],
    [232, 42],
    [288, 112],
    [308, 186],
  ].map(([x, y], index) => [drawings[index], x, y, 0.5])

/**
 * With this placement a point in the baby's coordinates is multiplied by 0.9 and moved by 175,
 * 130. Food on the tray at 0, 132 lands at 130 + 132 × 0.9 = 248.8, just inside the 265 that the
 * home screen still shows. Lowering the baby or enlarging it would push the meal out of the card.
 */
const baby = (look) => place(babyAtTable(look), 175, 130, { scale: 0.9 })

/** The first skills are learned in the high chair. The food on its tray lies around 0, 132. */
const tray = (skin, ...things) =>
  solid(box(-100, 234, 200, 20, 5), c.nut, { shade: [0, -5] }) +
  [-1, 1]
    .map(
      (side) =>
        line(`M${side * 84} 180L${side * 102} 260`, c.nut.dark, 12) +
        line(`M${side * 84 - 1} 180L${side * 102 - 1} 260`, c.nut.base, 8) +
        limb(`M${side * 24} 180V210`, c.navy, 25) +
        solid(ellipse(side * 24 + 1, 225, 15, 12), skin, { shade: [-3, -3] }),
    )
    .join('') +
  solid(box(-162, 96, 324, 92, 44), c.mist, { shade: [-3, -9] }) +
  fill(box(-150, 101, 297, 69, 34), c.white.base) +
  all(things)

/** The later ones at the family's table. */
const table = (...things) =>
  fill('M-260 96H520V400H-260Z', c.shell.dark) +
  fill('M-260 100H520V212H-260Z', c.shell.base) +
  fill(box(-84, 106, 168, 72, 12), c.shell.light, 0.8) +
  all(things)

/**
 * The food rows count from the plate, and the result is itself a drawing for a row of `tray` or
 * `table`. So a plate moves as one piece with its food, and the scales of both rows multiply.
 */
const onPlate = (tone, ...things) => serving.plate(tone, all(things))
/**
 * Meant as the second argument of `fist`: the spoon is shifted up by 20 from the hand's origin and
 * then turns with the hand. Without `mash`, `spoon` gets undefined in its place, as for the baby's
 * own spoon in the skill with two spoons.
 */
const loaded = (tone, mash) => place(spoon(tone, mash), 0, -20, { scale: 0.84 })

/** Second rounds of a skill keep the colour of its first. */
const walls = {
  first: c.cream.dark,
  allergens: c.sea.light,
  bigBites: c.carrot.light,
  iron: c.blush.base,
  scoop: c.sea.light,
  littleBites: c.leaf.light,
  flavors: c.banana.light,
}

/**
 * The lamp hangs from the top edge in the middle. Whatever is passed as `behind` is painted after
 * the lamp but before the baby, so the table covers its lower part. The rows have the same form as
 * for `all`: drawing, x, y, scale, turn.
 */
const lunch = (color, shade, person, ...behind) => room(color, [lamp(shade, 12), 175, 0], ...behind) + baby(person)

/**
 * The keys are complete file names and follow no single pattern: one ends in .png and the rest in
 * .jpg, and 'intro-skill2' has no second hyphen. They cannot be worked out from a skill's number.
 */
export const skills = {
  // First tastes.
  'home/intro-skill.jpg': square(() => {
    // Shared by the face, both hands and the feet that `tray` draws; a tone set in just one of
    // them would give the baby mismatched limbs.
    const skin = c.skins.honey
    // `around` takes its six drawings in a fixed order, from the lower left over the top to the
    // lower right. Carrot, pear, sweet potato and banana therefore get the places the home card
    // shows, and avocado and broccoli the two at the top. With fewer than six, the last places
    // would be handed undefined.
    return (
      room(
        walls.first,
        ...around(food.carrot(), food.pear(), food.avocado(), food.broccoli(), food.sweetPotato(), food.banana()),
      ) +
      baby({
        onBib: place(heart(), 0, 80, { scale: 0.22 }),
        face: babyFace({ skin, mouth: 'open', eye: 'happy' }),
        table: tray(
          skin,
          [
            onPlate(c.tomato, [serving.stick(c.carrot), -12, -5, 0.95, 78], [serving.stick(c.leaf), 14, 2, 0.95, 98]),
            0,
            138,
          ],
          [serving.avocadoSpear(), -110, 134, 0.9, 66],
        ),
        reaches: [
          { elbow: [-104, 118], at: [-52, 58], turn: 50, hand: fist(skin, place(serving.bananaInPeel(), 0, -4)) },
          { elbow: [84, 106], at: [88, 124], flip: true, hand: resting(skin) },
        ],
      })
    )
  }),

  // The common allergens, one at a time.
  'home/intro-skill-1.png': square(() => {
    // Goes to the face, the tray's feet and both hands alike.
    const skin = c.skins.amber
    // Puts an allergen on a white disc. The tinted disc beneath is the same size but 5 lower, so
    // just a thin rim shows along the bottom. `around` halves all of it: a disc of radius 60
    // becomes 30, and the food ends at 0.92 × 0.5 = 0.46.
    const token = (drawing) =>
      fill(circle(0, 5, 60), c.sea.light, 0.8) +
      fill(circle(0, 0, 60), c.white.base) +
      place(drawing, 0, 0, { scale: 0.92 })
    // `map` also passes an index and the array to `token`, which ignores them; a second parameter
    // there would receive the index. The order matters too: wheat and peanut, third and fourth,
    // take the top places that the home card cuts off.
    return (
      room(
        walls.allergens,
        ...around(...[food.fish(), food.egg(), food.wheat(), food.peanut(), food.dairy(), food.soy()].map(token)),
      ) +
      baby({
        shirt: c.tomato,
        chair: c.banana,
        face: babyFace({ skin, hair: c.hairs.black, style: 'bunches', mouth: 'open', look: [1, 1] }),
        table: tray(skin, [bowl(c.leaf, c.kernel), 0, 122, 0.86], [serving.toast(), 104, 134, 0.62, 12]),
        reaches: [
          { elbow: [-84, 106], at: [-74, 124], hand: resting(skin) },
          { elbow: [104, 118], at: [58, 56], turn: -60, flip: true, hand: fist(skin, loaded(c.navy, c.kernel)) },
        ],
      })
    )
  }),

  // Long soft pieces for the whole fist.
  'home/intro-skill2.jpg': square(() => {
    // The tone for face, feet and both fists.
    const skin = c.skins.cocoa
    // `around` sets a scale of 0.5 and no turn, so the pieces are turned and enlarged beforehand
    // in a `place` at 0, 0. A stick at 1.6 comes out at 1.6 × 0.5 = 0.8, larger than the whole
    // foods elsewhere, to make up for its slim shape.
    return (
      room(
        walls.bigBites,
        ...around(
          place(serving.stick(c.carrot), 0, 0, { turn: -20, scale: 1.6 }),
          place(serving.avocadoSpear(), 0, 0, { turn: -10, scale: 1.6 }),
          place(serving.stick(c.leaf), 0, 0, { turn: 30, scale: 1.6 }),
          place(serving.meatStrip(), 0, 0, { turn: 28, scale: 1.5 }),
          place(serving.stick(c.banana), 0, 0, { turn: 14, scale: 1.6 }),
          place(serving.melon(), 0, 0, { turn: -14, scale: 1.1 }),
        ),
      ) +
      baby({
        shirt: c.leaf,
        chair: c.slate,
        face: babyFace({ skin, hair: c.hairs.black, style: 'curly', mouth: 'munch', look: [1, 1] }),
        table: tray(skin, [serving.stick(c.kernel), -20, 130, 0.95, 76], [serving.stick(c.leaf), 20, 142, 0.95, 102]),
        reaches: [
          {
            elbow: [100, 116],
            at: [47, 55],
            turn: -62,
            hand: fist(skin, place(serving.stick(c.carrot, { bitten: true, length: 74 }), 0, -10)),
          },
          {
            elbow: [-96, 116],
            at: [-88, 62],
            turn: -12,
            hand: fist(skin, place(food.broccoli(), 0, -18, { scale: 0.66 })),
          },
        ],
      })
    )
  }),

  // Iron makes strong.
  'home/intro-skill-3.jpg': square(() => {
    // Both raised fists, the face and the feet use this tone.
    const skin = c.skins.porcelain
    // The four foods are listed by hand instead of going through `around`, since the raised arms
    // need the space at the sides. At y 32 to 46 they show in the square sheet but not on the home
    // card. The arms mirror each other, with elbows at -128 and 128 and hands at -94 and 94; shift
    // one side and the pose loses its balance. The yellow bolt goes through `onBib`, in the baby's
    // coordinates.
    return (
      room(
        walls.iron,
        [food.peas(), 52, 46, 0.5, -14],
        [food.halfEgg(), 124, 32, 0.5, -8],
        [food.broccoli(), 226, 32, 0.5, 8],
        [food.drumstick(), 298, 46, 0.5, 0],
      ) +
      baby({
        shirt: c.rust,
        chair: c.slate,
        onBib: fill('M6 64L-13 86H-2L-7 103L14 79H2Z', c.gold.base),
        face: babyFace({ skin, hair: c.hairs.copper, style: 'short', mouth: 'open', eye: 'happy' }),
        table: tray(
          skin,
          [bowl(c.gold, c.yam), 0, 124, 0.82],
          [serving.meatStrip(), -98, 134, 0.9, 76],
          [serving.stick(c.leaf), 98, 134, 0.9, 100],
        ),
        reaches: [
          { elbow: [-128, 98], at: [-94, 28], turn: 10, hand: fist(skin, place(serving.meatStrip(), 0, -12)) },
          { elbow: [128, 98], at: [94, 28], turn: -10, flip: true, hand: fist(skin) },
        ],
      })
    )
  }),

  // Two spoons: one for the baby, one for whoever loads it.
  'home/intro-skill-4.jpg': square(() => {
    // The baby's tone only; the helping hand below has its own.
    const skin = c.skins.chestnut
    // The helper's arm is joined after the baby and in the picture's coordinates, so it lies over
    // the table and does not scale with the child. It begins at x 380, outside the 350 wide frame,
    // so no shoulder is needed. The sleeve ends at 302, 180 and the fist at 294, 168 covers that
    // end; move both together. At 1.15 against the baby's 0.9 the hand looks grown up.
    return (
      room(
        walls.scoop,
        [bowl(c.gold, c.avocado), 100, 42, 0.5, -8],
        [bowl(c.leaf, c.beet), 175, 28, 0.5],
        [bowl(c.brick, c.banana), 250, 42, 0.5, 8],
      ) +
      baby({
        shirt: c.gold,
        chair: c.sea,
        face: babyFace({ skin, hair: c.hairs.black, style: 'tuft', mouth: 'open', crumbs: true, look: [2, 0] }),
        table: tray(skin, [bowl(c.tomato, c.carrot), 0, 122, 0.92], [serving.stick(c.leaf), -102, 134, 0.9, 72]),
        reaches: [
          { elbow: [-104, 114], at: [-84, 44], turn: -8, hand: fist(skin, loaded(c.navy)) },
          { elbow: [84, 106], at: [88, 124], flip: true, hand: resting(skin) },
        ],
      }) +
      limb('M380 250C340 232 318 206 302 180', c.brick, 34) +
      place(fist(c.skins.cocoa, place(spoon(c.leaf, c.carrot), 0, -24, { scale: 0.9 })), 294, 168, {
        turn: -68,
        scale: 1.15,
      })
    )
  }),

  // Small soft pieces for thumb and finger.
  'home/intro-skill-5.jpg': square(() => {
    // Used for the pinching hand and the resting one, besides face and feet.
    const skin = c.skins.honey
    // The morsel is joined to the pinching hand before `reaches` positions it, so it turns and
    // flips with the fingers. It comes second to lie on top of the fingertips. The three groups on
    // the wall use the same three colours in changing order, with turns of -30, 0 and 30 that fan
    // them out around the head.
    return (
      room(
        walls.littleBites,
        [serving.pieces(c.leaf, c.carrot, c.beet), 70, 48, 0.9, -30],
        [serving.pieces(c.carrot, c.banana, c.leaf), 175, 24, 0.9, 0],
        [serving.pieces(c.beet, c.leaf, c.carrot), 280, 48, 0.9, 30],
      ) +
      baby({
        shirt: c.beet,
        chair: c.leaf,
        face: babyFace({ skin, hair: c.hairs.black, style: 'short', mouth: 'oh', look: [2, 2] }),
        table: tray(skin, [serving.pieces(c.carrot, c.leaf, c.beet), -10, 134, 1.05]),
        reaches: [
          {
            elbow: [108, 118],
            at: [58, 58],
            turn: -48,
            flip: true,
            hand: pinch(skin) + place(serving.morsel(c.carrot), 0, -21),
          },
          { elbow: [-88, 106], at: [-100, 124], hand: resting(skin) },
        ],
      })
    )
  }),

  // Herbs and spices. A funny face is not a no.
  'home/intro-skill-7.jpg': square(() => {
    // Colours the open hand as well as the fist, the face and the feet.
    const skin = c.skins.porcelain
    // Garlic and basil appear twice, each time with a different turn so that the pair does not
    // look copied. That turn needs a `place` of its own, as `around` offers none. Mortar and
    // cinnamon take the two top places and are missing from the home card.
    return (
      room(
        walls.flavors,
        ...around(
          place(food.basil(), 0, 0, { turn: -10 }),
          food.garlic(),
          mortar(),
          food.cinnamon(),
          place(food.garlic(), 0, 0, { turn: 14 }),
          place(food.basil(), 0, 0, { turn: 10 }),
        ),
      ) +
      baby({
        shirt: c.navy,
        chair: c.brick,
        face: babyFace({ skin, hair: c.hairs.blond, style: 'curl', mouth: 'oh' }),
        table: tray(skin, [bowl(c.sea, c.tomato), 0, 122, 0.92], [serving.toast(c.leaf), 106, 134, 0.62, 10]),
        reaches: [
          { elbow: [-108, 114], at: [-88, 44], turn: -8, flip: true, hand: open(skin) },
          { elbow: [104, 118], at: [62, 58], turn: -52, flip: true, hand: fist(skin, loaded(c.leaf, c.tomato)) },
        ],
      })
    )
  }),

  // More to chew, held in both hands.
  'home/intro-skill-8.jpg': square(() => {
    // For the face and the two fists; this table shows no feet, so `table` takes no tone.
    const skin = c.skins.amber
    // The large melon is joined to the table's markup instead of being given to a hand, because
    // two hands hold it. It sits at 0, 46 between the fists at -40, 50 and 40, 50, in the same
    // coordinates; all three have to move together.
    return lunch(walls.bigBites, c.leaf, {
      shirt: c.sea,
      chair: c.nut,
      face: babyFace({ skin, hair: c.hairs.brown, style: 'bob', eye: 'happy' }),
      table:
        table([onPlate(c.leaf, [serving.melon(), -6, -4, 0.6]), 0, 136], [cup(c.gold), 128, 126, 0.8]) +
        place(serving.melon(), 0, 46, { scale: 0.94 }),
      reaches: [
        { elbow: [-104, 112], at: [-40, 50], turn: 40, hand: fist(skin) },
        { elbow: [104, 112], at: [40, 50], turn: -40, flip: true, hand: fist(skin) },
      ],
    })
  }),

  // One pot for everybody. It stays on the stove, out of reach.
  'home/intro-skill-9.jpg': square(() => {
    // Needed by the face, the resting hand and the fist with the spoon.
    const skin = c.skins.cocoa
    // Drawn from its own upper left corner, unlike things placed by their middle. The hob spans x
    // 20 to 74, so its centre is at 47; with the stove at 258 that makes 305, the x of pot and
    // steam. Move the stove and those two have to follow. Its right edge at 258 + 110 = 368 runs
    // out of the frame.
    const stove =
      fill('M0 0H110V40H0Z', c.slate.base) +
      fill('M-4 0H110V7H-4Z', c.slate.light) +
      fill(box(20, -3, 54, 4, 2), c.navy.base)
    // The spoon carries yam, one of the colours on the plate, so that the bite seems to come from
    // this meal.
    const person = {
      shirt: c.banana,
      chair: c.sea,
      face: babyFace({ skin, hair: c.hairs.black, style: 'bunches', mouth: 'teeth', look: [1, 1] }),
      table: table(
        [onPlate(c.sea, [serving.pieces(c.yam, c.leaf, c.carrot), 0, -2, 1.1]), 0, 136],
        [cup(c.gold), 128, 126, 0.8],
      ),
      reaches: [
        { elbow: [-88, 106], at: [-96, 118], hand: resting(skin) },
        { elbow: [96, 116], at: [58, 58], turn: -58, flip: true, hand: fist(skin, loaded(c.gold, c.yam)) },
      ],
    }
    // Steam goes before the pot so that the pot hides its lower end. All three are painted before
    // the baby, whose table begins at 130 + 96 × 0.9 = 216.4 and covers the foot of the stove,
    // which reaches down to 192 + 40 = 232.
    return lunch(
      walls.iron,
      c.rust,
      person,
      [stove, 258, 192],
      [steam(c.white.base), 305, 118, 0.74],
      [pot(), 305, 164, 0.64],
    )
  }),

  // Soup.
  'home/intro-skill-10.jpg': square(() => {
    // Set once for face and hands.
    const skin = c.skins.porcelain
    // The spoon and the bowl both get avocado; change the soup in both places. The wall is the one
    // from the skill with two spoons, so the two read as a pair. With no things listed after the
    // baby, the lamp is all that hangs behind it.
    return lunch(walls.scoop, c.tomato, {
      shirt: c.leaf,
      chair: c.gold,
      face: babyFace({ skin, hair: c.hairs.blond, style: 'bob', mouth: 'oh', look: [-1, 2] }),
      table: table([bowl(c.tomato, c.avocado), 0, 130, 1.05], [serving.toast(c.kernel), -128, 136, 0.64]),
      reaches: [
        { elbow: [-112, 116], at: [-58, 58], turn: 58, hand: fist(skin, loaded(c.slate, c.avocado)) },
        { elbow: [96, 106], at: [58, 118], flip: true, hand: resting(skin) },
      ],
    })
  }),

  // The first fork.
  'home/intro-skill-11.jpg': square(() => {
    // Face, resting hand and fist take their tone from here.
    const skin = c.skins.chestnut
    // The fork is placed from the fist's origin, 14 up, and so tilts with the hand's turn of -14.
    // The carrot on it repeats one of the three colours on the plate. The wall colour is that of
    // the first skill with small pieces.
    return lunch(walls.littleBites, c.gold, {
      shirt: c.tomato,
      chair: c.sea,
      face: babyFace({ skin, hair: c.hairs.black, style: 'curly', mouth: 'teeth', eye: 'happy' }),
      table: table(
        [onPlate(c.gold, [serving.pieces(c.leaf, c.tomato, c.carrot), 0, -2, 1.2]), 0, 136],
        [cup(c.leaf), 130, 126, 0.8],
      ),
      reaches: [
        { elbow: [-88, 106], at: [-96, 118], hand: resting(skin) },
        {
          elbow: [108, 112],
          at: [86, 48],
          turn: -14,
          flip: true,
          hand: fist(skin, place(serving.fork(c.carrot), 0, -14)),
        },
      ],
    })
  }),

  // Sour, earthy, a little bitter.
  'home/intro-skill-12.jpg': square(() => {
    // Keeps the puckered face and the hands in one tone.
    const skin = c.skins.honey
    // An orange takes the place where the other lunches have a cup. The wedge in the fist is
    // carrot coloured like some of the pieces on the plate, and is shifted up by 22 so that it
    // sticks out above the fingers.
    return lunch(walls.flavors, c.beet, {
      shirt: c.beet,
      chair: c.leaf,
      face: babyFace({ skin, hair: c.hairs.brown, style: 'short', mouth: 'sour', eye: 'squeezed' }),
      table: table(
        [onPlate(c.sea, [serving.pieces(c.beet, c.carrot), 0, -2, 1.2]), 0, 136],
        [food.orange(), 134, 126, 0.62],
      ),
      reaches: [
        {
          elbow: [-106, 112],
          at: [-74, 54],
          turn: 24,
          hand: fist(skin, place(serving.wedge(c.carrot), 0, -22, { scale: 0.86 })),
        },
        { elbow: [88, 106], at: [92, 116], flip: true, hand: resting(skin) },
      ],
    })
  }),

  // One table, one meal.
  'home/intro-skill-13.jpg': square(() => {
    // One tone for each person, from left to right. Each is used again for that person's hands, so
    // face and hands cannot drift apart.
    const [mother, child, father] = [c.skins.chestnut, c.skins.amber, c.skins.honey]
    // `grownUpAtTable` gives back body and arm separately, because the table has to be painted
    // between them. The mother's reaching arm is on the outer side, at negative x, which keeps it
    // clear of the child in the middle.
    const [left, leftArm] = grownUpAtTable({
      skin: mother,
      shirt: c.leaf,
      face: adultFace({ skin: mother, hair: c.hairs.black, style: 'curly', eye: 'happy' }),
      reaches: [
        {
          elbow: [-74, 136],
          at: [-46, 88],
          turn: 14,
          hand: fist(mother, place(serving.fork(c.carrot), 0, -12, { scale: 0.86 })),
        },
      ],
    })
    // The father mirrors her: his arm is at positive x, the turn is negative and the hand is
    // flipped. The numbers are not exact mirror images, so adjust each parent separately.
    const [right, rightArm] = grownUpAtTable({
      skin: father,
      shirt: c.sea,
      face: adultFace({ skin: father, hair: c.hairs.brown, style: 'short', beard: true }),
      reaches: [
        {
          elbow: [78, 128],
          at: [40, 92],
          turn: -20,
          flip: true,
          hand: fist(father, place(serving.fork(c.leaf), 0, -12, { scale: 0.86 })),
        },
      ],
    })
    // Kept in one place because body and arm are painted in separate calls. With different values
    // the arm would come loose from its shoulder.
    const at = { left: [72, 126, { scale: 0.95 }], right: [280, 126, { scale: 0.95 }] }
    // Order carries this picture: bodies, then the child with the long table over their laps, then
    // the arms on top of the table. `baby` is not used here, since the child sits lower and
    // smaller, at 175, 162 and 0.72. The outer plates at -140 and 140 land at x 74.2 and 275.8, in
    // front of the parents at 72 and 280. Even at this scale the table starts at 175 - 260 × 0.72
    // = -12.2, so it still crosses the whole frame.
    return (
      room(walls.first, [lamp(c.rust, 6), 175, 0]) +
      place(left, ...at.left) +
      place(right, ...at.right) +
      place(
        babyAtTable({
          shirt: c.tomato,
          face: babyFace({ skin: child, hair: c.hairs.black, style: 'curly', mouth: 'teeth', eye: 'happy' }),
          table: table(
            [onPlate(c.white, [serving.pieces(c.yam, c.leaf, c.carrot), 0, -2, 1.2]), -140, 138],
            [onPlate(c.sea, [serving.pieces(c.yam, c.leaf, c.carrot), 0, -2, 1.2]), 0, 140],
            [onPlate(c.white, [serving.pieces(c.yam, c.leaf, c.carrot), 0, -2, 1.2]), 140, 138],
          ),
          reaches: [
            { elbow: [-88, 106], at: [-70, 114], hand: resting(child) },
            { elbow: [106, 112], at: [84, 50], turn: -16, flip: true, hand: fist(child, loaded(c.gold, c.carrot)) },
          ],
        }),
        175,
        162,
        { scale: 0.72 },
      ) +
      place(leftArm, ...at.left) +
      place(rightArm, ...at.right)
    )
  }),
}
