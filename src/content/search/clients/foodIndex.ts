import type { SearchResponse } from 'typesense/lib/Typesense/Documents'
import { fields, identity, list } from '@/core/rest/gaps'
import type { FoodDocument } from '@/model/records'
import { settings } from '@/platform'
import { openOnce, unreachable } from './openOnce'

export type FoodCollection = 'foods' | 'foods_es'

export type FoodSearchParams = {
  /** "*" finds every food. */
  q: string
  page?: number
  per_page?: number
  sort_by?: string
  filter_by?: string
}

export type FoodSearchAnswer = {
  hits: { document: FoodDocument }[]
  /** How many foods match, on all pages. */
  found: number
  /** Counted from 1; the index takes 0 as 1. */
  page: number
}

const open = openOnce(async () => {
  const { Client } = await import('typesense')
  return new Client({
    nodes: [{ url: settings.TYPESENSE_URL }],
    apiKey: settings.TYPESENSE_SEARCH_KEY,
    connectionTimeoutSeconds: 15,
    numRetries: 1,
    retryIntervalSeconds: 0.5,
    logLevel: 'silent',
  })
})

type Client = Awaited<ReturnType<typeof open>>

/** A refusal keeps its own words; everything else means that the index can't be reached. */
async function ask<Answer>(question: (client: Client) => Promise<Answer>): Promise<Answer> {
  const client = await open()
  try {
    return await question(client)
  } catch (error) {
    const status = (error as { httpStatus?: number }).httpStatus
    throw status && status < 500 ? error : unreachable(error)
  }
}

const readHits = list(fields({ document: fields({ id: identity }) }))

/** What is kept of an answer; marked words and statistics would only fill the store. */
const toAnswer = ({ hits, found, page }: SearchResponse<FoodDocument>): FoodSearchAnswer => ({
  hits: readHits(hits).map(({ document }) => ({ document })),
  found,
  page,
})

export const searchFoodIndex = async (
  collection: FoodCollection,
  params: FoodSearchParams,
): Promise<FoodSearchAnswer> =>
  toAnswer(
    await ask((client) =>
      client
        .collections<FoodDocument>(collection)
        .documents()
        .search({ query_by: 'title', ...params }),
    ),
  )

/** The same search by another call, which has no limit on the length of filters. */
export async function multiSearchFoodIndex(
  collection: FoodCollection,
  params: FoodSearchParams,
): Promise<FoodSearchAnswer> {
  const { results } = await ask((client) =>
    client.multiSearch.perform<[FoodDocument]>({ searches: [{ collection, query_by: 'title', ...params }] }),
  )
  const answer: SearchResponse<FoodDocument> & { error?: string } = results[0]
  // A refused search comes as one of the results of a request that went well.
  if (!answer.hits) throw new Error(answer.error ?? 'The food index refused the search')
  return toAnswer(answer)
}

export const getFoodDocument = (collection: FoodCollection, id: string): Promise<FoodDocument> =>
  ask((client) => client.collections<FoodDocument>(collection).documents(id).retrieve())
