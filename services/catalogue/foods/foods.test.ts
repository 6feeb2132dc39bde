/*
 * Checks the finished food catalogue as a whole instead of testing single functions. One walk
 * through the foods and their embedded entries gathers all texts and drawings when the module
 * loads, and the tests then search these for broken references, missing translations, unknown
 * icons and unsafe pictures. Most checks collect the offenders and compare them with an empty
 * list, so a failure shows what is wrong.
 */
import { icons } from '../../pictures/icons'
import { articleById, embeddedById, foodById, foodTypeById, recipeById, skillById, videoById } from '..'
import type { PictureRecipe } from '../types'
import { foodEmbedded, foods } from '.'

type Found = { texts: { en: string; es: string }[]; drawings: PictureRecipe[] }

const isText = (value: object): value is { en: string; es: string } => 'en' in value && typeof value.en === 'string'
const isDrawing = (value: object): value is PictureRecipe => 'icons' in value

/**
 * Goes down through arrays and objects and adds to one shared result. It stops at a text or a
 * drawing, and would never end on data that refers back to itself.
 */
const collect = (value: unknown, found: Found = { texts: [], drawings: [] }): Found => {
  if (typeof value !== 'object' || value === null) return found
  if (isText(value)) found.texts.push(value)
  else if (isDrawing(value)) found.drawings.push(value)
  else for (const part of Object.values(value)) collect(part, found)
  return found
}

const { texts, drawings } = collect([foods, foodEmbedded])
/**
 * Searches both languages and keeps only the captured groups, so a link to an article becomes
 * "articles/" and its id. The set drops repeats.
 */
const matches = (pattern: RegExp) =>
  new Set(texts.flatMap(({ en, es }) => [...`${en}\n${es}`.matchAll(pattern)].map(([, ...parts]) => parts.join('/'))))

/** One page shows what happens when a picture has been withdrawn. */
const WITHDRAWN = 'image-food-withdrawn'

it('leads every reference to something that exists', () => {
  const targets = { foods: foodById, meals: recipeById, articles: articleById, skill: skillById }
  const brokenLinks = [...matches(/morsella:\/\/(\w+)\/([\w-]+)/g)].filter((link) => {
    const [kind, id] = link.split('/') as [keyof typeof targets, string]
    // A link of an unknown kind has no map to look in and counts as broken too.
    return !targets[kind]?.has(id)
  })
  const unknownEntries = [...matches(/\{\{\{?([\w-]+)\}/g)].filter((id) => !embeddedById.has(id) && !videoById.has(id))
  const videos = foods.flatMap((food) => [
    ...(food.preparation?.videos ?? []),
    ...food.sections.flatMap((section) => section.videos ?? []),
  ])

  expect(brokenLinks).toEqual([])
  // Exactly this one must be unknown; were it to start existing, the test would fail as well.
  expect(unknownEntries).toEqual([WITHDRAWN])
  expect(videos.filter((id) => !videoById.has(id))).toEqual([])
  expect(foods.flatMap((food) => food.types).filter((id) => !foodTypeById.has(id))).toEqual([])
  // Two foods with the same id would share one place in the map and make it smaller than the list.
  expect(foodById.size).toBe(foods.length)
})

it('says everything in Spanish too, with the same references', () => {
  const entries = (text: string) => text.match(/\{\{[^}]+\}|morsella:\/\/[\w/-]+/g) ?? []
  // Only texts of five words or more must differ, as names like "Mango" or "Tofu" are the same in
  // both languages.
  const isSentence = (text: string) => text.split(' ').length > 4 && !text.includes('](http')
  const untranslated = texts.filter(({ en, es }) => !en.trim() || !es.trim() || (isSentence(en) && en === es))

  expect(untranslated).toEqual([])
  expect(texts.filter(({ en, es }) => entries(en).join() !== entries(es).join())).toEqual([])
})

it('draws pictures from icons that exist, and no two foods alike', async () => {
  const icon = await icons()
  expect(drawings.flatMap((drawing) => drawing.icons).filter((name) => !icon(name))).toEqual([])

  // The icons are compared in order, and foods without a picture are skipped.
  const cards = foods.flatMap(({ picture }) => (picture?.drawing ? [picture.drawing.icons.join()] : []))
  expect(cards.filter((card, index) => cards.indexOf(card) !== index)).toEqual([])
})

it('warns of nuts, and never draws under "How to serve" what could choke a baby', () => {
  const risky = foods.filter(
    ({ id, types }) => types.includes('type-nuts-and-seeds') || /grape|cherry|blueberry/.test(id),
  )
  const drawnWhole = risky.filter(({ picture, preparation }) => {
    const served = preparation?.picture?.drawing?.icons
    return !served || served.join() === picture?.drawing?.icons.join()
  })
  const nuts = risky.filter(({ allergenFree }) => !allergenFree?.includes('nut') || !allergenFree.includes('peanut'))
  const withoutWarning = nuts.filter(({ sections }) => !sections.some(({ kind }) => kind === 'warning'))
  expect([drawnWhole, withoutWarning]).toEqual([[], []])
  // Guards against a filter that finds nothing, which would let the warning check pass unnoticed.
  expect(nuts.length).toBeGreaterThan(7)
})
