/*
 * Runs the content hook and the content client against a fake `fetch` whose titles name the
 * edition and the locale, so that a title tells which request it came from. Tests steer the fake
 * through `edition`, `isOffline` and `isHanging`, and read in `asked` what was sent. The client's
 * cache outlives a single test, so each test that shows a record uses an id of its own.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { retryNow } from '@/core/rest'
import { sendReadsAgain } from '@/core/rest/freshness/sendReadsAgain'
import type { Maybe } from '@/model/records/maybe'
import type { GuideTopic } from './answers'
import { type Choice, contentClient } from './client'
import type { ById } from './documents/variables'
import { apiGetHighRiskFoodsIds } from './highRiskFoods'
import { apiGetRecipeByIdAWS } from './recipe'
import { useContent } from './useContent'

type Request = { operationName: string; variables: { id?: string; orvantaGroupId?: string; locale: string } }

let edition = ''
let isOffline = false
let isHanging = false
let asked: string[] = []

// Loads what the first read would wait for.
beforeAll(() => import('./store'), 60_000)

beforeEach(() => {
  asked = []
  isOffline = false
  edition = 'First'
  global.fetch = jest.fn(async (_url: string, { body }: { body: string }) => {
    const { operationName, variables }: Request = JSON.parse(body)
    // The order matters: a default can only use names bound before it, so the group's id can stand
    // in where a query has no `id`.
    const { orvantaGroupId = '', id = orvantaGroupId, locale } = variables
    // Noted before the request can fail or hang, so those count too.
    asked.push(`${operationName} ${id} ${locale}`)
    if (isOffline) throw new Error('No connection')
    if (isHanging) return new Promise<never>(() => {})
    const record = {
      __typename: 'TopicComponent',
      sys: { __typename: 'Sys', id },
      title: `${edition} ${locale}`,
      content: null,
    }
    // Both ids get errors, but only `broken` comes without a record. Its group holds nothing
    // beyond its kind, so that answer counts as a failure, while `partial` is shown.
    const errors = ['partial', 'broken'].includes(id) ? [{ message: 'UNRESOLVABLE_LINK' }] : undefined
    const topicComponent = id === 'broken' ? null : record
    const orvantaGroup = { __typename: 'OrvantaGroup', highRiskFoodsCollection: null }
    return new Response(JSON.stringify({ data: { topicComponent, pageRecipe: null, orvantaGroup }, errors }), {
      headers: { 'content-type': 'application/json' },
    })
  }) as unknown as typeof fetch
})

type Props = { id: string; locale?: string; fetchPolicy?: 'cache-first' }

/**
 * Stands outside the hook's callback because `useContent` makes a new watch whenever this function
 * changes.
 */
const topic: Choice<{ topicComponent?: Maybe<GuideTopic> }, ById> = (documents) => documents.QUERY_TOPIC_COMPONENT_BY_ID

function watch(initialProps: Props) {
  const { result, ...rest } = renderHook(
    ({ id, locale = 'en-US', fetchPolicy }: Props) => useContent(topic, { id, locale }, { skip: !id, fetchPolicy }),
    { initialProps },
  )
  return { ...rest, result, title: () => result.current.data?.topicComponent?.title }
}

/**
 * One turn of the timers inside `act` lets waiting promises finish, so that a request too many
 * would show in `asked`.
 */
const settled = () => act(() => new Promise((done) => setTimeout(done)))

it('shows the known answer at once and the fresh one when it comes', async () => {
  const first = watch({ id: 'a' })
  expect(first.result.current.loading).toBe(true)
  await waitFor(() => expect(first.title()).toBe('First en-US'))

  const { now } = Date
  // A minute is beyond the 10 seconds in which the store takes equal questions for one; without it
  // the second watch would be content with the cache. `now` is taken before the spy, or the mock
  // would call itself.
  const later = jest.spyOn(Date, 'now').mockImplementation(() => now() + 60_000)
  edition = 'Second'
  const second = watch({ id: 'a' })
  expect([second.title(), second.result.current.loading]).toEqual(['First en-US', false])
  await waitFor(() => expect(second.title()).toBe('Second en-US'))
  // The first watch is still mounted and hears of the fresh answer through the shared cache.
  expect(first.title()).toBe('Second en-US')
  later.mockRestore()
})

it('asks once for what two parts of the app show together', async () => {
  const parts = [watch({ id: 'together' })]
  await waitFor(() => expect(parts[0]?.title()).toBe('First en-US'))
  parts.push(watch({ id: 'together' }))
  await settled()
  expect(parts[1]?.title()).toBe('First en-US')
  expect(asked).toHaveLength(1)
})

it('asks again in another language and knows the first one still', async () => {
  const { title, rerender } = watch({ id: 'b' })
  await waitFor(() => expect(title()).toBe('First en-US'))
  rerender({ id: 'b', locale: 'es' })
  expect(title()).toBeUndefined()
  await waitFor(() => expect(title()).toBe('First es'))
  rerender({ id: 'b' })
  expect(title()).toBe('First en-US')
  // Spanish was the last language asked for, so going back to English sends another request; this
  // waits for it.
  await settled()
})

it('asks for nothing without an id, and only once where that is enough', async () => {
  const { result, title, rerender } = watch({ id: '' })
  expect(result.current).toEqual({ loading: false, refetch: expect.any(Function) })
  rerender({ id: 'c', fetchPolicy: 'cache-first' })
  await waitFor(() => expect(title()).toBe('First en-US'))
  expect(watch({ id: 'c', fetchPolicy: 'cache-first' }).title()).toBe('First en-US')
  await settled()
  expect(asked).toEqual(['GetTopicComponent c en-US'])
})

it('shows what came of a partial answer, and keeps what it knows when a request fails', async () => {
  const { result, title } = watch({ id: 'partial' })
  await waitFor(() => expect(title()).toBe('First en-US'))
  expect(result.current.error).toBeUndefined()

  isOffline = true
  await act(() => result.current.refetch())
  expect(result.current.error?.message).toBe('No connection')
  expect(title()).toBe('First en-US')

  isOffline = false
  edition = 'Second'
  // The failure has handed `refetch` to `keepRetrying`; an answer without an error ends that
  // again.
  retryNow()
  await waitFor(() => expect([title(), result.current.error]).toEqual(['Second en-US', undefined]))
})

it('sends a hanging request once more for a parent who asks again', async () => {
  isHanging = true
  const { title, result } = watch({ id: 'slow' })
  // The first request must leave while the fake still hangs: `isHanging` is read when `fetch` is
  // called, and that promise never settles.
  await settled()
  isHanging = false
  sendReadsAgain()
  await act(() => result.current.refetch())
  expect(title()).toBe('First en-US')
})

it('rejects reads that fail, and recipes that do not exist', async () => {
  await expect(apiGetRecipeByIdAWS('gone', 'es')).rejects.toThrow('gone')
  await expect(contentClient.query(topic, { id: 'broken', locale: 'es' })).rejects.toThrow('UNRESOLVABLE_LINK')
  // No dangerous foods would mean that all are safe.
  await expect(apiGetHighRiskFoodsIds('broken')).rejects.toThrow('UNRESOLVABLE_LINK')
  isOffline = true
  await expect(contentClient.query(topic, { id: 'd', locale: 'es' })).rejects.toThrow('No connection')
})
