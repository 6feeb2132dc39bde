/*
 * Describes pictures as records of size and `draw`, keyed by output path. `answer` receives
 * finished markup, made when the module loads, and its `draw` only arranges it; `eczema` builds
 * its arms on each draw.
 */
import * as food from '../elements/foods.mjs'
import { bottle } from '../elements/nursery.mjs'
import * as c from '../elements/palette.mjs'
import { bananaInPeel, stick } from '../elements/servings.mjs'
import { arrange } from '../elements/shapes.mjs'
import { babyArm, mildEczema, severeEczema } from '../elements/skin.mjs'
import { bowl, spoon } from '../elements/things.mjs'

/** Beside an answer, on its card's own colour. */
const answer = (...things) => ({
  width: 128,
  height: 93,
  draw: () => arrange(...things),
})

/**
 * Later things lie on top: the bowl covers part of the spoon.
 */
export const startedSolids = {
  'onboarding-v3/solids-not-yet.png': answer([bottle(), 64, 48, 0.84, 12]),
  'onboarding-v3/solids-purees.png': answer(
    [spoon(c.gold, c.avocado), 98, 36, 0.62, 28],
    [bowl(c.sea, c.avocado), 56, 54, 0.8],
  ),
  'onboarding-v3/solids-finger-foods.png': answer(
    [bananaInPeel(), 30, 47, 1, -10],
    [food.broccoli(), 66, 47, 0.66],
    [stick(c.carrot), 100, 47, 1, 12],
  ),
  'onboarding-v3/solids-allergens.png': answer([food.egg(), 44, 46, 0.7], [food.peanut(), 88, 48, 0.66]),
}

/**
 * Keys are file names and differ from the drawings' names in places: `salmon` shows `food.fish`.
 * The functions are called below.
 */
const allergens = {
  egg: food.egg,
  yogurt: food.yogurt,
  salmon: food.fish,
  peanuts: food.peanut,
  sesame: food.sesame,
  soy: food.soy,
  almond: food.almond,
  cashew: food.cashew,
  pecans: food.pecan,
  hazelnut: food.hazelnut,
  walnut: food.walnut,
  wheat: food.wheat,
}

export const knownAllergies = Object.fromEntries(
  Object.entries(allergens).map(([name, draw]) => [
    `onboarding-v3/allergens/${name}.png`,
    answer([draw(), 64, 46.5, 0.8]),
  ]),
)

/** On light and on dark skin, where it looks different. */
const eczema = (rash) => ({
  width: 120,
  height: 120,
  // `light` and `dark` must be keys of the rash's colour table; another word would throw when the
  // rash destructures it.
  draw: () =>
    arrange(
      [babyArm(c.skins.porcelain, c.sea, rash('light')), 56, 35, 1, -4],
      [babyArm(c.skins.chestnut, c.gold, rash('dark')), 56, 88, 1, -4],
    ),
})

export const skin = {
  'onboarding-v3/mild-eczema.png': eczema(mildEczema),
  'onboarding-v3/severe-eczema.png': eczema(severeEczema),
}
