/** @jest-environment node */
import { allergenId } from '../catalogue/allergens'
import { type Call, testServer } from '../testClient'

const FIRST = '4VlJDsj5kt1WIr88UMYGQX'
const THIRD = 'gK9kOOzDr5zYJ16M2L6op'
const FOURTH = '5SmULeQ7gygnFwKKQMhg2G'

/**
 * "egg pear" with kind "food" becomes `food-egg` and `food-pear`. An empty text would still give
 * one item, `food-`, so `build` checks for it first.
 */
const chosen = (kind: 'food' | 'recipe', names: string) =>
  names.split(' ').map((name) => ({ id: `${kind}-${name}`, isFromSkill: true }))

/**
 * Gives each test its own server, a new account and one baby, with helpers bound to that baby. The
 * clock is set before anything is created, so ages and logs rest on a known moment: the baby turns
 * one that day, and `cook` logs a meal an hour before the set time.
 */
const start = async () => {
  const { signIn, lab } = await testServer()
  await lab('POST', '/_lab/clock', { now: '2026-05-04T10:00:00Z', timeZone: 'UTC' })
  const call = await signIn('fresh')
  const { id } = (await call('POST', '/v3/babies', { name: 'Pia', dob: '2025-05-04' })).body as { id: string }
  const path = `/v3/orvanta/${id}`
  // The whole body as text, so that a pattern finds a name however deep it lies.
  const read = async (address: string) => JSON.stringify((await call('GET', address)).body)
  const build = (skillId: string, foods: string, recipes: string, seriesId?: string) =>
    call('POST', `${path}/skills`, {
      skillId,
      foods: foods ? chosen('food', foods) : [],
      recipes: recipes ? chosen('recipe', recipes) : [],
      seriesId,
    })
  // Always logs under the third skill, even in a test that built another one.
  const cook = (recipe: string) =>
    call('POST', `${path}/skills/${THIRD}/done-recipe`, {
      recipeId: `recipe-${recipe}`,
      completedAt: '2026-05-04T09:00:00Z',
    })
  // Gives undefined for an allergen that is not listed, which then fails the comparison in the
  // test.
  const status = async (allergen: string) => {
    const { babyAllergens } = (await call('GET', `${path}/current`)).body as {
      babyAllergens: { name: string; status: string }[]
    }
    return babyAllergens.find(({ name }) => name === allergen)?.status
  }
  const mark = (how: string, allergen: string) => call('POST', `${path}/${how}`, { allergen })
  const meals = async (query: string) => {
    const { recipes } = (await call('GET', `${path}/meals/${THIRD}?${query}`)).body as {
      recipes: { sys: { id: string }; allergens: string[] }[]
    }
    return recipes
  }
  return { call, lab, id, path, read, build, cook, status, mark, meals }
}

/**
 * Names the dishes with egg, also those that don't say so, such as the omelette and the pancakes.
 * The bare word "egg" is no match, because the list of allergens goes on naming it with its
 * status.
 */
const EGG = /egg-strips|quail-egg|egg-toast|spinach-omelette|banana-pancakes|food-egg|serie-egg/

// Each way spells the allergen differently, "EGG", "Egg" or through a series, and all must lead to
// the same one that is marked as "egg" elsewhere.
test.each<[string, (call: Call, id: string) => Promise<unknown>]>([
  ['reported', (call, id) => call('POST', `/v3/orvanta/${id}/mark-allergen-reported`, { allergen: 'EGG' })],
  [
    'reported with its series',
    (call, id) => call('POST', `/v3/orvanta/${id}/skills/${THIRD}/report-allergen`, { serieId: 'serie-egg' }),
  ],
  ['declared in the profile', (call, id) => call('PUT', `/v2/babies/${id}`, { allergens: ['Egg'], theme: {} })],
])('an allergen that is %s comes back through nothing', async (_, react) => {
  // Egg is first put everywhere it can appear: in two skills, a cooked meal, the meal plan and a
  // running series.
  const { call, id, path, read, build, cook, mark, meals } = await start()
  await build(FIRST, 'apple', 'avocado-mash banana-pancakes')
  await call('POST', `${path}/complete-first-skill-from-onboarding`)
  await mark('mark-allergen-tolerated', 'egg')
  await build(THIRD, 'egg pear', 'egg-toast avocado-mash', 'serie-egg')
  await cook('egg-strips')
  await call(
    'POST',
    `/v3/babies/${id}/meal-plan`,
    ['egg-strips', 'avocado-mash'].map((name) => ({ recipeId: `recipe-${name}`, date: '2026-05-05' })),
  )
  await call('POST', `/v1/orvanta/${id}/start-serie`, { serieId: 'serie-egg-classic' })
  const places = [`${path}/current`, `/v3/babies/${id}/meal-plan`, `/v1/orvanta/${id}/current`]
  // Shows that egg is present before the reaction; otherwise the opposite check below could pass
  // on empty answers. The address is compared along with the text so that a failure tells which
  // place it was.
  for (const place of places) expect([place, await read(place)]).toEqual([place, expect.stringMatching(EGG)])

  await react(call, id)
  for (const place of places) expect([place, await read(place)]).toEqual([place, expect.not.stringMatching(EGG)])
  expect(JSON.stringify(await meals('foodIds=food-egg,food-banana,food-spinach&seriesId=serie-egg'))).not.toMatch(EGG)
  // What was eaten stays in the log; only what is still to come loses the egg.
  expect(await read(`/v3/recipes/${id}/all-logs`)).toMatch('egg-strips')
  // Three ways to bring it back: through a series, as a single food among others, and by starting
  // a series directly.
  const refused = [
    await build(FOURTH, 'lentil', '', 'serie-egg'),
    await build(FOURTH, 'lentil egg', ''),
    await call('POST', `/v1/orvanta/${id}/start-serie`, { serieId: 'serie-egg' }),
  ]
  expect(refused.map((answer) => answer.status)).toEqual([409, 409, 409])

  // The first refused call is repeated unchanged, so the retry alone accounts for its success.
  await mark('retry-allergen', 'egg')
  expect((await build(FOURTH, 'lentil', '', 'serie-egg')).status).toBe(200)
})

