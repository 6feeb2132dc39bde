/*
 * Checks the order, the selection and the waiting rule of the meals on the home screen, and which
 * series a reaction is put down to. Small builders turn strings such as "S0 x, S1" into skills,
 * series and plans that hold just the fields the code reads, hence the casts. Most tests then
 * compare the ids that come out, in order.
 */
import type { CurrentSkills, HomeMealPlan, ItemStatus } from '@/core/rest'
import { allergiesOf } from '@/model/allergens'
import { homeMeals, runningSerie } from './homeMeals'

const status = { o: 'not_completed', p: 'in_progress', x: 'completed' } as const satisfies Record<string, ItemStatus>

/** "R1 o" is the meal R1, still open; p is in progress, x is done. */
const meals = (text: string, more: object = {}) =>
  text
    .split(', ')
    .filter(Boolean)
    .map((entry) => {
      // Without a mark a meal is open. An empty text gives no meals at all, as its single empty
      // entry is filtered out before.
      const [id = '', mark = 'o'] = entry.split(' ')
      return { sys: { id }, title: id, status: status[mark as keyof typeof status], isFromSkill: true, ...more }
    })
const serie = (id: string, recipes: string, mark: keyof typeof status = 'p') => ({
  id,
  allergen: `Allergen of ${id}`,
  isFromSkill: true,
  status: status[mark],
  recipes: meals(recipes),
})
/**
 * The recipes are the skill's own meals; those of its series are passed apart.
 */
const skill = (skillId: string, recipes: string, ...series: object[]) => ({ skillId, recipes: meals(recipes), series })
const current = (answer: object) => ({ activeSkills: [], ...answer }) as unknown as CurrentSkills
const plan = (days: Record<string, string>) =>
  ({
    recipes: Object.fromEntries(Object.entries(days).map(([day, text]) => [day, { recipes: meals(text) }])),
  }) as unknown as HomeMealPlan

/**
 * With no allergies given, meals without any allergens listed are kept, so the other tests needn't
 * list them.
 */
const mealsFor = (skills: CurrentSkills, planned?: HomeMealPlan) => homeMeals(skills, planned, allergiesOf([]))
const ids = (...given: Parameters<typeof mealsFor>) => mealsFor(...given).map(({ sys }) => sys.id)

it('puts what was left over first, then the running series, and what is done last', () => {
  // R0 is done and drops out, since a skill is under way. S0 and P1 are done too but only move to
  // the end.
  const answer = current({
    activeSkills: [skill('a', 'S0 x, S1', serie('egg', 'R0 x, R1'))],
    uncompletedRecipesFromCompletedSkills: meals('L1', { fromSkill: { skillId: 'old' } }),
  })
  // S1 stands here twice, once from the skill and once from the plan, while P2 is planned for two
  // days and appears once.
  expect(ids(answer, plan({ monday: 'P1 x, P2 p', tuesday: 'P2 p, S1' }))).toEqual([
    'L1',
    'R1',
    'S1',
    'P2',
    'S1',
    'S0',
    'P1',
  ])
  const planned = mealsFor(answer, plan({ monday: 'P', tuesday: 'P' })).find((meal) => meal.isFromMealPlan)
  expect(planned).toMatchObject({ allMealPlanDates: ['monday', 'tuesday'] })
  // Index 1 is R1, right behind the leftover L1.
  expect(mealsFor(answer)[1]).toMatchObject({
    serieId: 'egg',
    serieAllergen: 'Allergen of egg',
    skillId: 'a',
  })
})

it('shows the meals of the last skill, done or not, when none is under way, and nothing before the first', () => {
  const previousSkill = skill('a', 'S1 x', serie('egg', 'R0 x, R1 x', 'x'))
  const uncompletedRecipesFromCompletedSkills = meals('L1', { fromSkill: { skillId: 'old' } })
  // With no active skill the completed series is shown in full, and the leftover L1 is not.
  expect(ids(current({ previousSkill, uncompletedRecipesFromCompletedSkills }))).toEqual(['R0', 'R1', 'S1'])
  // The same skill as an active one loses its finished series but keeps its own finished meal.
  expect(ids(current({ activeSkills: [previousSkill] }))).toEqual(['S1'])
  // Without any skill even a planned meal stays hidden.
  expect(ids(current({}), plan({ monday: 'P1' }))).toEqual([])
})

it('shows a meal of a series once, also when only the series says that it is one', () => {
  // R1 is listed in the skill and in the series, and its entry in the skill has no mark of a
  // series. It has to be dropped there by comparing with the series.
  const [first, ...others] = mealsFor(current({ activeSkills: [skill('a', 'R1, S1', serie('egg', 'R1'))] }))
  expect(first).toMatchObject({ sys: { id: 'R1' }, isFromSerie: true })
  expect(others.map(({ sys }) => sys.id)).toEqual(['S1'])
})

// Only an earlier meal that is not_completed holds back a later open one. In the first row B waits
// for A, but C is in progress and so doesn't wait; in the last A is in progress, so B is free.
it.each([
  ['A, B, C p', 'B'],
  ['A x, B, C', 'C'],
  ['A p, B', ''],
])('lets a meal of a series wait for an earlier one: %s', (recipes, waiting) => {
  // The skill has no meals of its own, so all that is shown comes from the series.
  const shown = mealsFor(current({ activeSkills: [skill('a', '', serie('egg', recipes))] }))
  expect(shown.flatMap((meal) => (!meal.isFromMealPlan && meal.disabled ? meal.sys.id : [])).join()).toBe(waiting)
})

it('takes a reaction for one to the allergen that is being introduced, under its own skill', () => {
  const done = serie('egg', 'R x', 'x')
  const activeSkills = [skill('a', '', done), skill('b', '', done, serie('soy', 'R'))]
  // The finished series comes first in both skills and is passed over; the answer names skill b,
  // where soy runs.
  expect(runningSerie(current({ activeSkills }))).toMatchObject({ skillId: 'b', serieId: 'soy' })
  // With skill a alone there is only the finished series, so nothing is left to react to.
  expect(runningSerie(current({ activeSkills: activeSkills.slice(0, 1) }))).toBeUndefined()
})

it('goes on in a series behind a meal that the baby can’t have, or of which nobody knows what is in it', () => {
  const known = meals('C, D', { allergens: ['Peanut'] })
  // A holds dairy and B lists no allergens; both are open and stand before C.
  const recipes = [...meals('A', { allergens: ['Dairy'] }), ...meals('B'), ...known]
  // The recipes given last replace the empty ones that the builder made.
  const answer = current({ activeSkills: [skill('a', '', { ...serie('peanut', ''), recipes })] })
  const shown = homeMeals(answer, undefined, allergiesOf(['dairy']))
  // A and B are filtered out before the waiting is worked out, so C is free although they were
  // never cooked, and D waits for C alone. Were it the other way round, C would wait for meals
  // that nobody can see.
  expect(shown.map((meal) => [meal.sys.id, !meal.isFromMealPlan && meal.disabled])).toEqual([
    ['C', false],
    ['D', true],
  ])
})
