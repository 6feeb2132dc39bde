/** @jest-environment node */
import { testServer } from '../testClient'

type MealLogs = {
  recipes: { recipeId: string; logs: { id: string; customFoodIds: { id: string; title: string }[] }[] }[]
}
type FoodLogs = { foods: { foodId: string; logs: Record<string, { M: Record<string, object> }> }[] }

/**
 * Each test gets a server and a newly created baby of its own, so no test sees the logs of
 * another. The readers foods and meals are functions, because the same logs have to be read again
 * after every change, once by food and once by recipe.
 */
const start = async () => {
  const { signIn, lab } = await testServer()
  const call = await signIn('fresh')
  const { id } = (await call('POST', '/v3/babies', { name: 'Pia', dob: '' })).body as { id: string }
  const foods = async () => ((await call('GET', `/v2/babies/${id}/logs`)).body as FoodLogs).foods
  const meals = async () => ((await call('GET', `/v3/recipes/${id}/all-logs`)).body as MealLogs).recipes
  return { call, lab, id, foods, meals }
}

test('a meal and its foods are one truth', async () => {
  const { call, id, foods, meals } = await start()
  const logged = await call('POST', `/v3/recipes/${id}/log-customized`, {
    recipeId: 'recipe-egg-strips',
    calendarKey: '2026-03-01',
    ts: 1_772_000_000,
    reactions: ['Mild itching'],
    customFoodIds: [
      { id: 'food-egg', title: 'Egg' },
      { id: 'food-olive-oil', title: 'Olive oil' },
      { id: 'custom-1', title: 'Grandma’s salt' },
    ],
    foodReactionsIds: ['food-egg', 'food-olive-oil'],
  })
  const { id: logId } = logged.body as { id: string }
  // Flattens the logs of all foods into rows of food id, day and reactions, so that one comparison
  // checks how many logs there are, their order and their content.
  const attributes = async () =>
    (await foods()).flatMap(({ foodId, logs }) =>
      Object.values(logs).map(({ M }) => [foodId, M.calendarKey, M.reactions]),
    )
  const itching = { L: [{ S: 'Mild itching' }] }
  // The food sent as 'custom-1' comes back under this id, while the title it was sent with is
  // kept.
  const other = '2Et6gS5K9ORlXDobnSSLbY'
  // The reactions of the meal reach only the foods named in foodReactionsIds. The third food was
  // not named there, so its list is empty.
  expect(await attributes()).toEqual([
    ['food-egg', { S: '2026-03-01' }, itching],
    ['food-olive-oil', { S: '2026-03-01' }, itching],
    [other, { S: '2026-03-01' }, { L: [] }],
  ])
  expect((await meals())[0]?.logs[0]?.customFoodIds[2]).toEqual({ id: other, title: 'Grandma’s salt' })

  // Correcting the meal moves all three food logs to the new day and empties their reactions.
  await call('PUT', `/v3/recipes/${id}/recipe-egg-strips/log`, { logId, reactions: [], calendarKey: '2026-03-02' })
  expect(await attributes()).toEqual([
    ['food-egg', { S: '2026-03-02' }, { L: [] }],
    ['food-olive-oil', { S: '2026-03-02' }, { L: [] }],
    [other, { S: '2026-03-02' }, { L: [] }],
  ])

  // Deleting the logs of one food also takes it out of the meal's list, which is put together from
  // the food logs.
  await call('DELETE', `/v3/log/${id}/food/food-olive-oil`)
  expect((await meals())[0]?.logs[0]?.customFoodIds.map((food) => food.id)).toEqual(['food-egg', other])
  // Deleting the meal takes its two remaining food logs along, so both readings end up empty.
  await call('DELETE', `/v3/recipes/${id}/recipe-egg-strips/log`, { logId })
  expect([await foods(), await meals()]).toEqual([[], []])
})

