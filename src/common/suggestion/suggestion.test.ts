/*
 * Checks what sendSuggestion posts and when it counts as arrived, with fetch replaced by a spy.
 * The first test looks at the encoded body and at refusals, the second at the timestamp that makes
 * a repeated suggestion the same one.
 */
import { settings } from '@/platform'
import { sendSuggestion } from './sendSuggestion'

// A user without an email, so the body falls back to the userEmail given, here none.
jest.mock('@/core/store', () => ({ store: { getState: () => ({ user: {} }) } }))

const send = (status: number) => {
  const fetch = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('', { status }))
  return {
    fetch,
    sent: sendSuggestion({ suggestion: ' Fig\njam ', searchTerm: 'a & b', sourceScreen: 'meals-screen' }),
  }
}

test('only what the collector took counts as sent', async () => {
  const { fetch, sent } = send(201)
  await sent
  expect(fetch.mock.calls[0]?.[1]?.body).toMatch(
    /^searchTerm=a%20%26%20b&suggestion=Fig%0Ajam&userEmail=&sourceScreen=meals-screen&timestamp=[\d-]+T\d\d%3A\d\d%3A/,
  )
  // An answer with status 500 is no rejected fetch, so it isn't tried a second time.
  await expect(send(500).sent).rejects.toThrow('500')
  const url = jest.replaceProperty(settings, 'SUGGESTION_URL', '')
  const { fetch: unused, sent: refused } = send(201)
  await expect(refused).rejects.toThrow('SUGGESTION_URL')
  // Spying again on fetch gives the same spy, so the two calls are those for 201 and 500; without
  // a URL none was added.
  expect(unused).toHaveBeenCalledTimes(2)
  url.restore()
})

test('a suggestion whose answer got lost is sent once more as the same one', async () => {
  jest.useFakeTimers()
  const fetch = jest.spyOn(globalThis, 'fetch').mockReset()
  const suggest = () => sendSuggestion({ suggestion: 'Fig', sourceScreen: 'foods-screen' })
  fetch.mockRejectedValue(new TypeError('Failed to fetch'))
  await expect(suggest()).rejects.toThrow()
  // A minute later a new timestamp would differ, so equal bodies prove that the first one was
  // kept.
  jest.advanceTimersByTime(60_000)
  fetch.mockRejectedValueOnce(new TypeError('Failed to fetch')).mockResolvedValue(new Response(''))
  await suggest()
  expect(new Set(fetch.mock.calls.map(([, request]) => request?.body)).size).toBe(1)
  // Success has ended the former suggestion, so the same words now get a new timestamp.
  await suggest()
  expect(fetch.mock.lastCall?.[1]?.body).not.toBe(fetch.mock.calls[0]?.[1]?.body)
})
