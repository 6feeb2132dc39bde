/*
 * Lets a fake service lose, refuse or break off answers, and reads from the recorded calls what
 * was sent again and what was looked up first. Writes whose end is unknown are remembered in the
 * module of `sendOnce`, not in the store, so a fresh store doesn't clear them. Each row of the
 * table ends with its write found, which lets the last test start the same egg log anew.
 */
import { recipesApi } from '../endpoints/recipesApi'
import { stagesApi } from '../endpoints/stagesApi'
import { trackerApi } from '../endpoints/trackerApi'
import { startFakeService } from '../fakeService'

const lost = () => {
  throw new TypeError('Failed to fetch')
}

const { createLog, createLogs, logNote, deleteNote, editNote } = trackerApi.endpoints
const { createList, logCustomizedRecipe } = recipesApi.endpoints

const day = { babyId: 'mia', calendarKey: '2026-05-04' }
/**
 * `ts` counts seconds: 1_777_892_400 is 11:00 UTC on 4 May 2026, the day of `calendarKey`.
 */
const egg = { ...day, foodId: 'egg', notes: 'Loved it', reactions: [], ts: 1_777_892_400 }
/**
 * Of the egg logs built with this, `a` has another moment and `b` lacks the note; `c` fits, since
 * its note begins with the one that was sent.
 */
const foodLog = (ts: number, notes = egg.notes) => ({ M: { ts: { N: String(ts) }, notes: { S: notes } } })
/** The other parent has added to the one in question meanwhile. */
const foodLogs = {
  foods: [
    { foodId: 'egg', logs: { a: foodLog(1), b: foodLog(egg.ts, ''), c: foodLog(egg.ts, 'Loved it. No rash') } },
    { foodId: 'pear' },
  ],
}
const omelette = { babyId: 'mia', recipeId: 'omelette' }
/**
 * Both recipes have a log with the same moment and the same empty note, so the recipe id alone
 * leads to the right one.
 */
const mealLogs = {
  recipes: [
    { recipeId: 'soup', logs: [{ id: 'a', ts: egg.ts, notes: '' }] },
    { recipeId: 'omelette', logs: [{ id: 'b', ts: egg.ts, notes: '' }] },
  ],
}
/**
 * The titles are equal: the recipes tell that `l2` is the list that was asked for with `r1`.
 */
const storedLists = [
  { babyId: { S: 'mia' }, listId: { S: 'l1' }, listTitle: { S: 'Tea' } },
  { babyId: { S: 'mia' }, listId: { S: 'l2' }, listTitle: { S: 'Tea' }, recipeIds: { SS: ['r1'] } },
]

