/** @jest-environment node */
import { testServer } from '../testClient'

type Line = { id: string; title: string; lineUnit: string; meal?: string; mealId?: string }

/**
 * Signs in and registers a baby, whose id becomes part of base, so each test works on a plan and a
 * shopping list that start out empty.
 */
const start = async () => {
  const { signIn, lab } = await testServer()
  const call = await signIn('fresh')
  const { id } = (await call('POST', '/v3/babies', { name: 'Pia', dob: '' })).body as { id: string }
  return { call, lab, base: `/v3/babies/${id}` }
}

test('the plan keeps each meal once a day and knows what was cooked since', async () => {
  const { call, lab, base } = await start()
  await lab('POST', '/_lab/clock', { now: '2026-12-31T09:00:00Z', timeZone: 'UTC' })
  // Takes pairs of a recipe name without its prefix and a day; with no pairs it posts an empty
  // array, which serves below to read the plan before anything is in it.
  const plan = (...meals: [string, string][]) =>
    call(
      'POST',
      `${base}/meal-plan`,
      meals.map(([recipe, date]) => ({ recipeId: `recipe-${recipe}`, date })),
    )
  // Boils the answer down to one array per day, the day first and then a status for each meal, so
  // the order of the days counts in the comparisons too.
  const home = async () => {
    const { recipes } = (await call('GET', `${base}/meal-plan-recipes-for-home`)).body as {
      recipes: Record<string, { recipes: { sys: { id: string }; status: string }[] }>
    }
    return Object.entries(recipes).map(([day, { recipes: meals }]) => [day, ...meals.map((meal) => meal.status)])
  }

  expect((await plan()).body).toMatchObject({ recipes: {}, createdAt: null })
  // The days come in reverse and 30 December is already over by the clock set above; the home
  // answer below is in order and lacks the past day.
  await plan(['egg-strips', '2027-01-01'], ['egg-strips', '2026-12-31'], ['pear-oatmeal', '2026-12-30'])
  // Egg strips are sent again for the same day: with the banana spears that makes two meals for 31
  // December, not three.
  await plan(['egg-strips', '2026-12-31'], ['banana-spears', '2026-12-31'])
  expect((await plan(['banana-spears', '2026-12-31'], ['nothing', '2026-12-31'])).status).toBe(404)
  expect((await plan(['banana-spears', 'tomorrow'])).status).toBe(400)
  expect(await home()).toEqual([
    ['2026-12-31', 'not_completed', 'not_completed'],
    ['2027-01-01', 'not_completed'],
  ])

  // Logged on 31 December, so that day's egg strips turn completed while those of 1 January stay
  // open. The replace swaps only the first v3, the one at the start of the path.
  await call('POST', `${base.replace('v3', 'v2')}/log-recipe`, { recipeId: 'recipe-egg-strips' })
  await call('DELETE', `${base}/meal-plan`, { recipeId: 'recipe-banana-spears', date: '2026-12-31' })
  expect(await home()).toEqual([
    ['2026-12-31', 'completed'],
    ['2027-01-01', 'not_completed'],
  ])
  // A day later 31 December drops out, and what was cooked then does not complete the meal planned
  // for today.
  await lab('POST', '/_lab/clock', { now: '2027-01-01T09:00:00Z', timeZone: 'UTC' })
  expect(await home()).toEqual([['2027-01-01', 'not_completed']])
})

test('meals that need the same ingredient share a line of the shopping list', async () => {
  const { call, base } = await start()
  const lines = async (language = 'en') => {
    const { body } = await call('GET', `${base}/shopping-list`, undefined, { 'accept-language': language })
    return (body as { lineShoppingList: Line[] }).lineShoppingList
  }
  const add = async (body: object) =>
    ((await call('POST', `${base}/shopping-list/add-meals-foods`, body)).body as { shoppingListLinesAdded: number })
      .shoppingListLinesAdded
  const recipes = (...names: string[]) => ({
    recipes: names.map((name) => ({ recipeID: `recipe-${name}`, skillID: '' })),
  })

  const found = await add(recipes('avocado-mash'))
  expect(found).toBe((await lines()).length)
  const single = (await lines()).find(({ title }) => title === 'Avocado')
  // Finds the line by the id of the first reading, in any language; the array lets the checks see
  // that the line is still there.
  const avocado = async (language?: string) => (await lines(language)).filter(({ id }) => id === single?.id)
  expect(single).toMatchObject({ title: 'Avocado', meal: 'Avocado mash', mealId: 'recipe-avocado-mash' })

  // The same meal again adds no line, yet the existing one grows: its lineUnit changes while its
  // meal stays.
  expect(await add(recipes('avocado-mash'))).toBe(0)
  expect((await avocado())[0]).toMatchObject({ mealId: 'recipe-avocado-mash' })
  expect((await avocado())[0]?.lineUnit).not.toBe(single?.lineUnit)
  // A second recipe with avocado joins the same line, which can then no longer name a single meal.
  await add(recipes('black-bean-avocado-mash'))
  expect(await avocado()).toMatchObject([{ title: 'Avocado', meal: 'various', mealId: 'various' }])
  expect(await avocado('es')).toMatchObject([{ title: 'Aguacate', lineUnit: expect.stringMatching(/piezas?$/) }])

  const count = (await lines()).length
  const own = { id: 'custom-1', title: 'Bibs', skillID: '', quantity: '1/2', unit: 'cup' }
  const pear = { id: 'food-pear', foodID: 'food-pear', skillID: '', quantity: '2', unit: 'piece' }
  expect(await add({ recipes: [], foods: [pear], customItems: [own] })).toBe(2)
  // New lines go to the end of the list, so those past the old count are the two just added.
  const [food, item] = (await lines()).slice(count)
  expect([food, item]).toMatchObject([
    { title: 'Pear', lineUnit: '2 pieces' },
    { title: 'Bibs', lineUnit: '1/2 cup' },
  ])
  // An id that no line has is passed over without an error: of the two new lines one goes and one
  // stays.
  await call('DELETE', `${base}/shopping-list/items`, { itemIds: [food?.id, 'line-999'] })
  expect((await lines()).length).toBe(count + 1)
})
