/*
 * Holds back the answers of a fake service until the test gives them, so that reads and writes end
 * in a chosen order. The usual course: a read fills the cache, a second read leaves, a write
 * changes the cache, and then the second read brings what the service knew before the write. What
 * was changed has to outlast that answer, but neither a refusal nor an answer asked for later.
 */
import { mealPlanApi } from '../endpoints/mealPlanApi'
import { orvantaApi } from '../endpoints/orvantaApi'
import { recipesApi } from '../endpoints/recipesApi'
import { stagesApi } from '../endpoints/stagesApi'
import { trackerApi } from '../endpoints/trackerApi'
import { startFakeService } from '../fakeService'

type Answer = { status?: number; body?: unknown }

/**
 * Shared by the tests, oldest request first; `answer` takes the first one whose call starts as
 * given.
 */
const waiting: { call: string; answer: (answer: Answer) => void }[] = []
// What a test leaves unanswered would otherwise hang, and the `answer` of the next test could pick
// it up.
afterEach(() => {
  for (const { answer } of waiting.splice(0)) answer({})
})

/** A slow service: each request waits until the test answers it. */
function start() {
  const { store } = startFakeService(({ call }) => new Promise((answer) => waiting.push({ call, answer })))
  // Gives the store time to take in an answer and to send the requests that follow from it.
  const settled = () => new Promise((resolve) => setTimeout(resolve, 5))
  const answer = async (call: string, body: unknown, status = 200) => {
    // A request leaves some steps after its dispatch, so it may not be in `waiting` yet.
    await settled()
    const index = waiting.findIndex((one) => one.call.startsWith(call))
    if (index < 0) throw new Error(`Nobody asks ${call}, but ${waiting.map((one) => one.call).join()}`)
    waiting.splice(index, 1)[0]?.answer({ status, body })
    await settled()
  }
  return { store, answer }
}

/**
 * Without this, a query whose answer is in the cache sends nothing, and no older answer could come
 * in late.
 */
const again = { forceRefetch: true }

const { getRecipeFavourites, createRecipeFavourite } = recipesApi.endpoints
const stored = (...ids: string[]) => ids.map((S) => ({ S }))
const FAVOURITES = 'GET /v2/recipes/mia/favourites'
const ADD = 'POST /v2/recipes/mia/favourites'

describe('a change that shows at once', () => {
  async function change() {
    const service = start()
    const { store, answer } = service
    const shown = () => getRecipeFavourites.select('mia')(store.getState()).data
    const ask = () => void store.dispatch(getRecipeFavourites.initiate('mia', again))
    ask()
    await answer(FAVOURITES, stored('r1'))
    // This read leaves before the write and is still waiting when `change` returns, so its answer
    // may lack `r2`.
    ask()
    void store.dispatch(createRecipeFavourite.initiate({ babyId: 'mia', recipeId: 'r2' }))
    expect(shown()).toEqual(['r1', 'r2'])
    return { ...service, shown }
  }

  it('stays on an answer from before, whichever comes first, and on no later one', async () => {
    for (const isWriteFirst of [true, false]) {
      const { answer, shown } = await change()
      if (isWriteFirst) await answer(ADD, {})
      await answer(FAVOURITES, stored('r1', 'r3'))
      expect(shown()).toEqual(['r1', 'r3', 'r2'])
      if (!isWriteFirst) await answer(ADD, {})
      // Asked for after the write: the other parent has taken it out again.
      await answer(FAVOURITES, stored('r3'))
      // The test didn't ask for this answer itself: the end of the write did. So `r2` isn't added
      // to it.
      expect(shown()).toEqual(['r3'])
    }
  })

  it.each([
    ['lacks', stored('r3')],
    ['holds', stored('r2', 'r3')],
  ])('is undone after a refusal in an answer that %s it', async (_lacks, body) => {
    const { answer, shown } = await change()
    await answer(FAVOURITES, body)
    // `r3` and `r2` in both cases: `r2` is added to the answer that lacks it, and not doubled in
    // the one that holds it.
    expect(shown()).toHaveLength(2)
    await answer(ADD, {}, 500)
    // The undo takes back what was added here, but leaves an `r2` that came from the service.
    expect(shown()).toEqual(body.map(({ S }) => S))
  })
})

it('keeps a new log on the answer that doesn’t know it yet', async () => {
  const { store, answer } = start()
  const { getLogsForBaby, createLog } = trackerApi.endpoints
  void store.dispatch(getLogsForBaby.initiate('mia', again))
  const log = { babyId: 'mia', foodId: 'egg', ts: 1, calendarKey: '2027-01-02' }
  void store.dispatch(createLog.initiate(log))
  await answer('POST', { baby: { id: 'mia' }, food: { id: 'egg' }, log: { id: 'l1' }, item: {} })
  await answer('GET', { foods: [] })
  const { data } = getLogsForBaby.select('mia')(store.getState())
  // The answer had no foods at all, so even the entry for egg comes from the write. The moment 1
  // is kept as the text '1'.
  expect(data?.foods).toMatchObject([{ foodId: 'egg', logs: { l1: { M: { ts: { N: '1' } } } } }])
})

