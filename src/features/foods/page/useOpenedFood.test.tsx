/*
 * Checks which food a page settles on when it is opened by an address, and when the app hands over
 * its own food. One store serves all cases, with a mocked fetch and a log of "Pie" in the outbox,
 * so the cases differ only in title, status and answer.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { startTestStore } from '@/app/store/startTestStore'
import { putInOutbox } from '@/common/logging/outbox'
import { apiSlice, trackerApi } from '@/core/rest'
import { setActiveBabyId, setTokens } from '@/core/session'
import { OTHER_FOOD_ID_CONTENTFUL as OTHER, ownFood } from '@/model/foods'
import { writeNotes } from '@/model/logs'
import { useOpenedFood } from './useOpenedFood'

const store = startTestStore()
store.dispatch(setTokens({ idToken: 'id', accessToken: 'access', refreshToken: '' }))
store.dispatch(setActiveBabyId('mia'))
// The store outlives each test, so without this a later case could be served the logs cached by an
// earlier one.
afterEach(() => store.dispatch(apiSlice.util.resetApiState()))

const open = (food: Parameters<typeof useOpenedFood>[0]) =>
  renderHook(() => useOpenedFood(food), {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
  }).result

const notes = (customTitle: string) => writeNotes({ customTitle, note: '' })
const soup = { foods: [{ foodId: OTHER, logs: { one: { M: { notes: { S: notes('Soup') } } } } }] }
const other = { state: 'known', data: { id: OTHER } }
const unknown = { state: 'failed', retry: expect.any(Function) }

// "Soup" stands in the answer's notes and "Pie" in the outbox, so "Pie" is known even with status
// 500. "Honey is safe" is in neither and ends as the shared other food. An answer without foods
// counts as failed, even with status 200.
it.each([
  ['what the baby has eaten', 'Soup', 200, soup, { state: 'known', data: ownFood('Soup') }],
  ['what waits on the device', 'Pie', 500, {}, { state: 'known', data: ownFood('Pie') }],
  ['what nobody has typed in', 'Honey is safe', 200, soup, other],
  ['nobody knows what', 'Soup', 500, {}, unknown],
  ['nobody knows what', 'Soup', 200, {}, unknown],
])('an address names %s: %s, %s', async (_, title, status, answer, expected) => {
  const log = { babyId: 'mia', foodId: OTHER, calendarKey: '2026-01-01', ts: 1, notes: notes('Pie') }
  putInOutbox('createLog', log, { form: 'pie', title: 'Pie' })
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json(answer, { status }))
  // Only the id goes in, as an address would bring it.
  const food = open({ id: ownFood(title).id })
  // "Pie" is found in the outbox at the first render; the other titles have to wait for the
  // answer.
  if (title !== 'Pie') expect(food.current).toEqual({ state: 'loading' })
  await waitFor(() => expect(food.current).toEqual(expected))

  // A page on which the last log is deleted stays the same.
  const none = trackerApi.util.upsertQueryEntries([
    { endpointName: 'getLogsForBaby', arg: 'mia', value: { foods: [] } },
  ])
  // Only the "Soup" case that was found in the logs can lose its last one.
  if (answer === soup && title === 'Soup') act(() => void store.dispatch(none))
  expect(food.current).toEqual(expected)
})

it('believes what the app itself opens, without a question', () => {
  const ask = jest.spyOn(globalThis, 'fetch').mockClear()
  expect(open(ownFood('Cake')).current).toEqual({ state: 'known', data: ownFood('Cake') })
  expect(ask).not.toHaveBeenCalled()
})
