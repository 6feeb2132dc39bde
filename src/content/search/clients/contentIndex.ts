import { fields, identity, list } from '@/core/rest/gaps'
import { settings } from '@/platform'
import { openOnce } from './openOnce'

type Parameters = { filters?: string; facetFilters?: (string | string[])[]; clickAnalytics?: boolean }

/** `queryID` comes when click analytics was asked for. */
export type IndexAnswer<Hit> = { hits: Hit[]; queryID?: string }

/** Answers are kept by the store, or not at all. */
const noCache = {
  get: <Value>(_key: unknown, ask: () => Promise<Value>) => ask(),
  set: async <Value>(_key: unknown, value: Value | Promise<Value>) => value,
  delete: async () => {},
  clear: async () => {},
}

const open = openOnce(async () => {
  const { liteClient } = await import('algoliasearch/lite')
  return liteClient(settings.ALGOLIA_APP_ID, settings.ALGOLIA_SEARCH_KEY, {
    ...(settings.ALGOLIA_HOST && { hosts: [{ url: settings.ALGOLIA_HOST, protocol: 'http', accept: 'readWrite' }] }),
    // The client's own two seconds are too few for a phone with a weak signal.
    timeouts: { connect: 15_000, read: 15_000, write: 15_000 },
    responsesCache: noCache,
  })
})

const readHits = list(fields({ id: identity }))

/** An index of the content search by its name. */
export const contentIndex = (indexName: string) => ({
  async search<Hit>(query: string, parameters: Parameters): Promise<IndexAnswer<Hit>> {
    const client = await open()
    const { results } = await client.searchForHits<Hit>({ requests: [{ indexName, query, ...parameters }] })
    const [{ hits, queryID } = { hits: [] }] = results
    return { hits: readHits(hits) as Hit[], queryID }
  },

  /** In the order of the ids, without the unknown ones. */
  async getObjects<Hit>(objectIDs: readonly string[]): Promise<Hit[]> {
    const client = await open()
    const requests = objectIDs.map((objectID) => ({ indexName, objectID }))
    const { results } = await client.customPost({ path: '1/indexes/*/objects', body: { requests } })
    return readHits(results) as Hit[]
  },
})