it('offers no meal again that was cooked, marked, planned or taken out, as long as older answers come', async () => {
  const { store, answer } = start()
  const meal = (id: string, status = 'not_completed') => ({ sys: { id }, title: id, status })
  const skill = () => ({
    skillId: 's1',
    foods: [],
    recipes: [meal('a'), meal('b')],
    series: [{ id: 'egg', allergen: 'Egg', recipes: [meal('c'), meal('d')] }],
  })
  const chapter = () => ({ title: 'One', recipes: [meal('a'), meal('b')], currentSerie: { recipes: [meal('c')] } })
  // The same meal on two days: in the end the first day alone is completed.
  const plan = () => ({ recipes: { '2999-01-01': { recipes: [meal('a')] }, '2999-01-02': { recipes: [meal('a')] } } })
  const answers = {
    'GET /v3/orvanta/mia/current': { activeSkills: [skill()], babyAllergens: [] },
    'GET /v1/orvanta/mia/current': chapter(),
    'GET /v3/babies/mia/meal-plan-recipes': plan(),
  }
  const { getCurrentSkills, markRecipeAsDoneV3, updateSkillContent } = stagesApi.endpoints
  const { getMealPlanRecipesForHome } = mealPlanApi.endpoints
  const { getCurrentOrvantaItem, markRecipeAsDone } = orvantaApi.endpoints
  const baby = { babyId: 'mia' }
  const ask = () => {
    void store.dispatch(getCurrentSkills.initiate(baby, again))
    void store.dispatch(getCurrentOrvantaItem.initiate(baby, again))
    void store.dispatch(getMealPlanRecipesForHome.initiate({ ...baby, locale: 'es' }, again))
  }
  ask()
  for (const [call, body] of Object.entries(answers)) await answer(call, body)
  // These three requests wait through all the writes below and then bring the state from before
  // them.
  ask()

  const place = { ...baby, skillId: 's1' }
  void store.dispatch(markRecipeAsDoneV3.initiate({ ...place, recipeId: 'a', completedAt: '' }))
  // `POST` fits whichever marking write is waiting, so each is answered before the next one is
  // sent.
  await answer('POST', { success: true })
  void store.dispatch(markRecipeAsDoneV3.initiate({ ...place, recipeId: 'c', completedAt: '' }))
  // A refusal with status 200: `c` has to end as not completed.
  await answer('POST', { success: false })
  const items = [{ id: 'b', isFromSkill: true }]
  void store.dispatch(updateSkillContent.initiate({ ...place, action: 'remove', type: 'recipe', items }))
  await answer('PUT', { success: true })
  void store.dispatch(markRecipeAsDone.initiate({ ...baby, recipeId: 'a', logRecipe: true, earlierLogIds: [] }))
  await answer('POST', [{ food: { id: 'leek' } }])

  const look = () => {
    const state = store.getState()
    const [current] = getCurrentSkills.select(baby)(state).data?.activeSkills ?? []
    const planned = getMealPlanRecipesForHome.select({ ...baby, locale: 'es' })(state).data
    return [
      [current?.recipes, current?.series[0]?.recipes].map((meals) => meals?.map(({ sys, status }) => [sys.id, status])),
      getCurrentOrvantaItem
        .select(baby)(state)
        .data?.recipes?.map(({ sys }) => sys.id),
      Object.values(planned?.recipes ?? {}).map(({ recipes }) => recipes[0]?.status),
    ]
  }
  // `a` stays in the skill as completed but leaves the chapter. `b` is taken out of the skill, yet
  // the chapter still offers it. `c` was refused, and nothing was done to `d`.
  const shown = [
    [
      [['a', 'completed']],
      [
        ['c', 'not_completed'],
        ['d', 'not_completed'],
      ],
    ],
    ['b'],
    ['completed', 'not_completed'],
  ]
  expect(look()).toEqual(shown)
  // The oldest waiting request of each path gets the old body, and what is shown may not change by
  // it.
  for (const [call, body] of Object.entries(answers)) await answer(call, body)
  expect(look()).toEqual(shown)
})

it('calls a reported allergen reported also in an answer that doesn’t know of it yet', async () => {
  const { store, answer } = start()
  const { getCurrentSkills, markAllergenReported, reportAllergenV3 } = stagesApi.endpoints
  const baby = { babyId: 'mia' }
  const CURRENT = 'GET /v3/orvanta/mia/current'
  const skill = { skillId: 's1', foods: [], recipes: [], series: [{ id: 'e', allergen: 'Egg', recipes: [] }] }
  const old = { activeSkills: [skill], babyAllergens: [{ name: 'egg', status: 'done' }] }
  const ask = () => void store.dispatch(getCurrentSkills.initiate(baby, again))
  ask()
  await answer(CURRENT, old)
  ask()
  // The old answer doesn't list soy, so an entry has to be added for it, behind egg.
  void store.dispatch(markAllergenReported.initiate({ ...baby, allergen: 'soy' }))
  await answer('POST', { success: true })
  // This one names the series: `e` leads to the allergen `Egg`, which has to meet the listed `egg`
  // although the case differs.
  void store.dispatch(reportAllergenV3.initiate({ ...baby, skillId: 's1', serieId: 'e' }))
  await answer('POST', { success: true })
  await answer(CURRENT, old)
  expect(getCurrentSkills.select(baby)(store.getState()).data?.babyAllergens).toEqual([
    { name: 'egg', status: 'reported' },
    { name: 'soy', status: 'reported' },
  ])
})
