/*
 * Checks how the skills to show are picked, how series are told apart by status, how meals are
 * matched to series by id, and which running series a food would end. The series are built by one
 * small helper, so that each case differs only in allergen, status and meals.
 */
import { freeOfAllBut } from '../allergens/freeOfAllBut'
import { checkHasSeriesActive, findActiveSeries, getSkillsToProcess, mealsOfSkill, serieToStop } from '.'

it('shows the skills under way, else the one finished last', () => {
  // An empty list of active skills counts like a missing one, so the third case falls back to "b".
  const shown = [undefined, {}, { activeSkills: [], previousSkill: 'b' }, { activeSkills: ['a'], previousSkill: 'b' }]
  expect(shown.map(getSkillsToProcess)).toEqual([[], [], ['b'], ['a']])
})

const serie = (id: string, allergen: string, status: string, ...meals: string[]) => ({
  id,
  allergen,
  status,
  recipes: meals.map((meal) => ({ sys: { id: meal } })),
})

it('knows the series that is running and the meals that belong to one', () => {
  const egg = serie('s1', 'Egg', 'completed', 'omelette')
  const peanut = serie('s2', 'Peanut', 'in_progress', 'omelette', 'porridge')
  expect([
    findActiveSeries({ series: [egg, peanut] }),
    findActiveSeries({ series: [egg] }),
    findActiveSeries({}),
  ]).toEqual([peanut, egg, undefined])
  // A skill without series doesn't count as having one that runs, and neither does one whose only
  // series is completed.
  expect([checkHasSeriesActive([{ series: [egg] }, {}]), checkHasSeriesActive([{ series: [egg, peanut] }])]).toEqual([
    false,
    true,
  ])

  // The omelette is in both series and goes to "s1", the first listed, although that one is
  // completed; the mash is in neither.
  const recipes = ['omelette', 'porridge', 'mash'].map((id) => ({ sys: { id } }))
  const meals = mealsOfSkill({ skillId: 'a', recipes, series: [egg, peanut] })
  expect(meals.map(({ isFromSerie, serieId, serieAllergen }) => [isFromSerie, serieId, serieAllergen])).toEqual([
    [true, 's1', 'Egg'],
    [true, 's2', 'Peanut'],
    [false, undefined, undefined],
  ])
})

it.each([
  ['of its own skill first', 'Trail mix with almonds and peanuts', ['nut', 'peanut'], 'b', ['b', 's3']],
  ['of another skill', 'Peanut butter', ['peanut'], 'b', ['a', 's2']],
  ['none for a food whose series is done', 'Egg', ['egg'], 'a', undefined],
  ['none for a food without an allergen', 'Pear', [], 'a', undefined],
])('finds the series that ends with a food: %s', (_, title, groups, skillId, found) => {
  const skills = [
    { skillId: 'a', series: [serie('s1', 'Egg', 'completed'), serie('s2', 'Peanut', 'in_progress')] },
    { skillId: 'b', series: [serie('s3', 'Tree nut- almond', 'not_completed')] },
  ]
  // Trail mix matches "s2" and "s3"; asking from skill "b" picks "s3", though "s2" comes first in
  // the list.
  const running = serieToStop({ title, attributes: { allergens: freeOfAllBut(...groups) } }, skillId, skills)
  expect(running && [running.skillId, running.serie.id]).toEqual(found)
})
