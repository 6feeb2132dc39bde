/** @jest-environment node */
import { type Call, testServer } from '../testClient'

/**
 * FIRST is what a baby without skills is offered next, and ALLERGENS is what follows once FIRST is
 * finished, as the tests below assert.
 */
const FIRST = '4VlJDsj5kt1WIr88UMYGQX'
const ALLERGENS = '6qu0DvqRFfVXDzrx5ZKOwK'
const THIRD = 'gK9kOOzDr5zYJ16M2L6op'

type Status = { status: string }
type Current = {
  activeSkills: {
    skillId: string
    completedCount: number
    progress: number
    foods: ({ id: string } & Status)[]
    recipes: ({ sys: { id: string }; isFromSerie: boolean } & Status)[]
    series: ({ id: string; recipes: Status[] } & Status)[]
  }[]
  completeSkills: string[]
  nextSkill: { skillId: string }
  uncompletedRecipesFromCompletedSkills: { sys: { id: string }; fromSkill: object }[]
  babyAllergens: ({ name: string } & Status)[]
}

const start = async () => {
  const { signIn } = await testServer()
  const call = await signIn('fresh')
  const { id } = (await call('POST', '/v3/babies', { name: 'Pia', dob: '', theme: {} })).body as { id: string }
  const path = `/v3/orvanta/${id}`
  // Without an address this reads the current state of the path. The type parameter only tells the
  // compiler what to expect, nothing checks the answer against it.
  const read = async <T = Current>(address = `${path}/current`) => (await call('GET', address)).body as T
  const allergen = async (name: string) => (await read()).babyAllergens.find((one) => one.name === name)?.status
  return { call, id, path, read, allergen }
}

/**
 * The meal counts as eaten at the moment of the call, and thus after the skill was built.
 */
const cook = (call: Call, path: string, skill: string, recipe: string) =>
  call('POST', `${path}/skills/${skill}/done-recipe`, {
    recipeId: `recipe-${recipe}`,
    completedAt: new Date().toISOString(),
  })
const food = (name: string) => ({ id: `food-${name}`, isFromSkill: true })
const meal = (name: string) => ({ id: `recipe-${name}`, isFromSkill: true })

test('a skill counts what is eaten after it was built, finishes, and leaves its open meals behind', async () => {
  const { call, id, path, read } = await start()
  const names = ['avocado', 'banana', 'sweet-potato', 'broccoli', 'pear', 'pumpkin', 'beef', 'carrot', 'zucchini']
  const log = (name: string) =>
    call('POST', `/babies/${id}/logs`, { foodId: `food-${name}`, ts: 1_790_000_000, calendarKey: '2026-01-02' })

  // Eaten before the skill was built: tried, but still to be offered.
  await log('avocado')
  const built = await call('POST', `${path}/skills`, {
    skillId: FIRST,
    foods: names.map(food),
    recipes: [meal('avocado-mash'), meal('banana-spears')],
    series: [],
  })
  expect(built.body).toMatchObject({ success: true, skill: { foodsCount: 9, recipesCount: 2, totalItems: 11 } })
  // The avocado logged before the skill was built does not count, though it was tried.
  expect((await read()).activeSkills[0]).toMatchObject({ completedCount: 0, progress: 0 })

  // The avocado is logged a second time here and now counts. Nine foods make 90 percent, which
  // leaves exactly one to go.
  for (const name of names) await log(name)
  expect((await read()).activeSkills[0]).toMatchObject({ completedCount: 9, progress: 90 })
  // Choosing one more food adds to the skill and keeps what was reached.
  await call('POST', `${path}/skills`, { skillId: FIRST, foods: [food('apple')], recipes: [meal('avocado-mash')] })
  expect((await read()).activeSkills[0]).toMatchObject({ completedCount: 9, progress: 90 })
  // The tenth food finishes the skill, although neither of its two meals was cooked.
  await log('apple')

  const current = await read()
  expect(current).toMatchObject({ activeSkills: [], completeSkills: [FIRST], nextSkill: { skillId: ALLERGENS } })
  // Reads the path anew on each call, since the leftovers shrink with the writes that follow.
  const leftovers = () => read().then((now) => now.uncompletedRecipesFromCompletedSkills.map(({ sys }) => sys.id))
  expect(await leftovers()).toEqual(['recipe-avocado-mash', 'recipe-banana-spears'])
  // Cooking a meal for a finished skill still takes it off the leftovers.
  await cook(call, path, FIRST, 'avocado-mash')
  expect(await leftovers()).toEqual(['recipe-banana-spears'])
  // A leftover also goes once another skill takes it up, even though it is not cooked yet.
  await call('POST', `${path}/skills`, { skillId: THIRD, recipes: [meal('banana-spears')] })
  expect(await leftovers()).toEqual([])

  const progress = await read<{ foodsTried: number; mealsCooked: number; stages: object[] }>(`/v3/progress/${id}`)
  // Ten foods are the nine names and the apple. The avocado was logged more than once but is
  // counted once.
  expect(progress).toMatchObject({ foodsTried: 10, mealsCooked: 1 })
  expect(progress.stages[0]).toMatchObject({ id: FIRST, foodsTried: 10, progress: 100 })
})

