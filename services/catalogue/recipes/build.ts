/*
 * Turns a recipe in its short written form into the full Recipe record of the catalogue. The foods
 * named in the ingredient lines drive most of it: they are looked up in the food facts to derive
 * allergens, diets, shopping list and links, so none of these is typed by hand. Building takes two
 * calls, first with slug and content, then with the position in the catalogue, which is known only
 * once the recipes stand in one list. Whatever the recipe puts in "rest" is applied last and wins
 * over the derived values.
 */
import { type FoodName, facts, type Pair } from '../foods/facts'
import { underBadges } from '../pictures'
import type { Ingredient, Localized, Picture, Recipe } from '../types'
import { amountOf, measure, type Unit, unitName } from './units'

/**
 * Relies on the order English, Spanish; both sides are plain strings, so a swapped pair compiles
 * and shows up in the wrong language.
 */
const both = ([en, es]: Pair): Localized => ({ en, es })

type Meal = 'breakfast' | 'lunch' | 'dinner' | 'side' | 'snack' | 'daycare' | 'dessert'

/** Food, amount, unit and how the recipe words it in both languages; the part in brackets leads to the food's page. */
export type Line = readonly [food: FoodName, amount: number, unit: Unit, en: string, es: string]

/** A recipe as it is written down; lists of pairs are steps or paragraphs. */
type Written = {
  title: Pair
  age: Recipe['age']
  /**
   * One string for both languages, unlike the pairs around it.
   */
  time: string
  yields: Pair
  level?: Recipe['skillLevel']
  /**
   * Order matters: the first meal becomes the recipe's main one, and the full list serves the
   * filters. The tuple type demands at least one, so meals[0] exists.
   */
  meals: readonly [Meal, ...Meal[]]
  /** Without "category-". */
  categories: string[]
  /**
   * Icon names with exactly one space between them: "quinoa red-apple" splits into two names, and
   * a double space would add an empty one.
   */
  icons: string
  layout?: NonNullable<Picture['drawing']>['layout']
  /**
   * Each line keeps its place in the text and the shopping list, even when a food occurs twice;
   * only the derived lists merge duplicates.
   */
  ingredients: readonly Line[]
  /**
   * Written without numbers, which are added when the directions are put together.
   */
  steps: readonly Pair[]
  story?: Pair
  modifications?: readonly Pair[]
  ideas?: readonly Pair[]
  /**
   * Shown as the allergen disclaimer; it has no influence on the derived allergens.
   */
  warning?: Pair
  /** What the foods do not tell, or what an editor wrote in another way. */
  rest?: Partial<Recipe>
}

/**
 * Labels for the groups a food can contain. A group without an entry here is labeled as a tree
 * nut, so a new group that is not a nut needs its own line.
 */
const ALLERGENS: Record<string, string> = {
  egg: 'Egg',
  dairy: 'Dairy',
  peanut: 'Peanut',
  fish: 'Seafood - fish',
  gluten: 'Wheat',
  sesame: 'Sesame',
  soy: 'Soy',
  shellfish: 'Seafood - shellfish',
}

/**
 * Coconut is answered by name, before its facts are read. For other foods each group gives one
 * label, and a food without "contains" gives an empty list.
 */
const allergensOf = (name: FoodName): string[] => {
  if (name === 'coconut' || name === 'coconut-oil') return ['Coconut']
  // Names the food itself, so that each nut gets a label of its own instead of one for the whole
  // group.
  const nut = `Tree nut - ${name.replace('-', ' ')}`
  return (facts[name].contains ?? []).map((group) => ALLERGENS[group] ?? nut)
}

/** Grains that set off most reactions of the FPIES kind. */
const FPIES_TRIGGERS: FoodName[] = ['rice', 'oat']

/**
 * The order of the two checks counts: "None" is decided before the FPIES label goes in. Rice with
 * otherwise allergen-free foods therefore gives "None" and "FPIES Trigger" together. The set keeps
 * a label once when several foods share it.
 */
const recipeAllergens = (names: FoodName[]): string[] => {
  const found = new Set(names.flatMap(allergensOf))
  if (found.size === 0) found.add('None')
  if (names.some((name) => FPIES_TRIGGERS.includes(name))) found.add('FPIES Trigger')
  return [...found]
}

/**
 * A diet holds only if no ingredient breaks it, so one food is enough to remove a tag. The tags
 * come out in the fixed order of the list below, whatever the order of the ingredients.
 */
