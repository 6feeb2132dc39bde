import { icons } from '@iconify-json/noto/icons.json'
import { catalogue, embeddedById, foodById, recipeById, recipeCategoryById, videoById } from '..'
import type { Food, Localized, Recipe } from '../types'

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

/** The allergens that the app itself finds in a food, from the groups that the food is free of. */
const allergensOf = ({ allergenFree = [], title }: Food) => {
  const contained = Object.entries(GROUPS).filter(([, group]) => !allergenFree.some((free) => free === group))
  const nut = allergenFree.some((free) => free === 'nut') ? [] : [`Tree nut - ${title.en.toLowerCase()}`]
  return allergenFree.length === 0 ? [] : [...contained.map(([name]) => name), ...nut]
}
const spelled = (allergen: string) => allergen.replace(/\s*-\s*/, ' - ').replace(/\s+/g, ' ')
const WITHOUT_GROUP = ['None', 'Coconut', 'FPIES Trigger', 'FPIES']

const months = (age: string) => Number.parseInt(age, 10) * (age.includes('year') ? 12 : 1)

const textsOf = (recipe: Recipe): (Localized | undefined)[] => [
  recipe.title,
  recipe.yield,
  recipe.story,
  recipe.ingredientsText,
  recipe.allergenDisclaimer,
  recipe.modifications,
  recipe.directions,
  recipe.mealIdeas,
  recipe.picture?.title,
  ...recipe.ingredients.flatMap((line) => [line.title, line.unit, line.lineUnit]),
]

/** Editors sometimes withdraw an entry that a text still embeds. */
const WITHDRAWN = 'image-withdrawn'

test.each(catalogue.recipes.map((recipe) => [recipe.id, recipe] as const))('%s holds together', (_id, recipe) => {
  const foods = recipe.foods.map((id) => foodById.get(id))
  expect(foods).not.toContain(undefined)
  const known = foods.filter((food) => food !== undefined)

  const declared = recipe.allergens.filter((allergen) => !WITHOUT_GROUP.includes(allergen)).map(spelled)
  expect(declared.sort()).toEqual([...new Set(known.flatMap(allergensOf).map(spelled))].sort())
  expect(recipe.allergens.includes('None')).toBe(declared.length === 0 && !recipe.allergens.includes('Coconut'))
  for (const food of known) expect(months(food.eaterExperience)).toBeLessThanOrEqual(months(recipe.age))

  for (const category of recipe.categories) expect(recipeCategoryById.has(category)).toBe(true)

  for (const text of textsOf(recipe).filter((text) => text !== undefined)) {
    expect(Boolean(text.es)).toBe(Boolean(text.en))
    const targets = (language: 'en' | 'es') => [
      ...text[language].matchAll(/\{\{\{?([^{}]+)\}|morsella:\/\/\w+\/([^)]+)/g),
    ]
    expect(targets('es').map(([match]) => match)).toEqual(targets('en').map(([match]) => match))
    for (const [, entry, page] of targets('en')) {
      const found = entry ? embeddedById.has(entry) || videoById.has(entry) : foodById.has(page ?? '')
      expect([entry ?? page, found]).toEqual([entry ?? page, entry !== WITHDRAWN])
    }
  }
})

test('a meal that introduces an allergen holds no other', () => {
  for (const serie of catalogue.series) {
    expect(foodById.has(serie.foodId)).toBe(true)
    for (const id of serie.recipes) {
      const allergens = recipeById.get(id)?.allergens.filter((allergen) => !WITHOUT_GROUP.includes(allergen))
      expect([id, allergens?.map(spelled)]).toEqual([id, [serie.allergen]])
    }
  }
})

test('ids, pictures and icons are sound', () => {
  const { recipes, recipeCategories, series, embedded } = catalogue
  const ids = [...recipes, ...recipeCategories, ...series].map(({ id }) => id)
  expect(new Set(ids).size).toBe(ids.length)

  const drawings = [
    ...recipes.map(({ picture }) => picture?.drawing),
    ...recipeCategories.map(({ cover }) => cover?.drawing),
    ...embedded.map((entry) => (entry.type === 'Image' ? entry.drawing : undefined)),
  ].filter((drawing) => drawing !== undefined)
  expect(drawings.flatMap((drawing) => drawing.icons).filter((icon) => !(icon in icons))).toEqual([])

  const looks = recipes.flatMap(({ picture }) => (picture?.drawing ? [JSON.stringify(picture.drawing)] : []))
  expect(looks.filter((look, index) => looks.indexOf(look) !== index)).toEqual([])
})