test('generated meals bring one new allergen at a time', async () => {
  const { mark, meals } = await start()
  await mark('mark-allergen-tolerated', 'dairy')
  // Puts `food-` before each name: "oat,banana" becomes "food-oat,food-banana".
  const foods = 'oat,banana,avocado,pear,sweet-potato,carrot,spinach,tomato,yogurt,beef'.replace(/[^,]+/g, 'food-$&')
  const allergens = async (query: string) => {
    const names = (await meals(query)).flatMap((meal) => meal.allergens.map(allergenId))
    // Leaves out entries that begin with "none" or "fpies" and anything with coconut. Duplicates
    // go and the rest is sorted, so the order of the meals has no effect.
    return [...new Set(names)].filter((name) => !/^none|^fpies|coconut/.test(name)).sort()
  }
  // Dairy is allowed because it was marked as tolerated. A series or a chosen food then adds its
  // own allergen and no other.
  expect(await allergens(`foodIds=${foods}`)).toEqual(['dairy'])
  expect(await allergens(`foodIds=${foods}&seriesId=serie-peanut`)).toEqual(['dairy', 'peanut'])
  expect(await allergens(`foodIds=food-egg,${foods}`)).toEqual(['dairy', 'egg'])
  // Of the allergens to be kept up only those that the baby knows.
  expect(await allergens('seriesIdAllergensRotation=serie-dairy,serie-almond')).toEqual(['dairy'])
})

// The same series ends in two ways. Egg that was never tolerated falls back to "not-started"; egg
// that was tolerated is "in-progress" during the series and "done" again afterwards.
test('a series that is given up leaves its allergen as it was', async () => {
  const { call, path, build, cook, status, mark } = await start()
  const giveUp = () =>
    call('PUT', `${path}/skills/${THIRD}/content`, { action: 'remove', type: 'serie', items: [{ id: 'serie-egg' }] })
  await build(THIRD, 'pear', '', 'serie-egg')
  await cook('egg-strips')
  expect(await status('egg')).toBe('in-progress')
  await giveUp()
  expect(await status('egg')).toBe('not-started')

  await mark('mark-allergen-tolerated', 'egg')
  await build(THIRD, '', '', 'serie-egg')
  expect(await status('egg')).toBe('in-progress')
  // Another series takes its place.
  await build(THIRD, '', '', 'serie-dairy')
  expect([await status('egg'), await status('dairy')]).toEqual(['done', 'in-progress'])
})

// Three cooked meals of the series are enough for "done" without any mark. Deleting the apple is
// the counter-check: only removing the peanut logs takes the status away.
test('an allergen known from its series alone is forgotten with the last log of it', async () => {
  const { call, id, build, cook, status, mark } = await start()
  await build('6qu0DvqRFfVXDzrx5ZKOwK', '', '', 'serie-peanut')
  for (const meal of ['banana-mash', 'oatmeal', 'sweet-potato-stew']) await cook(`peanut-${meal}`)
  expect(await status('peanut')).toBe('done')
  await call('DELETE', `/v3/log/${id}/food/food-apple`)
  expect(await status('peanut')).toBe('done')
  await call('DELETE', `/v3/log/${id}/food/food-peanut`)
  expect(await status('peanut')).toBe('not-started')
  // Read as seconds, this is 09:46:40 on the test's day, shortly before the set clock. One plain
  // log does not start the allergen again, but a mark settles it at once.
  await call('POST', `/babies/${id}/logs`, { foodId: 'food-peanut', ts: 1_777_888_000 })
  expect(await status('peanut')).toBe('not-started')
  await mark('mark-allergen-tolerated', 'peanut')
  expect(await status('peanut')).toBe('done')
})

test('the food of the day is safe for every family', async () => {
  const { signIn, lab } = await testServer()
  // Months count from 0 in `Date.UTC`, so 5 is June. The clock moves before each sign-in, so every
  // round asks on a new day.
  for (let day = 1; day <= 28; day++) {
    await lab('POST', '/_lab/clock', { now: new Date(Date.UTC(2026, 5, day)).toISOString() })
    const call = await signIn('demo')
    const { food } = (await call('GET', '/v2/food/food-of-the-day')).body as { food: { allergenFree: string[] } }
    // Compares only the length of the list, so the names may come in any order. The 9 has to
    // follow if the number of allergens in this answer changes.
    expect(food).toMatchObject({ allergenFree: expect.objectContaining({ length: 9 }) })
  }
})