const recipeDietary = (names: FoodName[]): string[] => {
  const types = new Set(names.map((name) => facts[name].type))
  const contains = new Set(names.flatMap((name) => facts[name].contains ?? []))
  const vegetarian = !types.has('meat') && !types.has('seafood')
  // Honey is checked by name, as it is neither egg nor dairy. Building on "vegetarian" means that
  // a vegan recipe carries both tags.
  const vegan = vegetarian && !contains.has('egg') && !contains.has('dairy') && !names.includes('honey')
  // A failed condition leaves false in the list, which the filter takes out.
  return [
    !contains.has('gluten') && 'gluten-free',
    !types.has('grain') && 'grain-free',
    vegan && 'vegan',
    vegetarian && 'vegetarian',
  ].filter((diet) => diet !== false)
}

/**
 * Takes the title from the food's facts, not from the wording of the line: "ripe [pears], peeled
 * and diced" is listed under the plain name of the food.
 */
const shoppingLine = ([name, amount, unit]: Line): Ingredient => ({
  title: both(facts[name].title),
  foodId: `food-${name}`,
  amount,
  unit: unitName(unit),
  lineUnit: amountOf(amount, unit),
})

/**
 * Puts the measure in front of the wording and makes the bracketed part a Markdown link to the
 * food. Only the first pair of brackets in each language is replaced, and text without brackets
 * stays unlinked. No space is added here, so any gap after the measure has to come from measure().
 */
const ingredientText = ([name, amount, unit, en, es]: Line): Pair => {
  const measured = measure(amount, unit)
  const linked = (text: string) => text.replace(/\[(.+?)\]/, `[$1](morsella://foods/food-${name})`)
  return [measured.en + linked(en), measured.es + linked(es)]
}

/**
 * Joins one line per pair, with positions counted from 1: two steps become "1. …" and "2. …". Both
 * languages come from the same pairs, so their numbering agrees.
 */
const list = (pairs: readonly Pair[], mark: (position: number) => string): Localized => {
  const join = (side: 0 | 1) => pairs.map((pair, index) => mark(index + 1) + pair[side]).join('\n')
  return { en: join(0), es: join(1) }
}

const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)

/**
 * The empty line between the parts is what makes Markdown treat them as separate paragraphs.
 */
const paragraphs = (pairs: readonly Pair[]): Localized => ({
  en: pairs.map(([en]) => en).join('\n\n'),
  es: pairs.map(([, es]) => es).join('\n\n'),
})

/**
 * Nine different colors, taken in turn: positions 0 and 9 share one, while neighbors differ, also
 * where the row starts again.
 */
const GROUNDS = ['#FBE7D3', '#DDEFE0', '#E3ECFA', '#FFF0C9', '#F3DDE4', '#D9EEF0', '#E8E1F5', '#E6F0CC', '#FADDD7']

/** The position in the catalogue gives the order, the age and the ground of the picture, unlike its neighbors'. */
export const recipe =
  (slug: string, written: Written) =>
  (position: number): Recipe => {
    // Each food once, in order of first mention; allergens, diets and food links are built from
    // this list.
    const names = [...new Set(written.ingredients.map(([name]) => name))]
    const picture = underBadges('meal', {
      id: `image-recipe-${slug}`,
      path: `/recipes/${slug}.png`,
      title: both(written.title),
      drawing: {
        icons: written.icons.split(' '),
        ground: GROUNDS[position % GROUNDS.length] ?? '',
        layout: written.layout ?? 'plate',
      },
    })
    // For createdDaysAgo, positions 0 to 3 give 2, 199, 396 and 53 days; 197 and 540 share no
    // factor, so the values repeat only after 540 recipes. The optional texts stay undefined when
    // not written. "rest" must remain the last entry: it replaces whole fields, so an allergen
    // list given there is not merged with the derived one.
    return {
      id: `recipe-${slug}`,
      title: both(written.title),
      slug,
      order: position + 1,
      // Spread over a year and a half, so that "newest first" is an order of its own.
      createdDaysAgo: 2 + ((position * 197) % 540),
      categories: written.categories.map((category) => `category-${category}`),
      allergens: recipeAllergens(names),
      dietary: recipeDietary(names),
      picture,
      pictureHq: written.categories.includes('our-favorites')
        ? { ...picture, id: `${picture.id}-hq`, path: `/recipes/${slug}-hq.png` }
        : undefined,
      yield: both(written.yields),
      cookTime: written.time,
      age: written.age,
      skillLevel: written.level ?? 'Easy',
      meal: capitalised(written.meals[0]),
      mealFilters: [...written.meals],
      story: written.story && both(written.story),
      ingredients: written.ingredients.map(shoppingLine),
      ingredientsText: list(written.ingredients.map(ingredientText), () => '- '),
      allergenDisclaimer: written.warning && both(written.warning),
      modifications: written.modifications && paragraphs(written.modifications),
      directions: list(written.steps, (position) => `${position}. `),
      mealIdeas: written.ideas && paragraphs(written.ideas),
      foods: names.map((name) => `food-${name}`),
      ...written.rest,
    }
  }
