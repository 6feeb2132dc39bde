/** @jest-environment node */
import { graphql } from 'graphql'
import { catalogue } from '../catalogue'
import type { View } from '../view'
import { entry } from './entries'
import { foodPage } from './foodPage'
import { queries } from './queries'
import { schema } from './schema'

/**
 * The fixed time keeps publication dates the same from run to run.
 */
const view: View = { language: 'en', host: 'localhost:1', now: new Date('2026-05-05T10:00:00Z') }

const ask = async (source: string, variableValues?: Record<string, unknown>) => {
  // Text fields look up embedded entries through the context value, so entry has to be passed in
  // here.
  const result = await graphql({ schema, source, rootValue: queries(view), contextValue: { entry }, variableValues })
  // The round trip through JSON leaves plain objects, turns errors into what a client would
  // receive and drops undefined keys, so toEqual can compare whole answers.
  return JSON.parse(JSON.stringify(result))
}

test('nested entries follow the locale of the document, and an unknown locale is an error', async () => {
  // Only pageFood gets the locale; the food type's name has to inherit it.
  const source = `query ($locale: String) {
    pageFood(id: "food-banana", locale: $locale) { title foodTypeCollection { items { name } } }
  }`
  const page = (title: string, name: string) => ({
    data: { pageFood: { title, foodTypeCollection: { items: [{ name }] } } },
  })
  expect(await ask(source, { locale: 'es' })).toEqual(page('Plátano', 'Fruta'))
  // Without a locale the language of the view holds, here English.
  expect(await ask(source)).toEqual(page('Banana', 'Fruit'))
  expect((await ask(source, { locale: 'fr' })).errors[0].message).toContain('fr')
  expect(await ask('{ pageFood(id: "none") { title } }')).toEqual({ data: { pageFood: null } })
})

test('collections are ordered by publication, count before they are cut, and take one id for a list', async () => {
  // Ids in catalogue order; the test needs at least three footnotes there.
  const notes = catalogue.embedded.filter(({ type }) => type === 'Footnote').map(({ id }) => id)
  const source = `query ($ids: [String!]!, $skip: Int) {
    footnoteCollection(where: { sys: { id_in: $ids } }, skip: $skip, limit: 2) { total items { sys { id } } }
  }`
  // Puts the total in front of the ids, so one list shows both the count and the cut.
  const found = async (ids: unknown, skip = 0) => {
    const { total, items } = (await ask(source, { ids, skip })).data.footnoteCollection
    return [total, ...items.map(({ sys }: { sys: { id: string } }) => sys.id)]
  }
  // The total is 3 although the limit is 2: the unknown id is not counted, and counting comes
  // before cutting.
  expect(await found([notes[0], notes[1], notes[2], 'none'])).toEqual([3, notes[2], notes[1]])
  // The ids are asked for in another order, yet skipping two still leaves the first note, so the
  // order comes from publication and not from the request.
  expect(await found([notes[2], notes[0], notes[1]], 2)).toEqual([3, notes[0]])
  // GraphQL accepts a single value where a variable is a list and wraps it.
  expect(await found(notes[1])).toEqual([1, notes[1]])
  expect(await found([])).toEqual([0])
  expect((await ask('{ foodTypeCollection(limit: 1001) { total } }')).errors[0].message).toContain('1000')
})

test('every text can be read in both languages, with what it embeds', async () => {
  const text = '{ json links { entries { inline { __typename sys { id } } block { __typename sys { id } } } } }'
  for (const locale of ['en-US', 'es']) {
    // foodPage throws on the first GraphQL error, so a text that cannot be read fails the test
    // here.
    for (const food of catalogue.foods) {
      expect(await foodPage(food.id, { ...view, language: locale === 'es' ? 'es' : 'en' })).toMatchObject({
        slug: food.slug,
      })
    }
    const pages = [
      ...catalogue.recipes.map(
        ({ id }) => `pageRecipe(id: "${id}", locale: "${locale}") { story ${text} directions ${text} }`,
      ),
      ...catalogue.articles.map(({ id }) => `pageArticle(id: "${id}", locale: "${locale}") { content ${text} }`),
      ...catalogue.topics.map(({ id }) => `topicComponent(id: "${id}", locale: "${locale}") { content ${text} }`),
    ]
    // Each page gets an alias such as page0, because GraphQL refuses the same field twice with
    // different arguments under one name.
    const { errors, data } = await ask(`{ ${pages.map((page, index) => `page${index}: ${page}`).join('\n')} }`)
    expect(errors).toBeUndefined()
    // An unknown id would give null without an error, so this is checked separately.
    expect(Object.values(data)).not.toContain(null)
  }
})
