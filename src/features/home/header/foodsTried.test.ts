/*
 * Checks that the number of tried foods is the number of tried ids plus, where the id for typed
 * foods is among them and logs are given, the distinct titles in its notes.
 */
import { OTHER_FOOD_ID_CONTENTFUL } from '@/model/foods'
import type { TrackedFood } from '@/model/logs'
import { countFoodsTried } from './foodsTried'

const logged = (...notes: string[]): TrackedFood[] => [
  {
    babyId: 'mia',
    foodId: OTHER_FOOD_ID_CONTENTFUL,
    logs: Object.fromEntries(notes.map((S, index) => [`log ${index}`, { M: { notes: { S } } }])),
  },
]

// In the third row three ids and two titles make 5: Pita is noted twice and counts once, while
// pita differs by its case.
it.each([
  ['nothing yet', undefined, logged(), 0],
  ['foods of the database alone', ['egg', 'pear'], logged('CUSTOM_FOOD#Pita#'), 2],
  [
    'each typed title once, whatever its note says',
    ['egg', 'pear', OTHER_FOOD_ID_CONTENTFUL],
    logged('CUSTOM_FOOD#Pita#crumbs', 'CUSTOM_FOOD#Pita#again', 'CUSTOM_FOOD#pita', 'a plain note'),
    5,
  ],
  ['the ids while the logs are missing', ['egg', OTHER_FOOD_ID_CONTENTFUL], undefined, 2],
])('counts %s', (_, ids, foods, count) => {
  expect(countFoodsTried(ids, foods)).toBe(count)
})