describe('a write that would do its work twice', () => {
  // A row holds the write, the call that looks it up, what the service shows there once the write
  // is in, and the answer expected from that.
  it.each([
    ['food', createLog.initiate(egg), 'GET /v2/babies/mia/logs', foodLogs, { log: { id: 'c' }, key: egg.ts }],
    [
      'foods',
      createLogs.initiate({ babyId: 'mia', logs: [{ ...egg, favourite: false, tryAgain: false }] }),
      'GET /v2/babies/mia/logs',
      foodLogs,
      [{ food: { id: 'egg' }, log: { id: 'c' } }],
    ],
    [
      'note',
      logNote.initiate({ ...day, notes: 'Slept', ts: 5 }),
      'GET /v2/babies/mia/log-note/2026-05-04',
      { notes: [{ noteId: 'n', notes: 'Slept', ts: 5 }] },
      { noteId: 'n' },
    ],
    [
      'meal',
      logCustomizedRecipe.initiate({ ...omelette, ...day, ts: egg.ts, notes: 'Half' }),
      'GET /v3/recipes/mia/all-logs',
      { recipes: [{ recipeId: 'omelette', logs: [{ id: 'b', ts: egg.ts, notes: 'Half of it' }] }] },
      { id: 'b' },
    ],
    [
      'meal with all its foods',
      trackerApi.endpoints.logRecipe.initiate({ ...omelette, earlierLogIds: ['a', 'older'] }),
      'GET /v3/recipes/mia/all-logs',
      {
        recipes: [
          {
            recipeId: 'omelette',
            logs: [
              { id: 'older', customFoodIds: [{ id: 'pear' }] },
              { id: 'b', customFoodIds: [{ id: 'egg' }] },
            ],
          },
        ],
      },
      [{ food: { id: 'egg' } }],
    ],
    [
      'meal of the path',
      stagesApi.endpoints.markRecipeAsDoneV3.initiate({
        ...omelette,
        skillId: 's',
        completedAt: new Date(egg.ts * 1000 + 7).toISOString(),
      }),
      'GET /v3/recipes/mia/all-logs',
      mealLogs,
      { success: true, recipeId: 'omelette' },
    ],
    [
      'list',
      createList.initiate({ babyId: 'mia', listTitle: 'Tea', recipeIds: ['r1'] }),
      'GET /v2/recipes/mia/lists',
      storedLists,
      { listId: 'l2' },
    ],
    [
      'baby',
      stagesApi.endpoints.createBabyV3.initiate({ name: 'Nora', dob: '2026-01-02T00:00:00Z' }),
      'GET /v2/babies/data',
      [
        { id: 'x', name: 'Nora', dob: '' },
        { id: 'nora', name: 'Nora', dob: '2026-01-02T00:00:00Z' },
      ],
      { id: 'nora' },
    ],
  ] as const)(
    'finds the %s that was saved, and sends again only what was not',
    async (_name, write, look, has, answer) => {
      let isDown = true
      let shown: unknown = {}
      // A POST is lost even when the service is up again, so a write can get its answer from the
      // lookup alone.
      const { store, calls } = startFakeService(({ call }) => {
        if (isDown) lost()
        return call === look ? { body: shown } : lost()
      })
      const posts = () => calls().filter((call) => call.startsWith('POST')).length
      const dispatch = () => store.dispatch(write as ReturnType<typeof createLog.initiate>)

      expect(await dispatch()).toMatchObject({ error: { status: 'FETCH_ERROR' } })
      // Nobody can tell, so nothing is sent.
      expect(await dispatch()).toMatchObject({ error: { status: 'FETCH_ERROR' } })
      // Still the POST of the first try: the second one failed at its lookup, before it came to
      // send.
      expect(posts()).toBe(1)
      isDown = false
      shown = Array.isArray(has) ? [] : { foods: [], recipes: [], notes: [] }
      // The lookup works now and shows nothing, so the POST goes out a second time and is lost
      // again.
      expect(await dispatch()).toMatchObject({ error: { status: 'FETCH_ERROR' } })
      expect(posts()).toBe(2)
      shown = has
      expect(await dispatch()).toMatchObject({ data: answer })
      expect(posts()).toBe(2)
    },
  )
})

// Eight answers, taken in order: two for the edit, two for the first deletion, one for the second,
// two for the removal from a skill, one for the new note.
it('repeats what may be repeated, takes what is gone for removed, and leaves a refusal alone', async () => {
  const gone = () => ({ status: 404 })
  const answers = [lost, () => ({}), lost, gone, gone, lost, gone, () => ({ status: 500 })]
  const { store, calls } = startFakeService(() => answers.shift()?.() ?? {})
  const note = { ...day, noteId: 'n' }
  expect(await store.dispatch(editNote.initiate({ ...note, notes: 'Slept' }))).toHaveProperty('data')
  expect(await store.dispatch(deleteNote.initiate(note))).toHaveProperty('data')
  // The other parent was quicker.
  expect(await store.dispatch(deleteNote.initiate(note))).toHaveProperty('data')
  // This is a PUT, which by default is just repeated; the 404 after the lost answer would then
  // leave it failed.
  const removal = { babyId: 'mia', skillId: 's', action: 'remove', type: 'food' } as const
  const removed = await store.dispatch(stagesApi.endpoints.updateSkillContent.initiate({ ...removal, items: [] }))
  expect(removed).toMatchObject({ data: { success: true } })
  // A 500 is neither lost nor a refusal: this try looks nothing up, but the next one would.
  expect(await store.dispatch(logNote.initiate({ ...day, notes: 'Ate', ts: 6 }))).toMatchObject({
    error: { status: 500 },
  })
  expect(calls()).toHaveLength(8)
})

it('looks for what a service that broke down has saved before it sends that again, and not after a refusal', async () => {
  const answers = [{ status: 500 }, { body: foodLogs }, { status: 409 }, { status: 409 }]
  const { store, calls } = startFakeService(() => answers.shift() ?? {})
  const save = (log: typeof egg) => store.dispatch(createLog.initiate(log))
  // The 500 leaves the write open, so the second try begins with the lookup and finds `c` without
  // a POST.
  expect(await save(egg)).toHaveProperty('error')
  expect(await save(egg)).toMatchObject({ data: { log: { id: 'c' } } })
  // Another `ts` makes another write. Its 409 closes it, so the second try posts at once, with no
  // GET in between.
  for (const _ of [1, 2]) expect(await save({ ...egg, ts: 7 })).toHaveProperty('error')
  const post = 'POST /babies/mia/logs'
  expect(calls()).toEqual([post, 'GET /v2/babies/mia/logs', post, post])
})
