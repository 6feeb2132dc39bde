/*
 * Checks which banner alertBanner chooses for given skills, one table row for each situation.
 * Short strings of marks stand for foods and meals, and two helpers build the skills from them. No
 * reactions are passed, so the default empty list applies and the skills alone decide.
 */
import { alertBanner } from './alertBanner'

/**
 * Derived from the function's parameter, so it follows the type there without an export for the
 * test.
 */
type Skill = Parameters<typeof alertBanner>[0][number]

/** "xo": the first is done, the second open. */
const items = (marks: string) =>
  [...marks].map((mark, index) => ({
    title: `Meal ${index + 1}`,
    isFromSkill: true,
    status: mark === 'x' ? 'completed' : 'not_completed',
  }))
/**
 * The serie argument has three meanings: left out, an ordinary skill; an empty string, an allergen
 * skill whose series is gone; marks, one series, completed only for "xxx".
 */
const skill = (foods: string, completionQuantity: number, serie?: string) =>
  ({
    skillId: 'a',
    title: 'Big Bites',
    completionQuantity,
    foods: items(foods),
    isOnlyAllergen: serie !== undefined,
    series: serie ? [{ status: serie === 'xxx' ? 'completed' : 'in_progress', recipes: items(serie) }] : [],
  }) as unknown as Skill

// In "too few foods, all done", 3 are needed and 2 are there, so 1 remains. With an open food
// first in line the result is undefined, even though the second skill would qualify.
it.each([
  ['nothing without a skill', [], undefined],
  ['the first meal of a series', [skill('', 1, 'ooo')], { name: 'introducing_allergens' }],
  ['the second', [skill('', 1, 'xoo')], { name: 'first_step_done', nextMeal: { title: 'Meal 2' } }],
  [
    'the third, also of a later skill',
    [skill('x', 2), skill('', 1, 'xxo')],
    { name: 'one_more_to_go', nextMeal: { title: 'Meal 3' } },
  ],
  ['another allergen once the series is gone', [skill('', 1, '')], { name: 'select_new_allergen' }],
  ['too few foods, all done', [skill('xx', 3)], { name: 'almost_there', title: 'Big Bites', remaining: 1 }],
  ['too few foods after a series', [skill('xx', 4, 'xxx')], { name: 'almost_there', remaining: 2 }],
  ['nothing while a food is open', [skill('xo', 3), skill('xx', 3)], undefined],
  ['nothing without a quantity', [skill('xx', 0)], undefined],
])('tells of %s', (_, skills, banner) => {
  // Expected banners list just the fields that matter, as toMatchObject ignores others such as
  // skillId.
  if (banner) expect(alertBanner(skills)).toMatchObject(banner)
  else expect(alertBanner(skills)).toBeUndefined()
})
