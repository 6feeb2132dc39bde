/*
 * Checks the writes against a fake service that records the calls it gets. `open` starts the
 * service, provides its store and loads the logs once; the tests then write and compare the bodies
 * sent. The fake never applies a write: each request for the logs gets whatever `answer` holds, so
 * a test changes `answer` or `soup` to play the other parent.
 */
import { changeFoodLog } from '@/common/logging/changeLogs'
import { trackerApi } from '@/core/rest'
import { startFakeService } from '@/core/rest/fakeService'
import type { AppStore } from '@/core/store'
import { provideStore } from '@/core/store/access'
import { OTHER_FOOD_ID_CONTENTFUL } from '@/model/foods'
import { readFoodLogs } from '@/model/logs'
import { deleteLogs, saveNote, saveReactions } from './writes'

/**
 * Months count from 0, so this is noon on 5 May 2026, local time, in milliseconds.
 */
const NOON = new Date(2026, 4, 5, 12).getTime()
const soup = {
  notes: { S: 'CUSTOM_FOOD#Soup#Warm #1' },
  ts: { N: String(NOON) },
  reactions: { L: [{ S: 'Hives' }] },
  tryAgain: { BOOL: true },
}
/**
 * Both logs share the one `soup` object, so a change to it shows in both.
 */
const foods = [{ babyId: 'mia', foodId: OTHER_FOOD_ID_CONTENTFUL, logs: { soup: { M: soup }, second: { M: soup } } }]

/**
 * Undefined makes the service refuse the logs with status 400.
 */
let answer: object | undefined = { foods }
beforeEach(() => {
  answer = { foods }
})

/**
 * `refuse` picks the calls that fail with status 500; requests for the logs go by `answer` alone.
 */
async function open(refuse: (call: string) => boolean = () => false) {
  const service = startFakeService(({ call }) => {
    if (call === 'GET /v2/babies/mia/logs') return answer ? { body: answer } : { status: 400 }
    return refuse(call) ? { status: 500 } : {}
  })
  const getState = () => ({ ...service.store.getState(), keptLogs: {}, openReactions: { byBaby: {}, saved: {} } })
  provideStore({ ...service.store, getState } as unknown as AppStore)
  const { data } = await service.store.dispatch(trackerApi.endpoints.getLogsForBaby.initiate('mia'))
  const [log] = readFoodLogs(data?.foods ?? [])
  if (!log) throw new Error('There is no log')
  // A function, so that it counts the changes sent up to the moment it is called.
  const edits = () => service.sent.flatMap(({ call, body }) => (call.startsWith('PUT') ? [body] : []))
  return { ...service, log, edits }
}

const typed = { form: 'reactions', title: 'Soup' }
/**
 * What each change is expected to send along untouched; the time goes out in seconds, though
 * `soup` has it in milliseconds.
 */
const stored = { ts: NOON / 1000, calendarKey: '2026-05-05', tryAgain: true }

it('changes a note or the reactions of an old log, and nothing else of it', async () => {
  const { log, edits } = await open()
  expect(await saveNote('mia', { type: 'food', log }, 'Cold #2', 'note')).toBe(true)
  expect(await saveNote('mia', { type: 'food', log }, '', 'note')).toBe(true)
  expect(await saveReactions('mia', log, [], typed)).toBe(true)
  // Only the part after `CUSTOM_FOOD#Soup#` is the note, even when it contains a # itself. The
  // third change has 'Warm #1' again because the stored log never changed.
  expect(edits()).toEqual([
    { ...stored, notes: 'CUSTOM_FOOD#Soup#Cold #2', reactions: ['Hives'] },
    { ...stored, notes: 'CUSTOM_FOOD#Soup#', reactions: ['Hives'] },
    { ...stored, notes: 'CUSTOM_FOOD#Soup#Warm #1', reactions: [] },
  ])
  // No stored log has this id. Taking the reactions away counts as done, setting some answers with
  // a message, and neither sends a change: the count stays at 3.
  const deleted = { ...log, id: 'deleted by the other parent' }
  expect(await saveReactions('mia', deleted, [], typed)).toBe(true)
  expect(await saveReactions('mia', deleted, ['Hives'], typed)).toMatch(/deleted/)
  expect(edits()).toHaveLength(3)

  // On another day it was eaten at the same time.
  await changeFoodLog('mia', log, { calendarKey: '2026-05-03' })
  const ts = new Date(2026, 4, 3, 12).getTime() / 1000
  expect(edits()[3]).toMatchObject({ calendarKey: '2026-05-03', ts, notes: 'CUSTOM_FOOD#Soup#Warm #1' })
})

it('keeps what the other parent has changed of the log since it was shown', async () => {
  const { log, edits } = await open()
  const shown = soup.reactions
  // Stored are now Hives and Vomiting, while the parent saw only Hives and chose Fever. Hives
  // goes, Fever comes, and the unseen Vomiting stays.
  soup.reactions = { L: [{ S: 'Hives' }, { S: 'Vomiting' }] }
  expect(await saveNote('mia', { type: 'food', log }, 'Cold', 'note')).toBe(true)
  expect(await saveReactions('mia', log, ['Fever'], typed)).toBe(true)
  // `beforeEach` renews only `answer`, so the shared `soup` has to be restored here for the tests
  // that follow.
  soup.reactions = shown
  expect(edits()).toMatchObject([
    { notes: 'CUSTOM_FOOD#Soup#Cold', reactions: ['Hives', 'Vomiting'] },
    { reactions: ['Vomiting', 'Fever'] },
  ])
})

it.each([
  ['are refused', undefined],
  ['come without a list', {}],
])('changes no log and calls none deleted when the stored ones %s', async (_, now) => {
  const { log, edits } = await open()
  // Set after `open`, which needs a proper list to find its log.
  answer = now
  expect(await saveReactions('mia', log, ['Fever'], typed)).toBe(false)
  expect(edits()).toEqual([])
})

it('answers which logs are still there', async () => {
  const { log } = await open((call) => call.endsWith('/second'))
  const both = ['soup', 'second'].map((id) => ({ ...log, id }))
  expect(await deleteLogs('mia', both)).toEqual({ outcome: false, left: [both[1]] })
})

it('takes a reaction for one to the meal that goes, though its food was moved to another day', async () => {
  const service = await open((call) => call === 'GET /v2/babies/mia')
  // The egg now lies on 3 May, two days before the meal, and still has the reaction that the meal
  // lists.
  const moved = { ts: { N: String(new Date(2026, 4, 3, 12).getTime() / 1000) }, reactions: soup.reactions }
  answer = { foods: [{ babyId: 'mia', foodId: 'egg', logs: { egg: { M: moved } } }] }
  const omelette = { id: 'meal', recipeId: 'omelette', ...stored, notes: '', reactions: ['Hives'] }
  const meal = { ...omelette, customFoodIds: [{ id: 'egg', title: 'Egg' }] }
  // Nobody can tell whether it was judged.
  expect(await deleteLogs('mia', [meal])).toEqual({ outcome: false, left: [meal] })
  // The refused request for the baby stops the deletion before any log goes.
  expect(service.calls().filter((call) => call.startsWith('DELETE'))).toEqual([])
})