test('a corrected note of a meal leaves alone what was noted of its foods since', async () => {
  const { call, id, foods } = await start()
  const meal = { recipeId: 'recipe-egg-strips', calendarKey: '2026-03-01', ts: 1_772_000_000 }
  const customFoodIds = [{ id: 'food-egg', title: 'Egg' }]
  const { body } = await call('POST', `/v3/recipes/${id}/log-customized`, { ...meal, customFoodIds })
  const { id: logId } = body as { id: string }
  const egg = async () => Object.entries((await foods())[0]?.logs ?? {})
  const changes = { ts: meal.ts, notes: '', tryAgain: false, reactions: ['Hives'], calendarKey: '2026-03-02' }
  // The key of an entry under logs is the id of that log, which the address of the direct
  // correction needs.
  await call('PUT', `/babies/${id}/logs/food-egg/${(await egg())[0]?.[0]}`, changes)

  // Only the note differs from what the meal held before: its reactions were empty and its day was
  // 1 March already. The food's own 'Hives' and 2 March must therefore survive this write.
  const corrected = { logId, notes: 'With butter', reactions: [], calendarKey: '2026-03-01' }
  await call('PUT', `/v3/recipes/${id}/recipe-egg-strips/log`, corrected)
  expect((await egg())[0]?.[1].M).toMatchObject({
    reactions: { L: [{ S: 'Hives' }] },
    calendarKey: { S: '2026-03-02' },
  })
})

test('several foods are logged together or not at all', async () => {
  const { call, id, foods } = await start()
  const entry = (foodId: string) => ({ foodId, date: '', ts: 1_772_000_000, notes: '', calendarKey: '2026-03-01' })
  const logAll = (...names: string[]) => call('POST', `/v2/babies/${id}/logs`, { babyId: id, logs: names.map(entry) })
  // The known food comes first on purpose: if entries were stored one by one until the unknown one
  // failed, the pear would show up in the empty check below.
  expect((await logAll('food-pear', 'custom-17')).status).toBe(404)
  expect((await call('POST', `/v2/babies/${id}/logs`, { logs: [{ foodId: 'food-pear' }] })).status).toBe(400)
  expect(await foods()).toEqual([])
  const answer = await logAll('food-pear', 'food-egg')
  expect(answer.body).toMatchObject([
    { food: { id: 'food-pear' }, categories: [{ name: 'Fruit' }] },
    { food: { id: 'food-egg' }, item: { attributes: { allergens: expect.not.arrayContaining(['egg']) } } },
  ])
})

test('milestones may lag behind a write', async () => {
  const { call, lab, id } = await start()
  const tried = async () =>
    ((await call('GET', `/v2/babies/${id}/milestones`)).body as { foodsTriedIds: string[] }).foodsTriedIds
  await lab('PATCH', '/_lab/state', { settings: { milestonesLagMs: 150 } })
  await call('POST', `/babies/${id}/logs`, { foodId: 'food-pear', ts: 1_772_000_000 })
  // This reading has to arrive within the 150 ms of lag set above. The loop then asks every 20 ms
  // until the write becomes visible.
  expect(await tried()).toEqual([])
  while ((await tried()).length === 0) await new Promise((resolve) => setTimeout(resolve, 20))
  expect(await tried()).toEqual(['food-pear'])
})

test('the export holds everything, oldest first, safe to open in a spreadsheet', async () => {
  const { call, id } = await start()
  await call('POST', '/_lab/clock', { timeZone: 'UTC' })
  await call('POST', `/v2/babies/${id}/log-note`, { notes: '=1+1, "ha"', ts: 1_772_352_000, calendarKey: '2026-03-01' })
  // This ts is in milliseconds and that of the note in seconds, yet both must come out as 08:00
  // UTC. The food is logged second but is a day older, so it leads the export.
  await call('POST', `/babies/${id}/logs`, { foodId: 'food-pear', ts: 1_772_265_600_000, reactions: ['A', 'B'] })
  const csv = await call('GET', `/v2/export/${id}`)
  // The note starts with an equals sign and so gets an apostrophe in front. Its comma and quotes
  // put the field in quotes, with each inner quote doubled. Several reactions share one field,
  // parted by a semicolon.
  expect(csv.body).toBe(
    'type,date,time,title,notes,reactions\r\n' +
      'food,2026-02-28,08:00,Pear,,A; B\r\n' +
      'note,2026-03-01,08:00,,"\'=1+1, ""ha""",\r\n',
  )
})
