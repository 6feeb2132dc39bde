import {
  ApolloClient,
  CombinedGraphQLErrors,
  type ErrorLike,
  type FetchPolicy,
  HttpLink,
  InMemoryCache,
  type OperationVariables,
  type TypedDocumentNode,
  type WatchQueryFetchPolicy,
} from '@apollo/client'
import { readOnceOrMore } from '@/core/rest/freshness/sendReadsAgain'
import { settings } from '@/platform'

export * as documents from './documents'

/** What lists and texts of the store may hold; the cache tells their fields apart by these names. */
const possibleTypes = {
  Entry: [
    'Accordion',
    'AppGuidesTypeFoodList',
    'AppGuidesTypeTopics',
    'Footnote',
    'Image',
    'ImageRow',
    'PageArticle',
    'PageFood',
    'PageRecipe',
    'PlatformSpecificEntry',
    'RecipeCategory',
    'Video',
    'VideoRow',
  ],
}

const client = new ApolloClient({
  link: new HttpLink({
    uri: `${settings.CONTENTFUL_ORIGIN}/content/v1/spaces/${settings.CONTENTFUL_SPACE}/environments/${settings.CONTENTFUL_ENVIRONMENT}`,
    headers: { Authorization: `Bearer ${settings.CONTENTFUL_ACCESS_TOKEN}` },
    credentials: 'same-origin',
    fetch: (uri, options) =>
      readOnceOrMore(
        () => fetch(uri, options),
        ({ ok }) => !ok,
      ),
  }),
  cache: new InMemoryCache({ possibleTypes }),
  enhancedClientAwareness: { transport: false },
  devtools: { enabled: false },
})

export type Question<Answer, Variables> = { query: TypedDocumentNode<Answer, Variables>; variables: Variables }

/** Whether it tells anything beyond the kinds of its records. */
const holdsAnything = (data: unknown): boolean =>
  data !== null && typeof data === 'object'
    ? Object.entries(data).some(([name, part]) => name !== '__typename' && holdsAnything(part))
    : Boolean(data)

/** An answer may lack parts that the store could not read; what came is shown. One that lacks all of them is a failure. */
const failureOf = (data: unknown, error?: ErrorLike) =>
  CombinedGraphQLErrors.is(error) && holdsAnything(data) ? undefined : error

export async function ask<Answer, Variables extends OperationVariables>(
  question: Question<Answer, Variables>,
  fetchPolicy: FetchPolicy = 'cache-first',
): Promise<Answer | undefined> {
  const { data, error } = await client.query<Answer>({ ...question, fetchPolicy, errorPolicy: 'all' })
  const failure = failureOf(data, error)
  if (failure) throw failure
  return data
}

/** The answer that is at hand already. */
export const recall = <Answer, Variables extends OperationVariables>(question: Question<Answer, Variables>) =>
  client.readQuery<Answer>(question) ?? undefined

export type Seen<Answer> = { data?: Answer; loading: boolean; error?: ErrorLike }

/** Parts of the app that are made ready together are content with one answer. */
const TOGETHER = 10_000
const lastAsked = new Map<unknown, { variables: string; time: number }>()

function hasJustBeenAsked<Answer, Variables>({ query, variables }: Question<Answer, Variables>): boolean {
  const now = { variables: JSON.stringify(variables), time: Date.now() }
  const last = lastAsked.get(query)
  if (last?.variables === now.variables && now.time - last.time < TOGETHER) return true
  lastAsked.set(query, now)
  return false
}

/** Reports the answer now and whenever it changes. */
export function watch<Answer, Variables extends OperationVariables>(
  question: Question<Answer, Variables>,
  fetchPolicy: WatchQueryFetchPolicy,
  report: (seen: Seen<Answer>) => void,
) {
  const policy = hasJustBeenAsked(question) ? 'cache-first' : fetchPolicy
  const query = client.watchQuery<Answer>({
    ...question,
    fetchPolicy: policy,
    errorPolicy: 'all',
    returnPartialData: false,
  })
  const subscription = query.subscribe(({ data, dataState, loading, error }) =>
    report({ data: dataState === 'complete' ? data : undefined, loading, error: failureOf(data, error) }),
  )
  return { refetch: () => query.refetch(), stop: () => subscription.unsubscribe() }
}
