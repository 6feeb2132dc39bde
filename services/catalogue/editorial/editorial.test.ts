/*
 * Guards the hand-written content against mistakes that the types can't catch. When the module
 * loads, one walk over everything the folder exports gathers the texts, the drawings and the ids
 * it names, and the first two tests compare these with the whole catalogue and the icon set. The
 * others apply rules to skills and article titles. Most tests build a list of offenders and expect
 * it to be empty, so a failure prints the culprits.
 */
import { icons } from '../../pictures/icons'
import { titleMatch } from '../../search/match'
import { catalogue, foodById, recipeById } from '..'
import { allergensOfRecipe } from '../allergens'
import type { Localized, PictureRecipe } from '../types'
import * as editorial from '.'

const texts: Localized[] = []
const drawings: PictureRecipe[] = []
const named = new Set<string>()

const collect = (value: unknown, key = ''): void => {
  // A string under 'id' defines an entry instead of pointing to one. 'type' is skipped because
  // 'AppGuidesTypeFoodList' and 'PlatformSpecificEntry' have 21 word characters and would pass for
  // ids of 20 to 22.
  if (typeof value === 'string' && ID.test(value) && !['id', 'type'].includes(key)) named.add(value)
  if (typeof value !== 'object' || value === null) return
  // The walk stops at a text or a drawing, so ids inside a text are found by references() instead.
  if ('en' in value) texts.push(value as Localized)
  else if ('icons' in value) drawings.push(value as PictureRecipe)
  else for (const [name, part] of Object.entries(value)) collect(part, name)
}
const ID = /^(article|category|chapter|food|guide|image|library|quote|recipe|serie|topic|video)-[\w-]+$|^\w{20,22}$/
const EMBEDDED = /(?<=\{\{)[\w-]+(?=\}\})/g
const LINKED = /morsella:\/\/(?:foods|meals|articles|skill|guides\/\w+)\/([\w-]+)/g

// Has to come after ID, which collect reads: an earlier call would throw.
collect(editorial)
/**
 * '{{{video-first-meal}}}' gives 'video-first-meal' as the whole match, as EMBEDDED has no group;
 * a link gives its captured id.
 */
const references = (text: string) =>
  [...text.matchAll(EMBEDDED), ...text.matchAll(LINKED)].map(([whole, linked]) => linked ?? whole)

const { foods, recipes, recipeCategories, series, articles, guides, topics, skills, library, embedded } = catalogue
const entries = [foods, recipes, recipeCategories, series, articles, guides, topics, skills, library, embedded].flat()
const exists = (id: string) => entries.some((entry) => entry.id === id)

/** Two that the app must cope with: an entry and an article taken off the store. */
const GONE = ['article-withdrawn', 'entry-that-does-not-exist']

it('says the same in both languages and leads every reference to something that exists', () => {
  const unlike = texts.filter(({ en, es }) => !en || !es || references(en).join() !== references(es).join())
  expect(unlike).toEqual([])

  // English is enough here, since the check above has shown that the Spanish references are the
  // same.
  const all = [...named, ...texts.flatMap(({ en }) => references(en))]
  // Fails too when one of the two in GONE is no longer mentioned. GONE must stay sorted.
  expect([...new Set(all)].filter((id) => !exists(id)).sort()).toEqual(GONE)
})

it('draws pictures from icons that exist', async () => {
  const icon = await icons()
  expect(drawings.flatMap((drawing) => drawing.icons).filter((name) => !icon(name))).toEqual([])
})

it('names the baby at most once in a text of a skill, as the app fills in no second name', () => {
  const names = (text: string) => text.split('[[name]]').length - 1
  const wrong = editorial.skills.flatMap(({ shortDescription, texts }) =>
    [shortDescription, ...Object.values(texts)].filter(({ en, es }) => names(en) > 1 || names(es) !== names(en)),
  )
  expect(wrong).toEqual([])
})

it('recommends only foods that the app may choose unasked: free of allergens and of risk, as is a meal with them', () => {
  const harmless = recipes.filter((recipe) => allergensOfRecipe(recipe.id).length === 0)
  const wrong = editorial.skills.flatMap(({ id, recommendedFoods }) =>
    recommendedFoods
      .filter((foodId) => {
        const food = foodById.get(foodId)
        const hasMeal = harmless.some((recipe) => recipe.foods.includes(foodId))
        // An id that leads to no food is reported as well, because undefined is not 9.
        return !hasMeal || food?.highRisk || food?.allergenFree?.length !== 9
      })
      .map((foodId) => `${id} ${foodId}`),
  )
  expect(wrong).toEqual([])
})

it('begins with meals for six months that hold no allergen', () => {
  // Depends on the order of the skills: the first five count as the beginning.
  const meals = editorial.skills.slice(0, 5).flatMap((skill) => skill.recipes)
  const tooEarly = meals.filter((id) => {
    const recipe = recipeById.get(id)
    return recipe?.age !== '6 months +' || !recipe.allergens.includes('None')
  })
  expect(tooEarly).toEqual([])
})

it('has an article for each of the popular searches', () => {
  const searches = {
    en: ['Baby feeding schedules', "Baby won't touch food", 'Baby spitting food out'],
    es: ['Horarios de alimentación', 'El bebé no quiere comer', 'El bebé vomita'],
  }
  const missing = (['en', 'es'] as const).flatMap((language) =>
    searches[language].filter((search) => !editorial.articles.some(({ title }) => titleMatch(search)(title[language]))),
  )
  expect(missing).toEqual([])
})
