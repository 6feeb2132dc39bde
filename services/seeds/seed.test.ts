/** @jest-environment node */
import { flagsSchema } from '@/core/rest/endpoints/schemas/flags'
import { mealPlanRecipesForHomeSchema, mealPlanSchema } from '@/core/rest/endpoints/schemas/mealPlan'
import { foodsAndSeriesSchema, mealsSchema } from '@/core/rest/endpoints/schemas/selection'
import { currentSkillsSchema } from '@/core/rest/endpoints/schemas/skills'
import { allergensProgress } from '../derived/allergens'
import { chapterState } from '../derived/chapter'
import { pathState } from '../derived/path'
import { triedFoods } from '../derived/tried'
import type { State } from '../state/types'
import { testServer } from '../testClient'

/**
 * The same id as THIRD_SKILL among the seeds' skills, written out again here; the two must change
 * together.
 */
const THIRD_SKILL = 'gK9kOOzDr5zYJ16M2L6op'

/**
 * The least that the loop needs of a schema, so that schemas for quite different answers fit into
 * one list.
 */
type Schema = { safeParse(answer: unknown): { error?: { issues: unknown } } }

test('every baby of every account gets answers that the app accepts, in both languages', async () => {
  const { signIn, lab } = await testServer()
  const { accounts } = (await lab('GET', '/_lab/state')).body as State
  // Accounts without babies drop out. The part of the email before the @ is the name that signIn
  // takes.
  const names = Object.values(accounts).flatMap(({ babyIds, email }) =>
    babyIds.length ? (email.split('@')[0] ?? '') : [],
  )
  for (const name of names) {
    const call = await signIn(name)
    for (const baby of (await call('GET', '/v2/babies')).body as string[]) {
      // Every baby is asked about the same skill, food and series, whether or not its diary ever
      // chose them, so the services must answer well for babies at any stage.
      const answers: [string, Schema][] = [
        [`/v3/orvanta/${baby}/current`, currentSkillsSchema],
        [`/v3/orvanta/${baby}/foods-and-series/${THIRD_SKILL}`, foodsAndSeriesSchema],
        [`/v3/orvanta/${baby}/meals/${THIRD_SKILL}?foodIds=food-pear&seriesId=serie-egg`, mealsSchema],
        [`/v3/babies/${baby}/meal-plan`, mealPlanSchema],
        [`/v3/babies/${baby}/meal-plan-recipes-for-home`, mealPlanRecipesForHomeSchema],
        [`/v3/flags/${baby}`, flagsSchema],
      ]
      for (const [path, schema] of answers) {
        for (const language of ['en-US', 'es']) {
          const { body } = await call('GET', path, undefined, { 'accept-language': language })
          // The app adds this list to the answer before it reads it.
          const read = { newAllergenFoods: [], ...(body as object) }
          // The path stands on both sides so that a failure shows which address gave the wrong
          // answer. An accepted answer has no error, hence undefined.
          expect([path, schema.safeParse(read).error?.issues]).toEqual([path, undefined])
        }
      }
    }
  }
})

test('the babies stand where their parents left them', async () => {
  const { lab } = await testServer()
  const { babies } = (await lab('GET', '/_lab/state')).body as State
  // Boils a baby down to what can be compared at a glance. Each active skill becomes its English
  // title, its count and then one status per series, so a skill without a series has just two
  // entries. An unknown id throws.
  const stand = (id: string) => {
    const baby = babies[id]
    if (!baby) throw new Error(`no ${id}`)
    const { active, completeSkills, leftovers } = pathState(baby)
    return {
      finished: completeSkills.length,
      active: active.map(({ skill, completedCount, series }) => [
        skill.title.en,
        completedCount,
        ...series.map(({ status }) => status),
      ]),
      leftovers: leftovers.length,
      allergens: allergensProgress(baby),
    }
  }
  expect(stand('baby-mia')).toEqual({
    finished: 1,
    active: [
      ['Introducing Allergens', 0, 'in_progress'],
      ['Big Bites 1.0', 6],
    ],
    leftovers: 0,
    allergens: { egg: 'done', peanut: 'in-progress' },
  })
  // Her diary builds four skills: two are finished and two still active. Egg and dairy come from
  // the logged meals, while sesame is set by hand in the seed.
  expect(stand('baby-lia')).toEqual({
    finished: 2,
    active: [
      ['Big Bites 1.0', 5, 'completed'],
      ['Iron Boost 1.0', 0, 'in_progress'],
    ],
    leftovers: 1,
    allergens: { dairy: 'done', sesame: 'reported', egg: 'done', peanut: 'in-progress' },
  })
  // One skill without an allergen and twelve with one each. This number depends on the catalogue
  // and on the allergen list in the seed.
  expect(stand('baby-emil').finished).toBe(13)
  expect(babies['baby-emil']?.mealLogs.length).toBeGreaterThan(13)
  // Only the named fields are compared here; leftovers and allergens may be anything.
  expect(stand('baby-vera')).toMatchObject({ finished: 1, active: [['Introducing Allergens', 0, 'not_completed']] })
  const chapter = (id: string) => babies[id] && chapterState(babies[id])
  // The length is matched as a property, so two cooked meals are enough, whichever they are. The
  // offer must be there, but its content is left open.
  expect(chapter('baby-ada')).toMatchObject({ cooked: { length: 2 }, running: null, offered: expect.anything() })
  expect(chapter('baby-ben')?.running?.recipes.filter(({ isDone }) => isDone)).toHaveLength(2)

  // Comes last because it replaces the state on the server. The checks above use the babies read
  // before it.
  await lab('POST', '/_lab/reset', { seed: 'heavy' })
  const heavy = ((await lab('GET', '/_lab/state')).body as State).babies['baby-max']
  // The same numbers as FOOD_LOGS and MEAL_LOGS in the heavy seed: none of its entries may get
  // lost or be written twice.
  expect([heavy?.foodLogs.length, heavy?.mealLogs.length]).toEqual([5000, 800])
  // Were the baby missing, the value would be undefined and the check would fail.
  expect(heavy && triedFoods(heavy).length).toBeGreaterThan(90)
})