test('a series introduces its allergen, and a reaction takes it out of everything to come', async () => {
  const { call, id, path, read, allergen } = await start()
  await call('POST', `${path}/skills`, { skillId: THIRD, foods: [food('apple'), food('egg')], seriesId: 'serie-egg' })
  // Choosing the series is enough to put its allergen in progress, before any of its meals is
  // cooked.
  expect(await allergen('egg')).toBe('in-progress')
  const [egg] = (await read()).activeSkills[0]?.series ?? []
  expect(egg).toMatchObject({ id: 'serie-egg', status: 'not_completed' })

  const today = new Date().toISOString().slice(0, 10)
  // A day has 864e5 milliseconds, so this date lies two days ahead.
  const tomorrow = new Date(Date.now() + 864e5 * 2).toISOString().slice(0, 10)
  // The dates above are cut from UTC timestamps, so the server has to reckon its days in UTC as
  // well for today to mean the same day.
  await call('POST', '/_lab/clock', { timeZone: 'UTC' })
  const planned = ['2026-01-02', today, tomorrow].map((date) => ({ recipeId: 'recipe-egg-strips', date }))
  await call('POST', `/v3/babies/${id}/meal-plan`, [...planned, { recipeId: 'recipe-pear-oatmeal', date: tomorrow }])

  // The status is checked before each meal: it must hold through the first two and change only
  // with the third.
  for (const recipe of ['egg-strips', 'egg-sweet-potato-mash', 'spinach-omelette']) {
    expect(await allergen('egg')).toBe('in-progress')
    await cook(call, path, THIRD, recipe)
  }
  expect(await allergen('egg')).toBe('done')
  expect((await read()).activeSkills[0]?.recipes.every((one) => one.isFromSerie && one.status === 'completed')).toBe(
    true,
  )

  // The capitals are deliberate, as the status below is read under 'egg'.
  await call('POST', `${path}/mark-allergen-reported`, { allergen: 'EGG' })
  const [skill] = (await read()).activeSkills
  expect(await allergen('egg')).toBe('reported')
  // The egg, the series and the meals of the series are gone, and the apple is all that is left.
  expect(skill).toMatchObject({ foods: [{ id: 'food-apple' }], recipes: [], series: [] })
  const plan = await read<{ recipes: Record<string, { recipes: object[] }> }>(`/v3/babies/${id}/meal-plan`)
  // Today drops out because egg strips were its only meal. The day to come loses them too but
  // keeps its oatmeal, and the day in the past is left as it was.
  expect(Object.keys(plan.recipes)).toEqual(['2026-01-02', tomorrow])
  // Meals cooked before the reaction stay counted.
  expect((await read<{ mealsCooked: number }>(`/v3/progress/${id}`)).mealsCooked).toBe(3)

  const offered = await read<{ babyAllergens: string[] }>(`${path}/foods-and-series/${THIRD}`)
  expect(offered.babyAllergens).toEqual(['egg'])
  // The escape %2C stands for the comma between the two ids. Avocado is asked for along with egg
  // so that there are meals to find at all.
  const meals = await read<{ recipes: { allergens: string[] }[] }>(
    `${path}/meals/${THIRD}?foodIds=food-avocado%2Cfood-egg`,
  )
  // Without this check an empty answer would pass the next one too.
  expect(meals.recipes.length).toBeGreaterThan(0)
  expect(meals.recipes.flatMap(({ allergens }) => allergens)).not.toContain('Egg')

  await call('POST', `${path}/retry-allergen`, { allergen: 'egg' })
  expect(await allergen('egg')).toBe('not-started')
})

test('what is removed from a skill leaves it with all that depends on it', async () => {
  const { call, path, read, allergen } = await start()
  const remove = (type: string, id: string) =>
    call('PUT', `${path}/skills/${THIRD}/content`, { action: 'remove', type, items: [{ id, isFromSkill: true }] })
  // Gives undefined when no skill is active, which the end of the test relies on.
  const skill = async () => {
    const [active] = (await read()).activeSkills
    return active && [active.foods.map(({ id }) => id), active.recipes.map(({ sys }) => sys.id), active.series.length]
  }
  await call('POST', `${path}/skills`, {
    skillId: THIRD,
    foods: [food('turkey'), food('plum')],
    recipes: [meal('turkey-meatballs'), meal('plum-pear-puree')],
    seriesId: 'serie-peanut',
  })
  // Kiwi was never part of the skill, so removing it is refused.
  expect((await remove('food', 'food-kiwi')).status).toBe(404)
  // The meatballs were chosen separately but contain turkey, so they leave with it. The three
  // peanut meals were not chosen one by one, they came with the series.
  await remove('food', 'food-turkey')
  const series = ['recipe-peanut-banana-mash', 'recipe-peanut-oatmeal', 'recipe-peanut-sweet-potato-stew']
  expect(await skill()).toEqual([['food-plum'], [...series, 'recipe-plum-pear-puree'], 1])

  // The series takes its three meals along and sets its allergen back.
  await remove('serie', 'serie-peanut')
  expect(await skill()).toEqual([['food-plum'], ['recipe-plum-pear-puree'], 0])
  expect(await allergen('peanut')).toBe('not-started')

  // With its last two items gone the skill itself disappears, and the path offers the first one
  // again.
  await remove('recipe', 'recipe-plum-pear-puree')
  await remove('food', 'food-plum')
  expect(await skill()).toBeUndefined()
  expect((await read()).nextSkill.skillId).toBe(FIRST)
})
