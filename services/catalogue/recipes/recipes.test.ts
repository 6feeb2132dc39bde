/*
 * Checks the recipe catalogue as plain data: allergens and ages against the foods used, series
 * against a single allergen, translations and references against each other, and icon names
 * against the icon set. Nearly every check gathers the entries that break a rule and compares that
 * list with an empty one, so a failure shows all offenders at once instead of stopping at the
 * first. Texts and drawings are collected once, while the module loads, by a walk through the
 * exported lists, and the last two tests share that result. The lookup maps come from the parent
 * module, the lists from this folder's index.
 */
import { icons } from '../../pictures/icons'
import { embeddedById, foodById, recipeById, recipeCategoryById, videoById } from '..'
import type { Food, Localized, PictureRecipe } from '../types'
import { recipeCategories, recipeEmbedded, recipes, series } from '.'

/**
 * Keys are allergen names as recipes declare them, values are the group names found in a food's
 * allergenFree. The two vocabularies differ, as in Wheat against gluten, so a new allergen needs
 * its entry here before a food can be found to contain it. Tree nuts are left out because their
 * allergen name depends on the food.
 */
const GROUPS: Record<string, string> = {
  Egg: 'egg',
  Dairy: 'dairy',
  Peanut: 'peanut',
  'Seafood - fish': 'fish',
  'Seafood - shellfish': 'shellfish',
  Wheat: 'gluten',
  Sesame: 'sesame',
  Soy: 'soy',
}
/**
 * Names that a recipe may declare although no food group can confirm them. They are dropped before
 * the comparison with the foods, and the match is exact, so a different spelling of one of them
 * would count as a real allergen.
 */
const WITHOUT_GROUP = ['None', 'Coconut', 'FPIES Trigger', 'FPIES']

/**
 * Brings the first hyphen to one space on either side and squeezes runs of spaces, so that
 * "Seafood-fish" and "Seafood  -  fish" both become "Seafood - fish". Letter case stays as it is
 * and still has to agree.
 */
const spelled = (allergen: string) => allergen.replace(/\s*-\s*/, ' - ').replace(/\s+/g, ' ')
/**
 * Filter and map build a new array, which lets callers sort the result without reordering the
 * allergens held by the shared recipe.
 */
const declared = (allergens: string[]) => allergens.filter((name) => !WITHOUT_GROUP.includes(name)).map(spelled)

/** The allergens that the app itself finds in a food, from the groups that the food is free of. */
const allergensOf = ({ allergenFree = [], title }: Food): string[] => {
  // An absent or empty list means that nothing is known to report, so the food adds no allergens.
  // Without this exit an empty set would make the food look as if it contained every group.
  if (allergenFree.length === 0) return []
  const free = new Set<string>(allergenFree)
  // Each nut is its own allergen, named after the food's English title: a food titled "Almond"
  // that is not free of "nut" gives "Tree nut - almond". A recipe must therefore declare the nut
  // in lower case.
  const nut = free.has('nut') ? [] : [spelled(`Tree nut - ${title.en.toLowerCase()}`)]
  // Whatever the food is not free of counts as contained. A food whose list holds every group but
  // dairy gives just "Dairy". The empty fallback only serves the index type, because each name
  // comes from the keys of GROUPS.
  return [...Object.keys(GROUPS).filter((name) => !free.has(GROUPS[name] ?? '')), ...nut]
}

/**
 * Reads the leading number and turns years into months, so "18 months +" gives 18 and "4 years +"
 * gives 48. The text has to begin with its number, because parseInt reads from the start and stops
 * at the first character that is not a digit.
 */
const months = (age: string) => Number.parseInt(age, 10) * (age.includes('year') ? 12 : 1)
/**
 * Keeps each occurrence after the first, so a, b, a, a gives a, a, and a list without duplicates
 * gives an empty one.
 */
const repeated = (values: string[]) => values.filter((value, index) => values.indexOf(value) !== index)

// A recipe passes when its declared allergens equal those derived from its foods, neither more nor
// fewer, and when no food asks for an older child than the recipe does.
it('tells the allergens and the age that the foods of each recipe ask for', () => {
  const wrong = recipes.flatMap(({ id, foods, allergens, age }) => {
    // Ids without a food vanish here instead of throwing. The comparison of lengths further down
    // turns such a gap into a failure.
    const known = foods.flatMap((food) => foodById.get(food) ?? [])
    // Several foods may share an allergen, so the set removes duplicates. The declared side is not
    // reduced in the same way, which makes an allergen declared twice a mismatch. Both lists are
    // sorted because they are compared as joined text.
    const contained = [...new Set(known.flatMap(allergensOf))].sort()
    const told = declared(allergens).sort()
    // A food for 12 months in a recipe for 9 months is listed, while equal ages pass.
    const tooYoung = known.filter((food) => months(food.eaterExperience) > months(age)).map((food) => food.id)
    // "None" must be present exactly when no checked allergen is declared and Coconut is not
    // declared either. A recipe with only Coconut must leave "None" out, whereas one with only
    // FPIES must still carry it, since FPIES is filtered out and has no exception here.
    const saysNone = allergens.includes('None') === (told.length === 0 && !allergens.includes('Coconut'))
    const agrees = contained.join() === told.join() && saysNone
    // The failing entry carries both allergen lists and the ids of the foods that come too early,
    // so the test output shows which of the conditions was broken.
    return known.length === foods.length && agrees && tooYoung.length === 0 ? [] : [{ id, contained, told, tooYoung }]
  })
  expect(wrong).toEqual([])
})

