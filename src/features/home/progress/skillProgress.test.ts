/*
 * Checks how skills become progress items and how an item becomes a label. Small builders make
 * skills and meals with just the fields that matter, and `shares` boils the result down to pairs
 * of id and percentage, so that one comparison covers both order and numbers. The label cases lay
 * their changes over one common item.
 */
import type { BabyProgress } from '@/core/rest'
import { allergiesOf } from '@/model/allergens'
import { FIRST_SKILL } from '@/model/path'
import { labelOf, type SkillProgressItem, skillProgress } from './skillProgress'

/**
 * An id that begins with "done" makes a completed meal. Others are open by status, but "eaten"
 * still counts because the progress below lists it as tried.
 */
const meals = (...ids: string[]) =>
  ids.map((id) => ({ sys: { id }, isFromSerie: true, status: id.startsWith('done') ? 'completed' : 'not_completed' }))
const skill = (changes: object) =>
  ({
    skillId: 'a',
    title: 'Big Bites TA',
    shortDescription: 'For [[name]]',
    completionType: 'foods',
    completionQuantity: 8,
    completedCount: 2,
    progress: 25,
    foods: [],
    recipes: [],
    series: [],
    ...changes,
  }) as unknown as Parameters<typeof skillProgress>[0][number]
/**
 * Stage a stands at 0 on purpose: a falsy share gives way to the skill's own 25, whereas stage b's
 * 40 wins over it.
 */
const progress = {
  foodsTried: 3,
  stages: [
    { id: 'a', progress: 0 },
    { id: 'b', progress: 40 },
  ],
  triedRecipeIds: ['eaten'],
} as unknown as BabyProgress

/**
 * A series goes by its own id, a skill by the skill's, which tells the two kinds of item apart.
 */
const shares = (skills: ReturnType<typeof skill>[], avoided: string[] = []) =>
  skillProgress(skills, progress, allergiesOf(avoided)).map((item) => [item.serieId ?? item.skillId, item.progress])

it('counts the meals of an allergen, takes the share of a skill from the service, and puts what is finished last', () => {
  const series = [
    { id: 'egg', allergen: 'Egg', status: 'completed', recipes: meals('done', 'eaten') },
    { id: 'soy', allergen: 'Soy', status: 'in_progress', recipes: meals('done', 'eaten', 'open') },
  ]
  // Soy has 2 of 3 meals, rounded to 67. Egg has 2 of 2, so it moves behind both skills although
  // its series comes first.
  expect(shares([skill({ series }), skill({ skillId: 'b' })])).toEqual([
    ['soy', 67],
    ['a', 25],
    ['b', 40],
    ['egg', 100],
  ])
  // A quantity of 1 switches a skill to counting its meals: 1 of 3 gives 33, and no meals give 0
  // rather than a division by zero.
  expect(shares([skill({ completionQuantity: 1, recipes: meals('done', 'open', 'open') })])).toEqual([['a', 33]])
  expect(shares([skill({ completionQuantity: 1 })])).toEqual([['a', 0]])
})

it('counts a meal of which nobody knows what is in it, but no allergen that is avoided', () => {
  const egg = { id: 'egg', allergen: 'Egg', status: 'in_progress', recipes: meals('done egg') }
  const soy = { id: 'soy', allergen: 'Soy', status: 'in_progress', recipes: meals('done', 'open') }
  const introducing = (...series: object[]) =>
    skill({ completionQuantity: 1, series, recipes: meals('done egg', 'done', 'open') })
  // Avoiding egg takes out its meal as well, leaving 1 of 2, which is 50; with it the share would
  // be 2 of 3.
  expect(shares([introducing(egg, soy)], ['egg'])).toEqual([['a', 50]])
  // Here the avoided series was all the skill held, so no card remains.
  expect(shares([skill({ completionQuantity: 1, series: [egg], recipes: egg.recipes })], ['egg'])).toEqual([])
})

// Each row gives the changes and the expected words. A progress of 100 wins over the counts, 7 of
// 8 leaves 1 and takes the singular, and 9 of 8 is held at 0 instead of going negative.
it.each<[Partial<SkillProgressItem>, string]>([
  [{ progress: 100 }, "You've finished Big Bites"],
  [{ skillId: FIRST_SKILL, completedCount: 7 }, '1 food to go! You got this.'],
  [{ completionType: 'meals', allergenName: 'Egg', completionQuantity: 3 }, 'Complete 2 meals to introduce Egg.'],
  [{ completionType: 'meals', completionQuantity: 2 }, '1 meals to finish Big Bites'],
  [{ completedCount: 9 }, '0 foods to finish Big Bites'],
])('says what is still to do: %j', (changes, label) => {
  const item = {
    completionType: 'foods',
    completionQuantity: 8,
    completedCount: 1,
    progress: 12,
    skillId: 'a',
  } as const
  expect(labelOf({ ...item, title: 'Big Bites', description: '', ...changes })).toBe(label)
})
