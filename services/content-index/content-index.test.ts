/** @jest-environment node */
import fastify from 'fastify'
import type { Context } from '../context'
import { contentIndex } from '.'

/**
 * No port is opened: requests go in through app.inject, and afterAll closes the instance so that
 * Jest can end.
 */
const app = fastify()
// The cast lets a context through that holds nothing but a fixed clock, so code reached by these
// requests finds no other member on it.
app.register(contentIndex, { context: { now: () => new Date('2026-05-05T10:00:00Z') } as Context })
afterAll(() => app.close())

/**
 * The key in the query string satisfies the plugin's onRequest hook; without it each call would
 * end in a 403.
 */
const ask = async (path: string, body: object) => {
  const answer = await app.inject({
    method: 'POST',
    url: `/content-index/1/indexes/${path}?x-algolia-api-key=local`,
    body,
  })
  return { status: answer.statusCode, body: answer.json() }
}
const titles = ({ body }: { body: { hits: { title: string }[] } }) => body.hits.map(({ title }) => title)

test('each index has its order and its language', async () => {
  const rising = titles(await ask('recipes_title_asc/query', {}))
  // This collator also tells case and accents apart, which the index's own does not, so the two
  // orders agree for titles that differ by more than that.
  expect(rising).toEqual(rising.toSorted(new Intl.Collator('en', { numeric: true }).compare))
  expect(titles(await ask('recipes_title_desc/query', {}))).toEqual(rising.toReversed())

  const { body } = await ask('recipes_recent/query', {})
  const dates = body.hits.map(({ createdAt }: { createdAt: number }) => createdAt)
  expect(dates).toEqual(dates.toSorted((a: number, b: number) => b - a))

  expect(titles(await ask('recipes_es/query', { query: 'tiras huevo' }))).toEqual(['Tiras de huevo'])
  // The word camote stands nowhere in the expected title. searchIndex also hands the matcher the
  // other names of foods that a title contains, here those of batata.
  expect(titles(await ask('recipes_es/query', { query: 'pure de camote' }))).toContain('Puré de huevo y batata')
  expect((await ask('nothing/query', {})).status).toBe(404)
})

test('parameters come as fields or as one encoded text, and only click analytics names the query', async () => {
  const facetFilters = [['contentType:pageArticle']]
  // URLSearchParams carries text only, so the filters travel as JSON and clickAnalytics as the
  // word true; readParameters and the String comparison in search undo both.
  const params = new URLSearchParams({ facetFilters: JSON.stringify(facetFilters), clickAnalytics: 'true' }).toString()
  const { body } = await ask('*/queries', {
    requests: [
      { indexName: 'prod_generic_search', facetFilters },
      { indexName: 'prod_generic_search', params },
    ],
  })
  // Results keep the order of the requests, so the first belongs to the plain fields and the
  // second to the encoded text.
  const [plain, encoded] = body.results
  expect(plain.nbHits).toBeGreaterThan(0)
  expect(encoded.hits).toEqual(plain.hits)
  expect([plain.queryID, typeof encoded.queryID]).toEqual([undefined, 'string'])
})

test('records are answered in the order asked, with null for a missing one', async () => {
  // The unknown id stands in the middle, so dropping it instead of answering null would shift the
  // last record and fail the test.
  const requests = ['recipe-egg-strips', 'none', 'recipe-coconut-granola'].map((objectID) => ({
    indexName: 'recipes',
    objectID,
  }))
  const { body } = await ask('*/objects', { requests })
  expect(body.results.map((record: { id: string } | null) => record?.id ?? null)).toEqual([
    'recipe-egg-strips',
    null,
    'recipe-coconut-granola',
  ])
})