// Every meal of a series must declare the allergen of that series and no other that is checked.
it('introduces one allergen at a time', () => {
  const mixed = series.flatMap(({ id, allergen, foodId, recipes: meals }) =>
    meals
      .filter((meal) => {
        // A meal id that matches no recipe yields an empty list, which then differs from the
        // allergen named by the series and is reported.
        const allergens = declared(recipeById.get(meal)?.allergens ?? [])
        // Joining makes one comparison cover both the name and the count: Egg alone gives "Egg",
        // while Egg with Dairy gives "Egg,Dairy" and fails. The series name must use the spacing
        // that spelled produces. A series whose food does not exist has all its meals reported.
        return !foodById.has(foodId) || allergens.join() !== allergen
      })
      .map((meal) => `${id} ${meal}`),
  )
  expect(mixed).toEqual([])
})

type Found = { texts: Localized[]; drawings: PictureRecipe[] }

/**
 * Walks nested arrays and objects depth first and adds to one accumulator that is handed down
 * through the recursion. The default is created anew for each outer call, so separate walks do not
 * mix. The data must not contain cycles, because visited objects are not remembered.
 */
const collect = (value: unknown, found: Found = { texts: [], drawings: [] }): Found => {
  // The null check is needed because typeof null is also "object", and the "in" operator below
  // would throw on it.
  if (typeof value !== 'object' || value === null) return found
  // Objects are recognised by their keys: "en" marks a text and "icons" a drawing. Both end the
  // descent, so nothing nested inside them is collected, and an object with both keys counts as a
  // text.
  if ('en' in value) found.texts.push(value as Localized)
  else if ('icons' in value) found.drawings.push(value as PictureRecipe)
  else for (const part of Object.values(value)) collect(part, found)
  return found
}
const { texts, drawings } = collect([recipes, recipeCategories, series, recipeEmbedded])

/** One recipe shows what happens when a picture has been withdrawn. */
const WITHDRAWN = 'image-withdrawn'

// Both languages must be filled or both empty, and they must refer to the same ids in the same
// order. Categories must exist, and ids must be unique.
it('says everything in Spanish too, and leads every reference to something that exists', () => {
  // Finds ids after double braces and in links to foods. Triple braces work too: in
  // {{{image-oat-fingers-tray}}} the match starts after the third brace, where the two characters
  // before it are still braces. match gives null when nothing is found, hence the empty list.
  const references = (text: string) => text.match(/(?<=\{\{)[\w-]+|(?<=morsella:\/\/foods\/)[\w-]+/g) ?? []
  const exists = [embeddedById, videoById, foodById]

  // Negating both texts compares only whether they are empty, so a text missing in one language
  // fails while one that is empty in both passes.
  expect(texts.filter(({ en, es }) => !en !== !es || references(en).join() !== references(es).join())).toEqual([])
  // Reading the English side is enough, since the check above has already required the Spanish
  // references to be identical. An id may belong to any of the three maps.
  const broken = texts.flatMap(({ en }) => references(en)).filter((id) => !exists.some((entries) => entries.has(id)))
  // The list must hold this id exactly once. A second text that refers to it fails the test, and
  // so does removing the only one.
  expect(broken).toEqual([WITHDRAWN])
  expect(recipes.flatMap(({ categories }) => categories).filter((id) => !recipeCategoryById.has(id))).toEqual([])
  // The four kinds are pooled, so a recipe may not share an id with a category, a series or an
  // embedded entry either.
  expect(repeated([...recipes, ...recipeCategories, ...series, ...recipeEmbedded].map(({ id }) => id))).toEqual([])
})

// The icon lookup is loaded asynchronously and must be awaited before any name can be tested.
it('draws pictures from icons that exist, and no two recipes alike', async () => {
  const icon = await icons()
  expect(drawings.flatMap((drawing) => drawing.icons).filter((name) => !icon(name))).toEqual([])
  // Drawings are compared by their icon names in order, so the same icons in another order count
  // as different. Recipes without a drawing are skipped and cannot clash with each other.
  expect(repeated(recipes.flatMap(({ picture }) => picture?.drawing?.icons.join() ?? []))).toEqual([])
})
