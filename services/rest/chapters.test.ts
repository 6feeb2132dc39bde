/** @jest-environment node */
import { testServer } from '../testClient'

type Chapter = {
  title: string
  completed: number
  isCompleted: boolean
  recipes: { sys: { id: string }; serieId?: string; allRecipes?: object[] }[]
  currentSerie?: { id: string; recipes: { sys: { id: string }; isDone: boolean }[] }
}

/**
 * Each test gets its own server, signed in as 'older'. The act helper returns the body without the
 * status, so a test that expects a refusal has to use call instead.
 */
const start = async (baby: string) => {
  const { signIn } = await testServer()
  const call = await signIn('older')
  const path = `/v1/orvanta/${baby}`
  const current = async () => (await call('GET', `${path}/current`)).body as Chapter
  const act = async (step: string, body?: object) => (await call('POST', `${path}/${step}`, body)).body as object
  const progress = async () =>
    ((await call('GET', `/v2/babies/${baby}`)).body as { allergensProgress: Record<string, string> }).allergensProgress
  return { call, path, current, act, progress }
}

test('a chapter is cooked, with one series after the other on offer', async () => {
  const { call, path, current, act } = await start('baby-ada')
  // Only the card of an offered series carries a serieId, so this is undefined when no series is
  // on offer.
  const offer = async () => (await current()).recipes.find(({ serieId }) => serieId)?.serieId
  const first = await offer()
  expect((await current()).completed).toBe(2)
  expect(await act('skip-serie', { serieId: first })).toEqual({ reason: 'SKIPPED' })
  const second = await offer()
  expect(second).not.toBe(first)
  // With no other series left, the skip is not recorded and the same one stays on offer.
  expect(await act('skip-serie', { serieId: second })).toEqual({ reason: 'NO_MORE_SERIES' })
  expect(await offer()).toBe(second)

  // The chapter starts with 2 meals cooked. The first open meal is discarded and the next three
  // are cooked, which gives the 5 expected below.
  const open = (await current()).recipes.filter(({ serieId }) => !serieId).map(({ sys }) => sys.id)
  await act('discard-recipe', { recipeId: open[0] })
  for (const recipeId of open.slice(1, 4)) await act('done-recipe', { recipeId, logRecipe: true })
  const cooked = await current()
  expect(cooked).toMatchObject({ completed: 5, isCompleted: true })
  expect(cooked.recipes.map(({ sys }) => sys.id)).not.toContain(open[0])
  // Recent meals come newest first, hence the reversed order.
  expect((await call('GET', `${path}/recent-meals`)).body).toMatchObject(
    open
      .slice(1, 4)
      .reverse()
      .map((id) => ({ sys: { id } })),
  )

  const next = (await call('GET', `${path}/next-item`)).body as Chapter
  await act('next-item')
  expect(await current()).toMatchObject({ title: next.title, completed: 0, isCompleted: false })
  // Moving on from the last chapter changes nothing, so a step too many does no harm here.
  for (const _ of [1, 2, 3]) await act('next-item')
  expect((await call('GET', `${path}/next-item`)).body).toEqual({})
})

test('a series ends with its last meal, or with a reaction', async () => {
  const { current, act, progress, call, path } = await start('baby-ben')
  const serie = (await current()).currentSerie
  expect(serie?.recipes.map(({ isDone }) => isDone)).toEqual([true, true, false, false, false])
  // Two of the five meals are already done, which leaves three. Progress is checked before each
  // one, so dairy must stay in progress right up to the last meal.
  for (const { sys } of serie?.recipes.slice(2) ?? []) {
    expect(await progress()).toMatchObject({ dairy: 'in-progress' })
    await act('done-recipe', { recipeId: sys.id })
  }
  expect(await progress()).toMatchObject({ dairy: 'done' })
  expect((await current()).currentSerie).toBeUndefined()
  // The last meal has ended the series, so there is no allergen that a report could refer to.
  expect((await call('POST', `${path}/report-allergen`)).status).toBe(409)

  await act('start-serie', { serieId: 'serie-peanut' })
  await act('report-allergen')
  expect(await progress()).toMatchObject({ peanut: 'reported' })
  expect((await current()).currentSerie).toBeUndefined()
})
